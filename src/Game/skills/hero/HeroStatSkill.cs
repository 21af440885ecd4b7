namespace Gorvath;

/// <summary>Changes the hero's stats while it runs, and takes back exactly what it gave.</summary>
public abstract class HeroStatSkill : HeroSelfSkill
{
    private BaseAttribute? given;
    private ActorBuffState shownAs;
    private int dmgAll, dmgPhy;

    public override void EndWork()
    {
        TakeBack();
        if (shownAs != ActorBuffState.eUnknow) ShowIcon(shownAs, 0);
        shownAs = ActorBuffState.eUnknow;
        AddDmg(-dmgAll, -dmgPhy);
    }

    /// <summary>Takes the place of what the skill gave before.</summary>
    protected void Give(BaseExtAttribute rates, ActorBuffState icon = ActorBuffState.eUnknow)
    {
        TakeBack();
        given = new BaseAttribute { extAttr = rates };
        target.AttrMaxEnhance(given, true);
        if (icon == ActorBuffState.eUnknow) return;
        shownAs = icon;
        ShowIcon(icon, 1);
    }

    /// <summary>More damage with every blow, or with every blow that is no magic.</summary>
    protected void AddDmg(int all, int physical = 0)
    {
        dmgAll += all;
        dmgPhy += physical;
        Me.dmgAllBuff += all;
        Me.dmgPhyBuff += physical;
    }

    private void TakeBack()
    {
        if (given is null) return;
        var change = new BaseAttribute();
        change.SubVal(given);
        given = null;
        target.AttrMaxEnhance(change, true);
    }
}
