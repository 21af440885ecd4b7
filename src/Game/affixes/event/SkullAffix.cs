namespace Gorvath;

/// <summary>A monster that hits harder by every skull on the floor.</summary>
public sealed class SkullAffix : CarriedAffixBase
{
    /// <summary>The skulls that count already.</summary>
    private int preCount;

    public override void UnInit()
    {
        SetEffect(-preCount * Amount);
        owner.RemoveBuffState(ActorBuffState.eAtkUp);
        preCount = 0;
        base.UnInit();
    }

    protected override void Begin() => DoPass();

    /// <summary>The monster keeps the strength that it has gained.</summary>
    protected override void End() { }

    protected override void DoPass()
    {
        int skulls = GameData.GetSkullCount();
        if (skulls <= preCount || owner.IsHasBehaviorState(ActorBehaviorState.eAtkCanNotBeUp)) return;
        SetEffect((skulls - preCount) * Amount);
        owner.AddBuffState(ActorBuffState.eAtkUp);
        preCount = skulls;
    }

    private void SetEffect(int extraDmg) => owner.AttrMaxEnhance(new BaseAttribute { extAttr = { dmgExtra = extraDmg } }, true);
}
