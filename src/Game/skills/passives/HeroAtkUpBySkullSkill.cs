/*
 * Keeps the hero's dmgAllBuff in step with the skulls by adding only the difference from curSkull,
 * so repeated calls do not add up.
 */
namespace Gorvath;

/// <summary>A point of damage for each skull on the floor.</summary>
public sealed class HeroAtkUpBySkullSkill : EventAffixBase
{
    /// <summary>The skulls that count already.</summary>
    public int curSkull;

    public HeroAtkUpBySkullSkill() => isTargetSelf = isResetByLevel = isExistForever = true;

    public override bool AutoWork()
    {
        if (!base.AutoWork()) return false;
        isUsed = true;
        // The count never falls here: with curSkull 5 and 3 skulls left it stays 5.
        Count(Math.Max(GameData.GetSkullCount(), curSkull));
        return true;
    }

    public override void ResetTarget() => Count(0);

    public override void UnInit()
    {
        base.UnInit();
        Count(0);
        isUsed = false;
    }

    private void Count(int skulls)
    {
        // Going from 3 to 5 adds 2, and Count(0) then takes all 5 back.
        if (owner is Hero hero) hero.dmgAllBuff += skulls - curSkull;
        curSkull = skulls;
    }
}
