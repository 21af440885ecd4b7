using Gorvath.Engine;

namespace Gorvath.Tests;

/// <summary>Hero, monsters and board in numbers, and what has changed in them: "life -3, b life -10, b still".</summary>
public sealed class Ledger(params Monster[] monsters)
{
    private readonly int floor = GameData.GetCurrentLevel();
    private Dictionary<string, int> last = [];

    /// <summary>Since it was asked the last time; "-" when nothing has.</summary>
    public string Tell()
    {
        var (before, now) = (last, Read());
        last = now;
        if (floor != GameData.GetCurrentLevel()) return $"floor {GameData.GetCurrentLevel() - floor:+0;-0}";
        string told = string.Join(", ", now.Where(one => one.Value != before.GetValueOrDefault(one.Key))
            .Select(one => one.Key.EndsWith('!') ? one.Key[..^1] : $"{one.Key} {one.Value - before.GetValueOrDefault(one.Key):+0;-0}")
            .Concat(before.Keys.Except(now.Keys).Where(static name => name.EndsWith('!')).Select(static name => $"not {name[..^1]}")));
        return told == "" ? "-" : told;
    }

    /// <summary>What ends with "!" is so or is not.</summary>
    private Dictionary<string, int> Read()
    {
        var hero = Hero.GetCurHero()!;
        var rates = hero.finalAttr.extAttr;
        var covers = GridWork.GetAllGridList();
        var lying = GorvathScene.GetInstance()!.Owner.All<GridBase>().Where(static one => one.Owner.IsShown).ToList();
        var values = new Dictionary<string, int>
        {
            ["life"] = hero.Hp, ["most life"] = hero.MaxHp, ["mana"] = hero.Mp, ["armor"] = hero.curArmor, ["experience"] = hero.exp,
            ["blow"] = hero.CalculateAtk(EquipSlot.eMainHand, true, AttrOperateAction.eGetAll),
            ["dodge"] = Percent(rates.dodgeRate), ["critical"] = Percent(rates.criticalAtkRate), ["less harm"] = Percent(rates.mgRate), ["armor rate"] = Percent(rates.armorRate),
            ["souls"] = MagicBltUI.MagicVal, ["gold"] = GameData.userProperty!.goldCoins,
            ["covers"] = covers.Count, ["marks"] = covers.Sum(static cover => cover.clearObjs.Count),
            ["shown keys"] = World.Roots.Sum(static root => root.All<MonsterKeyFx>().Count(static one => one.IsOn)), ["lying keys"] = lying.OfType<Key>().Count(), ["lying vials"] = lying.OfType<BloodItem>().Count(), ["lying gold"] = lying.OfType<TreasureBoxMainGame>().Sum(static box => box.attr.coinNum),
        };
        if (Portal.curPortal.OrNone() is { isLocked: true }) values["exit locked!"] = 1;
        if (BallistaAuxiliary.usedList.Count > 0) values["ballista spent!"] = 1;
        foreach (var state in hero.buffStateList.Where(static one => one != ActorBuffState.eArmorIgnorByWeapon)) values[$"{state}!"] = 1;
        for (int i = 0; i < monsters.Length; i++)
        {
            var (name, one) = ((char)('a' + i), monsters[i]);
            if (one.state == ActorState.eDied)
            {
                values[$"{name} dead!"] = 1;
                continue;
            }
            values[$"{name} life"] = one.isAppeared ? one.Hp : one.baseAttr.hp; // he gets it when he comes
            (values[$"{name} armor"], values[$"{name} blow"], values[$"{name} powers"]) = (one.curArmor, one.GetDamgeVal(), one.combatAtkAffixList.Count);
            if (one.IsStill()) values[$"{name} still!"] = 1;
            if (one.isHasMagicTag) values[$"{name} has mana!"] = 1;
            if (one.isTransfered) values[$"{name} moved!"] = 1;
        }
        return values;
    }

    private static int Percent(float rate) => (int)MathF.Round(rate * 100);
}
