namespace Gorvath;

/// <summary>Fills the soul bottle, without the bonus for each gain.</summary>
public sealed class MbRestoreExSkill : HeroPropSkill
{
    protected override void Work(Hero hero) => MagicBltUI.IncreaseValEx(Amount);
}
