/*
 * Moves the hero from the current level to the one after it, except in a boss battle.
 */
namespace Gorvath;

/// <summary>Takes the hero straight to the next floor.</summary>
public sealed class DrillSkill : HeroPropSkill
{
    public override bool CheckIsTrigger(ref string tips)
    {
        if (!base.CheckIsTrigger(ref tips)) return false;
        if (!GameData.isBossBattle) return true;
        tips = Localization.Get("ppc_boss");
        return false;
    }

    protected override void Work(Hero hero)
    {
        // Asked again, because DoWork gets here without going through CheckIsTrigger.
        if (GameData.isBossBattle) return;
        GorvathScene.GotoLevel(GameData.GetCurrentLevel() + 1);
    }
}
