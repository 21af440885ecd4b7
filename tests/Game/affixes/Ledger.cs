/*
 * Reads the state of hero, board and monsters into a dictionary of named numbers and tells in
 * words how it differs from the reading before. Changes takes a new reading, makes it the base for
 * the next call and has Beyond subtract the old one; Say turns the result into one line. Because
 * asking moves the base, a test asks once after its preparations, drops that answer, and then asks
 * after each step. Compare is apart from this: it sets told texts against a table of expected
 * ones.
 */
using Gorvath.Engine;

namespace Gorvath.Tests;

/// <summary>Hero, monsters and board in numbers, and what has changed in them: "life -3, b life -10, b still".</summary>
public sealed class Ledger(params Monster[] monsters)
{
    /// <summary>States of monsters that no number shows.</summary>
    private static readonly ActorBuffState[] Shields = [ActorBuffState.eBlockOnce, ActorBuffState.eUndeadEx];

    /// <summary>
    /// Fixed when the ledger is made and not moved on later, so after the hero has left this floor
    /// the answer is the distance between floors and nothing else.
    /// </summary>
    private readonly int floor = GameData.GetCurrentLevel();
    private Dictionary<string, int> last = [];

    /// <summary>Since it was asked the last time; "-" when nothing has.</summary>
    public string Tell() => Say(Changes());

    /// <summary>The same in numbers.</summary>
    public Dictionary<string, int> Changes()
    {
        // Old base and new reading are taken together, so the base moves on even when the floor
        // has changed.
        var (before, now) = (last, Read());
        last = now;
        if (floor != GameData.GetCurrentLevel()) return new() { ["floor"] = GameData.GetCurrentLevel() - floor };
        // A number that is missing now is dropped from the old reading too, else a death would
        // tell "a life -40" beside "a dead". Flags must stay in it: they are missing when they are
        // false, and 0 - 1 is what tells that one has gone.
        return Beyond(now, before.Where(one => one.Key.EndsWith('!') || now.ContainsKey(one.Key)).ToDictionary()); // the dead have no numbers
    }

    /// <summary>By how much the one is more than the other.</summary>
    public static Dictionary<string, int> Beyond(Dictionary<string, int> one, Dictionary<string, int> other) =>
        one.Keys.Union(other.Keys).Select(name => (Name: name, More: one.GetValueOrDefault(name) - other.GetValueOrDefault(name)))
            .Where(static change => change.More != 0).ToDictionary();

    /// <summary>
    /// A number gets its sign, a flag loses its "!" and gets "not" when it went: life -3 and "exit
    /// locked!" -1 become "life -3, not exit locked".
    /// </summary>
    public static string Say(Dictionary<string, int> changes)
    {
        var words = changes.Select(static change =>
            !change.Key.EndsWith('!') ? $"{change.Key} {change.Value:+0;-0}" : change.Value > 0 ? change.Key[..^1] : $"not {change.Key[..^1]}");
        return changes.Count == 0 ? "-" : string.Join(", ", words);
    }

    /// <summary>Whole tables are compared, and each line that is wrong is shown.</summary>
    public static void Compare<T>(IEnumerable<(T Row, string Expected)> rows, Func<T, string> tell)
    {
        // All rows are told before the assertion, so one wrong row doesn't hide the next.
        var wrong = rows.Select(one => (one.Row, one.Expected, Told: tell(one.Row))).Where(static one => one.Expected != one.Told)
            .Select(static one => $"{one.Row}\n  expected {one.Expected}\n  but      {one.Told}").ToList();
        Assert.True(wrong.Count == 0, string.Join('\n', wrong));
    }

