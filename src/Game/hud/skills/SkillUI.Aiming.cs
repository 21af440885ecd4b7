/*
 * Carries a skill from the choice of its place to the monster it shall hit. Aim remembers the
 * place and its skill type in static fields, so one skill is aimed at a time; SetMonster then
 * gives the clicked monster to that skill or reports a blow, and ClearSelectSkill ends the aiming.
 */
using Gorvath.Engine;

namespace Gorvath;

// A skill that needs a monster: the player chooses one on the board.
public sealed partial class SkillUI
{
    private static SkillUI? currentSkill;
    private static SkillType currentType;

    private SkillType Type => (skill?.attr as HeroSkillAttribute)?.skillType ?? SkillType.eUnknow;

    /// <summary>The one that is aimed now.</summary>
    public static SkillUI? GetCurrentSkill() => currentSkill.OrNone();

    public static void ClearSelectSkill()
    {
        currentType = SkillType.eUnknow;
        currentSkill = null;
        GameData.GetDirectionalSkillLayer()?.EndDirection();
    }

    /// <summary>False when a skill took the click on the monster; else it is a blow.</summary>
    public static bool SetMonster(Monster? monster)
    {
        // A click on no monster only ends the aiming, and false keeps it from counting as a blow.
        if (monster is null)
        {
            ClearSelectSkill();
            return false;
        }
        var aimed = GetCurrentSkill()?.skill;
        // A sheep skill aimed at a monster that is a sheep already is not cast: the aiming ends
        // and the click becomes a blow.
        bool isSheepAgain = currentType == SkillType.eSheep && monster.IsHasDebuffState(ActorDebuffState.eSheep);
        bool isTaken = aimed != null && !isSheepAgain && aimed.CheckIsTrigger(monster);
        // Leaves before anything is cleared, so the skill stays aimed.
        if (isTaken && !CommonTooltip.IsMeant(aimed!.IsWasted(monster), aimed, monster.Owner)) return false;
        if (isTaken)
        {
            aimed!.SetTarget(monster);
            GameData.EventWork();
        }
        if (currentSkill != null || isSheepAgain) ClearSelectSkill();
        if (Pointer.Hovered == monster.Owner) monster.OnCursorOn();
        return !isTaken;
    }

    private void Aim(Hero hero)
    {
        // Choosing the aimed type a second time calls it off.
        if (currentType == Type)
        {
            ClearSelectSkill();
            hero.SetReleaseState(skillIndex, SkillReleaseState.eIdle);
            return;
        }
        var monsters = skill!.CheckAvailableMonster();
        bool isAiming = GameData.BeginAiming(Owner, monsters, DirectionLayerSkillType.eSkill, "ppc_no_available_monster");
        // Set only once aiming has begun; without it the fields keep their values.
        if (isAiming) (currentType, currentSkill) = (Type, this);
    }
}
