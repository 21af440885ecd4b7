namespace Gorvath;

/// <summary>Each monster in view blocks one blow, once.</summary>
public sealed class GuardAllMonsterAffix : AuraAffixBase<GuardAllMonsterAffix>
{
    /// <summary>Who has had his shield: a broken one stays broken, however often the hero leaves the board.</summary>
    private static readonly HashSet<Monster> guarded = [];

    static GuardAllMonsterAffix() => GameData.onClearByLevel += guarded.Clear;

    protected override ActorBuffState Buff => ActorBuffState.eBlockOnce;

    public override void Forget(MonsterBase monster)
    {
        base.Forget(monster);
        guarded.RemoveWhere(one => one == monster);
    }

    protected override bool IsCovered(Monster monster) => guarded.Add(monster);

    protected override void SetEffect(Monster monster, float rate)
    {
        // its value is 0, and comes back as -0 when it ends
        if (!float.IsNegative(rate)) SkillFxManager.ShowOneShotShieldForMonster(monster);
        else if (monster.IsHasBuffState(Buff)) guarded.Remove(monster);
    }
}
