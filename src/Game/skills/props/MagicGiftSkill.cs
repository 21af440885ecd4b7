namespace Gorvath;

/// <summary>Everybody who carries mana gives it, with his life.</summary>
public sealed class MagicGiftSkill : SightPropSkill
{
    protected override bool Suits(Monster monster) => base.Suits(monster) && monster.isHasMagicTag;

    protected override void Work(Monster monster) => SkillFxManager.ShowCrystalEyeFx(monster);
}
