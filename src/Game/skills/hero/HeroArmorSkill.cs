namespace Gorvath;

/// <summary>Armor for each opened cell. What is left of it goes when the skill ends.</summary>
public sealed class HeroArmorSkill : HeroSelfSkill
{
    private int preArmor;

    public HeroArmorSkill() => worksAtOnce = true;

    public override void EndWork()
    {
        if (target.curArmor > preArmor) target.LoseArmor(target.curArmor - preArmor);
        preArmor = 0;
    }

    protected override bool IsOfUse(Hero hero) => GameData.openedGridList.Count > 0;

    protected override void Apply()
    {
        preArmor = target.curArmor;
        target.ForceRestoreArmor(GameData.openedGridList.Count);
    }
}
