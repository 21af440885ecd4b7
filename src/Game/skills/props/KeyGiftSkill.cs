namespace Gorvath;

/// <summary>A monster becomes a key.</summary>
public sealed class KeyGiftSkill : TargetPropSkill
{
    public KeyGiftSkill() => isTargetActive = false;

    protected override bool Suits(Monster monster) => IsOrdinary(monster);

    protected override void Work(Monster monster)
    {
        Doom(monster);
        monster.isHasKey = true; // whatever else kills it before
        SkillFxManager.ShowKeyGiftFx(monster);
    }
}
