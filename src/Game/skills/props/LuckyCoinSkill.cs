namespace Gorvath;

/// <summary>Life or death.</summary>
public sealed class LuckyCoinSkill : HeroPropSkill
{
    protected override void Work(Hero hero) => SkillFxManager.ShowLuckyCoinRotate();
}
