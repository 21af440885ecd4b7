namespace Gorvath;

/// <summary>Takes life from a monster and gives it to the hero.</summary>
public sealed class SuckStoneSkill : TargetPropSkill
{
    protected override void Work(Monster monster)
    {
        int drain = Math.Min(monster.Hp, (int)attr!.effectVal);
        monster.BeForcePhysicalAttacked(drain, isBeatBack: false, needSound: true);
        owner?.RestoreHp(drain);
    }
}
