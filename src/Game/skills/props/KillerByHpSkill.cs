namespace Gorvath;

/// <summary>Kills a monster that has more life than the hero.</summary>
public sealed class KillerByHpSkill : TargetPropSkill
{
    public KillerByHpSkill() => isTargetActive = false;

    protected override bool Suits(Monster monster) => IsMortal(monster) && monster.Hp > (owner?.Hp ?? 0);

    protected override void Work(Monster monster)
    {
        Doom(monster);
        SkillFxManager.ShowEvilBookFx(monster);
    }
}