    /// <summary>What ends with "!" is so or is not.</summary>
    private Dictionary<string, int> Read()
    {
        var hero = Hero.GetCurHero()!;
        var rates = hero.finalAttr.extAttr;
        var covers = GridWork.GetAllGridList();
        var lying = GorvathScene.GetInstance()!.Owner.All<GridBase>().Where(static one => one.Owner.IsShown).ToList();
        // The order of these entries is the order of the words in Say, and expected texts are
        // compared letter by letter: moving a name here changes them.
        var values = new Dictionary<string, int>
        {
            ["life"] = hero.Hp, ["most life"] = hero.MaxHp, ["mana"] = hero.Mp, ["armor"] = hero.curArmor, ["experience"] = hero.exp,
            ["blow"] = hero.CalculateAtk(EquipSlot.eMainHand, true, AttrOperateAction.eGetAll),
            ["dodge"] = Percent(rates.dodgeRate), ["critical"] = Percent(rates.criticalAtkRate),
            ["less harm"] = Percent(rates.mgRate), ["armor rate"] = Percent(rates.armorRate),
            ["souls"] = MagicBltUI.MagicVal, ["gold"] = GameData.userProperty!.goldCoins,
            ["covers"] = covers.Count, ["marks"] = covers.Sum(static cover => cover.clearObjs.Count),
            ["shown keys"] = World.Roots.Sum(static root => root.All<MonsterKeyFx>().Count(static one => one.IsOn)),
            ["lying keys"] = lying.OfType<Key>().Count(), ["lying vials"] = lying.OfType<BloodItem>().Count(),
            ["lying gold"] = lying.OfType<TreasureBoxMainGame>().Sum(static box => box.attr.coinNum),
        };
        foreach (var (name, val) in ((string, int)[])[
            ("strength", hero.Strength), ("dexterity", hero.Dex), ("intelligence", hero.Intelligence), ("stamina", hero.finalAttr.stamina),
            ("most mana", hero.MaxMp), ("most armor", hero.finalAttr.extAttr.armor), ("luck", hero.MF),
            ("hits", Percent(rates.hitRate)), ("left hits", Percent(rates.helpHandHitRate)), ("blocks", Percent(rates.blkRate)),
            ("stuns", Percent(rates.stunRate)), ("resistance", Percent(rates.resistRate)),
            ("experience rate", Percent(rates.expRate)), ("gold rate", Percent(rates.coinRate)), ("magic blow", hero.dmgMagBuff),
            ("harm taken", hero.takeDmgAllDebuff), ("physical harm taken", hero.takeDmgPhyDeuff), ("magic harm taken", hero.takeDmgMagDebuff),
            ("levels to", hero.lvlMax), ("pay", Percent(GameOverUI.coinBonus)), ("bottle", MagicBltUI.MaxMagicVal), ("vial", BloodItem.GetVal(true)),
            ("price of a skill", Hero.skillCostBuff), ("price of a prop", PropAttribute.extraSoulCost)]) values[name] = val;
        (values["decoys"], values["poison"]) = (GameData.puppetList.Count, BuffManagerBase.GetInstance().GetDebuffCount(ActorDebuffState.ePoison));
        // Flags are entered only when they are true; a missing one counts as 0 in Beyond.
        if (!hero.isCanUpgrade) values["learns nothing!"] = 1;
        if (!hero.isHelpSlotEnabled) values["left hand tied!"] = 1;
        if (GameOverUI.isCoinPunished) values["no pay!"] = 1;
        if (Portal.curPortal.OrNone() is { isLocked: true }) values["exit locked!"] = 1;
        if (BallistaAuxiliary.usedList.Count > 0) values["ballista spent!"] = 1;
        foreach (var state in hero.buffStateList) values[$"{state}!"] = 1;
        // Monsters are named by their place in the constructor's arguments: the first is a, the
        // second b.
        for (int i = 0; i < monsters.Length; i++)
        {
            var (name, one) = ((char)('a' + i), monsters[i]);
            // The dead keep this one flag and no numbers, which Changes relies on.
            if (one.state == ActorState.eDied)
            {
                values[$"{name} dead!"] = 1;
                continue;
            }
            values[$"{name} life"] = one.isAppeared ? one.Hp : one.baseAttr.hp; // he gets it when he comes
            (values[$"{name} armor"], values[$"{name} blow"], values[$"{name} powers"]) = (one.curArmor, one.GetDamgeVal(), one.combatAtkAffixList.Count);
            (values[$"{name} less harm"], values[$"{name} resistance"]) = (Percent(one.finalAttr.extAttr.mgRate), Percent(one.finalAttr.extAttr.resistRate));
            foreach (var state in one.buffStateList.Intersect(Shields)) values[$"{name} {state}!"] = 1;
            if (one.IsStill()) values[$"{name} still!"] = 1;
            if (one.isHasMagicTag) values[$"{name} has mana!"] = 1;
            if (one.isTransfered) values[$"{name} moved!"] = 1;
        }
        return values;
    }

    /// <summary>
    /// Whole percents, so that float noise doesn't show: 0.25 gives 25. Smaller changes than that
    /// can go unseen.
    /// </summary>
    private static int Percent(float rate) => (int)MathF.Round(rate * 100);
}
