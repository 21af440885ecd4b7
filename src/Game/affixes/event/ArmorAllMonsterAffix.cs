namespace Gorvath;

/// <summary>All get armor. The last carrier keeps its own.</summary>
public sealed class ArmorAllMonsterAffix : AuraAffixBase<ArmorAllMonsterAffix>
{
    protected override ActorBuffState Buff => ActorBuffState.eDefUp;

    protected override void End()
    {
        if (owner is Monster self) monsterList.Remove(self);
        base.End();
    }

    protected override void SetEffect(Monster monster, float rate) => monster.ArmorEnhance(rate);
}
