namespace Gorvath;

/// <summary>Kills all monsters in sight that carry mana, and gives it to the hero.</summary>
public sealed class MagicGiftSkill : SightPropSkill
{
    protected override bool Suits(Monster monster) => base.Suits(monster) && monster.isHasMagicTag;

    protected override void Work(Monster monster) => SkillFxManager.ShowCrystalEyeFx(monster);
}
