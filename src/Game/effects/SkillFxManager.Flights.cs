using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

// Things that fly. What they bring counts when they arrive; with "restore" off it is lost on the way.
public static partial class SkillFxManager
{
    private const float FlightSeconds = 0.5f, ShotSeconds = 0.3f, MoreManaRate = 0.05f;

    public static Vector2 GetHeroManaFlyPosition(Actor? hero) => GameMacro.HeroMPBarPosition;

    public static void HpFly(Vector2 startPos, Vector2 endPos, bool restore) => Fly("mark_heart", startPos, endPos, null);

    public static void ManaFly(Vector2 startPos, Vector2 endPos, bool restore) => Fly("mark_drop", startPos, endPos, !restore ? null : static () =>
        Hero.GetCurHero()?.RestoreMagic(1 + (!GameData.isBanCarryover && CommonUtils.CheckRate(MoreManaRate) ? GameData.extraMagic : 0)));

    public static void SoulFly(Vector2 startPos, Vector2 endPos, int val, bool restore) => Fly("mark_soul", startPos, endPos, restore ? () => MagicBltUI.IncreaseVal(val) : null);

    public static void ShowMoneyFly(Vector2 startPos, int moneyNum, bool isPlusBonus) =>
        Fly("mark_coin", startPos, GameMacro.HeroCoinStart, () => Hero.GetCurHero()?.PickUpCoin(moneyNum, isPlusBonus));

    public static void ShowKeyFly(Vector2 startPos, int num) => Fly("key", startPos, GameMacro.HeroKeyStart, () => GameData.userKeys += num);

    /// <summary>A vial heals; who is whole gets a little more room instead.</summary>
    public static void BloodFly(Vector2 startPos, Vector2 endPos, bool restore) => Fly("blood_vial", startPos, endPos, restore ? DrinkVial : null);

    /// <param name="isRealAttack">It strikes when it arrives; else it only looks so.</param>
    public static void RemoteMonsterAttackFx(Monster monster, Actor hero, bool isRealAttack) =>
        Fly(monster.attackMode == AttackMode.eMagicAttack ? "mark_magic" : "mark_bow", monster.Owner.Position, GameMacro.HeroPosition, isRealAttack ? () => Land(monster, hero) : null, ShotSeconds);

    /// <summary>A bolt that flies from one to the next, for less each time.</summary>
    public static void ShowForceStaffFx(List<Actor> chain, List<int> damages)
    {
        for (int i = 1; i < chain.Count; i++)
        {
            var (target, damage) = (chain[i], damages[i - 1]);
            Fly("mark_magic", chain[i - 1].Owner.Position, target.Owner.Position, () => target.BeMagicalAttacked(damage, MagicType.eUnknow, false, true), i * ShotSeconds);
        }
    }

    private static void Land(Monster monster, Actor hero)
    {
        if (monster.Exists() && monster.state != ActorState.eDied)
        {
            monster.Attack(hero, false);
            return;
        }
        hero.attackActorCount = Math.Max(hero.attackActorCount - 1, 0);
        hero.CheckRoundEnd(false);
    }

    private static void DrinkVial()
    {
        if (Hero.GetCurHero() is not { state: not ActorState.eDied } hero) return;
        bool isFull = hero.IsFullHp();
        int val = BloodItem.GetVal(!isFull);
        if (GameData.isAtkUpAndLifeDown) val = Rates.ShareUp(val, 0.5f);
        if (isFull) hero.AttrMaxEnhance(new BaseAttribute { hp = val }, true);
        hero.RestoreHp(val);
    }

    /// <summary>Runs on the hero's service, which no hidden object ends.</summary>
    private static void Fly(string sprite, Vector2 from, Vector2 to, Action? landed, float seconds = FlightSeconds) =>
        HelpBehavior.GetInstance()?.Run(Flight(sprite, from, to, landed, seconds));

    private static IEnumerator<Wait> Flight(string sprite, Vector2 from, Vector2 to, Action? landed, float seconds)
    {
        var look = Layer?.AddSprite(sprite, from.X, from.Y, 16, 16).Owner;
        look?.Add(new PositionTween { From = from, To = to, Duration = seconds, Easing = Easing.In, PlaysAtOnce = true });
        yield return Wait.Seconds(seconds);
        look.OrNone()?.Destroy();
        landed?.Invoke();
    }
}
