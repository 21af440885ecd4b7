/*
 * Shows the hero's skills. Some effects are only seen, while others carry the skill's result with
 * them: fireball, missile and holy sanction take their target and damage in the callback that runs
 * on the object just made. What flies from the hero is started by Throw, which the thrown props
 * use too, and is always filled in before that call.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

// What the hero's skills look like.
public static partial class SkillFxManager
{
    private static readonly Vector2 BatCloud = new(0, -112);
    /// <summary>
    /// ShowFireRainFx does not read entry 0, as it answers part 0 with the hexagram; the entry
    /// keeps parts 1 to 3 equal to their indexes. Any other part throws.
    /// </summary>
    private static readonly string[] FireRain = ["", "skill_mn_2_hero", "skill_mn_2_Fireball", "skill_mn_2_bigboon"];

    /// <summary>Burns when it arrives.</summary>
    public static void FireBallShot(Actor origin, Actor target, int multi, int dmg) => Particle("fire_ball", GameMacro.HeroPosition, made =>
    {
        // Owner, target, multiplier and damage are set before Throw, so the ball has them when it
        // arrives.
        var ball = made.Need<FireballFx>();
        (ball.owner, ball.Target, ball.multi, ball.dmg) = (origin, target, multi, dmg);
        Throw(made, target, isInverse: false);
    });

    /// <summary>Strikes when it arrives.</summary>
    public static void ShowMissileSkillFx(Actor owner, Actor target, int damage, MagicType type, bool isInverse) =>
        Particle("skill_mn_1", GameMacro.HeroPosition, made =>
        {
            var missile = made.Need<HeroMissileSkillFx>();
            (missile.owner, missile.Target, missile.damage, missile.magicType) = (owner, target, damage, type);
            // isInverse is passed on to the curve untouched; it changes nothing about the start,
            // the end or the damage.
            Throw(made, target, isInverse);
        });

    /// <summary>The sign on the floor, the fire around the hero, one of the balls, the explosion.</summary>
    public static SceneObject? ShowFireRainFx(int part, Vector2 position) => part == 0 ? Sheet("hexagram", position) : Particle(FireRain[part], position);

    public static void ShowSheepSmokeFX(Vector2 position) => Particle("sheep_smoke", position);

    public static void ShowReliveFx() => Particle("relive", GameMacro.HeroPosition + OnPortrait);

    public static void ShowFogFieldSkillSecond() => Particle("skill_xxg_2_BatsCloud", BatCloud);

    public static void ShowFogFieldSkillBloodMonster(Vector2 position) => Particle("skill_xxg_2_blood_npc", position);

    /// <summary>The caller removes it.</summary>
    public static SceneObject? ShowAtkExSkillFx() => Sheet("atk_ex_ani", GameMacro.HeroAtkStart);

    /// <param name="index">0 bear, 1 wolf, else snake.</param>
    public static void ShowDruidShapeChange(int index)
    {
        // Each shape has its own offset from the portrait: the bear sits 7 right and 6 down, the
        // snake 11 left, the wolf exactly on it.
        var (name, offset) = index switch { 0 => ("druid_bear", new Vector2(7, -6)), 1 => ("druid_wolf", default), _ => ("druid_snake", new Vector2(-11, 0)) };
        Sheet(name, GameMacro.HeroPosition + offset);
    }

    public static void ShowHolySanctionFx(Monster mst, int dmg)
    {
        // Larger monsters get a higher and larger sign: 12 up at normal scale, 25 up at double,
        // and 32 up at triple for every other size.
        var (height, size) = mst.sizeType switch { MonsterSizeType.eNormal => (12, 1), MonsterSizeType.eMedium => (25, 2), _ => (32, 3) };
        Sheet("holy_sanction", mst.Owner.Position + new Vector2(0, height), made =>
        {
            made.Scale = new Vector2(size);
            var verdict = made.Need<HolySanctionFx>();
            (verdict.Target, verdict.dmg) = (mst, dmg);
        });
    }

    /// <summary>
    /// The effect must carry a ButcherCutdownFx, which is given the target to work on.
    /// </summary>
    public static void ShowButcherCutdownFx(Actor target) =>
        Sheet("butcher_cutcow", target.Owner.Position, made => made.Need<ButcherCutdownFx>().Target = target);

    public static void ShowMagicGiftFx(Actor target) =>
        Sheet("item_dlc_unstable_crystal", target.Owner.Position, made => made.Need<MagicGiftFx>().Target = target);

    public static void ShowSuccubusSkillFx() => Sheet("succubus_skill_ani", GameMacro.HeroPosition + new Vector2(2, -2));

    public static void ShowDragManSkillFx(Vector2 position) => Sheet("dragonmen_skill", position);

    public static void ShowHeroRevengeSkill() => Sheet("item_dlc2_revenge", GameMacro.HeroPosition + new Vector2(4, 0));

    public static void ShowColdWindSkill(Vector2 position) => Sheet("item_dlc2_wind", position + new Vector2(0, 7));

    public static void ShowHeroProphetSkill(Vector2 position) => Sheet("item_dlc2_mark_trap", position);

    public static void ShowDeepFreezeSkill(Vector2 position) => Sheet("item_dlc2_deep_frost", position);

    public static void ShowNecromancerManiaSkill(Vector2 position) => Sheet("item_dlc2_necromancer_mania", position + new Vector2(-2, 2));

    /// <summary>
    /// Flies from where the object already stands, so it must be placed before this call. The end
    /// is the target's position at this moment, and the animation starts last, once both ends and
    /// the direction are set.
    /// </summary>
    private static void Throw(SceneObject made, Actor target, bool isInverse)
    {
        var curve = made.Need<CurveAnimation>();
        (curve.StartPos, curve.EndPos, curve.isInverse) = (made.Position, target.Owner.Position, isInverse);
        curve.StartAnimation();
    }
}
