namespace Gorvath;

/// <summary>Kills a monster that could kill the hero with one blow.</summary>
public sealed class KillerByAtkSkill : TargetPropSkill
{
    public KillerByAtkSkill() => isTargetActive = false;

    protected override bool Suits(Monster monster) => IsOrdinary(monster) && monster.GetFinalDmg(EquipSlot.eUnknow) > (owner?.Hp ?? 0);

    protected override void Work(Monster monster)
    {
        Doom(monster);
        SkillFxManager.ShowKillByAtkFx(monster);
    }
}
