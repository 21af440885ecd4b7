using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

// What is won flies to where it is kept, and counts when it has landed.
public static partial class SkillFxManager
{
    public static Vector2 GetHeroManaFlyPosition(Actor? hero) => GameMacro.HeroMPBarPosition;

    /// <param name="restore">Off when somebody steals it: then it is only seen.</param>
    public static void SoulFly(Vector2 startPos, Vector2 endPos, int val, bool restore) =>
        Fly<SoulFlyFx>("add_soul", HeroLayer, startPos, endPos, flight => (flight.soul, flight.restore) = (val, restore));

    public static void ManaFly(Vector2 startPos, Vector2 endPos, bool restore) =>
        Fly<ManaFlyFx>("add_mp", HeroLayer, startPos, endPos, flight => flight.isAddMp = restore);

    public static void HpFly(Vector2 startPos, Vector2 endPos, bool restore) =>
        Fly<HpFlyFx>("add_hp", HeroLayer, startPos, endPos, flight => flight.restore = restore);

    public static void ShowMoneyFly(Vector2 startPos, int moneyNum, bool isPlusBonus) =>
        Fly<MoneyFlyFx>("money_animat", CounterLayer, startPos, GameMacro.HeroCoinStart,
            flight => (flight.coinNum, flight.isPlusBonus) = (moneyNum, isPlusBonus));

    public static void ShowKeyFly(Vector2 startPos, int keyNum) =>
        Fly<KeyFlyFx>("key_animation", CounterLayer, startPos, GameMacro.HeroKeyStart, flight => flight.keyNum = keyNum);

    public static void ShowCoinAtkFx(Monster monster, int dmg) =>
        Fly<CoinAtkFlyFx>("money_atk_animat", CounterLayer, GameMacro.HeroCoinStart, monster.Owner.Position,
            flight => (flight.dmg, flight.Target) = (dmg, monster));

    /// <summary>What is still on its way, and the signs whose result is still to come.</summary>
    public static List<Component> Works => [.. World.Roots.SelectMany(static root => root.All<Component>())
        .Where(static one => one is SpriteAniWorkBase or IMoveEnd and not (FxWorkBase { hasDoneEnd: true } or PositionFxBase { IsAwaited: false }))];

    /// <summary>Whoever leaves now, or is told a price, has what is still on its way to him.</summary>
    public static void Land()
    {
        var flights = World.Roots.SelectMany(static root => root.All<PositionFxBase>());
        foreach (var flight in flights.Where(static one => one is not CoinAtkFlyFx && !one.hasDoneEnd).ToArray()) flight.EndWork();
        foreach (var present in Works.OfType<PropGiftFx>()) present.EndWork();
    }

    public static void ShowMphlFx() => Sheet("mp_hl", GameMacro.HeroMPBarPosition);

    public static void ShowArmorResumeFx() => Sheet("armor_resume", GameMacro.HeroArmorStartX);

    /// <summary>The caller removes it.</summary>
    public static SceneObject? ShowSoulArmorProtectFx1() => Particle("soul_hl", GameMacro.HeroSPBarPosition);

    public static void ShowSoulArmorProtectFx2() => Particle("add_soul_to_amor", GameMacro.HeroSPBarPosition, static made =>
    {
        var curve = made.Need<CurveAnimation>();
        (curve.StartPos, curve.EndPos) = (GameMacro.HeroSPBarPosition, GameMacro.HeroArmorStartX);
        curve.StartAnimation();
    });

    /// <summary>The caller removes it.</summary>
    public static SceneObject? ShowSoulArmorProtectFx3() => Sheet("soul_armor_protect", GameMacro.HeroArmorStartX);

    /// <summary>The bolt of a wand leaps on from the struck one, for less each time.</summary>
    public static void ShowForceStaffFx(List<Actor> list, List<int> dmgList)
    {
        if (list.Count > 0) Particle("hit_magic", list[0].Owner.Position)?.Need<ForceStaffFx>().StartAnimation(list, dmgList);
    }

    private static void Fly<T>(string name, SceneObject? layer, Vector2 from, Vector2 to, Action<T> fill) where T : PositionFxBase =>
        Show(GameData.GetFxPrefabPath(name), layer, from, made =>
        {
            var flight = made.Need<T>();
            fill(flight);
            (flight.StartPos, flight.EndPos) = (from, to);
            flight.StartAnimation();
        });
}
