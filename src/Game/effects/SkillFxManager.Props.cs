/*
 * Shows what props do, on the board, at the hero's portrait and bars, and over the prop bar. Plain
 * effects need only a name and a place. Those that belong to an actor go through Aim, which stores
 * the target in the effect, and those over a prop slot go through OverSlot, which converts the
 * slot's place first. Hammer and knife are flights: their callback fills in the data and then
 * calls Throw, which starts the movement, so the filling must come first.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

// What props look like.
public static partial class SkillFxManager
{
    public static void ShowPropHammerFlyFx(HeroStunSkill root, PropAttribute attr, Actor? owner, Actor target) =>
        Sheet("prop_hammer_ani", GameMacro.HeroPosition, made =>
        {
            // The effect carries the skill, the prop and both actors with it, so that all of them
            // are at hand when the hammer lands.
            var hammer = made.Need<PropHammerFlyFx>();
            (hammer.root, hammer.attr, hammer.owner, hammer.target) = (root, attr, owner, target);
            Throw(made, target, isInverse: false);
        });

    public static void ShowFlyKnifeAttackFx(Monster monster) => Sheet("fly_knife_ani", GameMacro.HeroPosition, made =>
    {
        // Turn works from where the knife stands now, at the hero, so it comes before the flight
        // begins; the hammer is thrown without being turned.
        Turn(made, monster.Owner.Position);
        made.Need<FlyKnifeAni>().monster = monster;
        Throw(made, monster, isInverse: false);
    });

    public static void ShowInvisiblePropFx() => Particle("smoke_puff", GameMacro.HeroPosition);

    /// <summary>The caller removes it.</summary>
    public static SceneObject? ShowWhereIsTheExitFx(Vector2 exitPosition) => Reveal("exit", exitPosition + new Vector2(-1, 2));

    public static void ShowTransferMonsterEndFx(Vector2 position) => Particle("portal_appear", position);

    public static void ShowShieldFx() => Particle("shield", GameMacro.HeroPosition + new Vector2(0, -6));

    /// <summary>
    /// Begins 70 above the monster and keeps it as its target.
    /// </summary>
    public static void ShowHelmetFx(Monster monster) =>
        Particle("bolt_helmet", monster.Owner.Position + new Vector2(0, 70), made => made.Need<HelmetFx>().Target = monster);

    public static void ShowScreenIceFx() => Particle("ice_screen", default);

    /// <summary>People freeze along with the monsters, and think nothing of it.</summary>
    public static void ShowNPCIceFx(Vector2 position, int fxScale) => Particle("ice_npc", position, made => made.Scale = new Vector2(fxScale));

    public static void ShowPropCrossFx() => Particle("cross", default);

    /// <summary>
    /// Appears 20 above the monster, yet its target is the monster itself, as with the other
    /// effects shown through Aim.
    /// </summary>
    public static void ShowPropSwordSkillFx(Monster monster) => Aim("shengjian", monster, new Vector2(0, 20));

    public static void ShowHolyWaterFx() => Particle("holy_water", GameMacro.HeroPosition + new Vector2(0, -34));

    public static SceneObject? ShowSoulBurnFx(Vector2 position) => Particle("soul_burn", position);

    public static void ShowLuckyCoinRotate() => Sheet("coin_rotate", default);

    /// <summary>
    /// Goes to the reveal layer through Reveal, apart from the coin itself, which is a Sheet.
    /// </summary>
    public static void ShowLuckyCoinRotateBackgound() => Reveal("coin_life", default);

    public static void ShowLightPunish() => Particle("bolt", GameMacro.HeroPosition + new Vector2(0, 160));

    public static void ShowHeroHeal() => Particle("heal", GameMacro.HeroPosition + new Vector2(0, -15));

    public static void ShowPropMarkFx(Vector2 position) => Sheet("item_dlc_light_ani", position);

    public static void ShowEvilBookFx(Actor m) => Aim("item_dlc_evil_book", m);

    public static void ShowTheTreasureBoxFx1(Monster m) => Aim("item_dlc_the_box", m, new Vector2(0, 12));

    /// <summary>
    /// Holds on to the blood item, not just its place, so the effect can act on that very item.
    /// </summary>
    public static void ShowHeart2CoinFx(BloodItem blood) =>
        Sheet("item_dlc_gold_heart", blood.Owner.Position + new Vector2(1, 8), made => made.Need<Heart2CoinFx>().blood = blood);

    public static void ShowExChangeHpAndAtkFx(Actor target) => Aim("item_dlc_disorder_potion", target);

    public static void ShowKillByRandomFx(Monster monster) => Aim("item_dlc_kill_by_random", monster);

    public static void ShowKillByAtkFx(Actor monster) => Aim("item_dlc_kill_by_atk", monster);

    /// <summary>
    /// isHero decides only where the blow is seen, at the hero's portrait or on the target; the
    /// effect gets the same owner and target either way.
    /// </summary>
    public static void ShowAtkAllFx(Actor owner, Actor target, bool isHero) =>
        Sheet("item_dlc_atk_all", isHero ? GameMacro.HeroPosition : target.Owner.Position, made =>
        {
            var blow = made.Need<AtkAllFx>();
            (blow.owner, blow.Target) = (owner, target);
        });

    /// <summary>
    /// The new prop travels inside the effect along with its slot index. If OverSlot finds no slot,
    /// no effect is made and this callback does not run, so nothing carries the prop.
    /// </summary>
    public static void ShowPropGiftFx(int index, PropAttribute newPropAttr) => OverSlot("item_dlc_prop_gift", index, new Vector2(0, 48), made =>
    {
        var present = made.Need<PropGiftFx>();
        (present.propIndex, present.newPropAttr) = (index, newPropAttr);
    });

    public static void ShowCrystalEyeFx(Actor target) => Aim("item_dlc_crystal_eye", target);

    public static void ShowKeyGiftFx(Actor target) => Aim("item_dlc_key_gift", target);

    public static void ShowItemBigBomb(Vector2 position) => Sheet("item_dlc2_big_bomb", position);

    public static void ShowItemSoulLantern() => Sheet("item_dlc2_soul_lantern", GameMacro.HeroSPBarPosition + new Vector2(2, 40));

    public static void ShowItemMagicWorm() => Sheet("item_dlc2_magic_worm", GameMacro.HeroMPBarPosition + new Vector2(-19, 37));

    public static void ShowBlackFireSword(Vector2 position) => Sheet("item_dlc2_black_fire_sword", position + new Vector2(2, 17));

    /// <summary>
    /// Nothing is filled in: the effect is told neither the slot nor the prop, only where to
    /// appear.
    /// </summary>
    public static void ShowProp2SoulSkill(int index) => OverSlot("item_dlc2_prop2soul", index, new Vector2(3, 4), null);

    /// <summary>
    /// Multiplier and damage are handed over as they are; nothing is worked out here.
    /// </summary>
    public static void ShowBottleGoblinSkill(Actor target, int multi, int dmg) =>
        Sheet("item_dlc2_crazy_goblin", target.Owner.Position + new Vector2(0, 8), made =>
        {
            var goblin = made.Need<BottleGoblinFx>();
            (goblin.Target, goblin.multi, goblin.dmg) = (target, multi, dmg);
        });

    public static void ShowPocketWatch(Vector2 position) => Sheet("item_dlc2_watch", position + new Vector2(0, 15));

    public static void ShowCurseHead(Vector2 position) => Sheet("item_dlc2_curse_head", position + new Vector2(2, 2));

    public static void ShowGraveShovel(Vector2 position) => Sheet("item_dlc2_shovel", position + new Vector2(9, 10));

    /// <summary>
    /// The offset moves only the picture, never the target. The named effect must have an
    /// FxWorkBase, so one without it has to be shown through Sheet directly.
    /// </summary>
    private static void Aim(string name, Actor target, Vector2 offset = default) =>
        Sheet(name, target.Owner.Position + offset, made => made.Need<FxWorkBase>().Target = target);

    /// <summary>The prop bar does not share the places of the board.</summary>
    private static void OverSlot(string name, int index, Vector2 offset, Action<SceneObject>? fill)
    {
        // Goes through world coordinates, because the slot's own position counts from the prop bar
        // and would land elsewhere on the hero layer. Without that layer or a slot at the index,
        // nothing is shown.
        if (HeroLayer is { } layer && PropUIManager.GetPropSlotAtIndex(index) is { } slot) Sheet(name, layer.ToLocal(slot.Owner.WorldPosition) + offset, fill);
    }
}
