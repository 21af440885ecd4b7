/*
 * Clicks one new thing for each call of Act, if IsUseful approves of it and the hand reaches it.
 * When the bag panel is open, as after a click on a trader, the call goes to Trade instead, which
 * sells, buys and closes the panel.
 */
using Gorvath.Engine;

namespace Gorvath.Benchmark;

/// <summary>Uses what stands about, each thing once: devices that help now, gods, traders.</summary>
internal sealed class Visiting(Hand hand) : IHabit
{
    /// <summary>Who gives most from the first day. He stays with his first god.</summary>
    private static readonly GodType[] liked =
    [
        GodType.eGodOfRock, GodType.eGodOfCombat, GodType.eGodOfCure, GodType.eGodOfMagic, GodType.eGodOfDesolation, GodType.eGodOfGoblin,
    ];

    private readonly HashSet<GridBase> seen = [];

    /// <summary>He spends what he finds on the way.</summary>
    private readonly Trade trade = new(hand, Sight.Gold);

    public bool Act()
    {
        if (BackpackInit.isOpen)
        {
            trade.Visit();
            return true;
        }
        bool IsNew(GridBase thing) => !seen.Contains(thing) && IsUseful(thing) && Hand.Reaches(thing.Owner);
        if (Sight.Things<GridBase>().FirstOrDefault(IsNew) is not { } thing) return false;
        // Marked whether or not the click succeeds, so nothing is clicked twice. What isn't useful
        // yet stays unmarked and is judged again later: an ArmorMender passed by at full armor
        // counts once armor is below half.
        seen.Add(thing);
        hand.Click(thing.Owner);
        World.Run(0.3f);
        return true;
    }

    /// <summary>
    /// The arm for used devices must stay first, as later arms would match them too. The soul
    /// ranges don't overlap: 20 to 39 for MagicIdolAuxiliary, 40 to 59 for LifeIdolAuxiliary, 60
    /// and up for MonsterCleaner. The tent halves whole numbers: with 61 opened grids he must have
    /// lost 30 health.
    /// </summary>
    private static bool IsUseful(GridBase thing) => thing switch
    {
        AuxiliaryBase { isUsed: true } => false,
        TentAuxiliary => Sight.Me.LostHp >= GameData.openedGridList.Count / 2 && Sight.Covers.Count == 0,
        ArmorMender => Sight.Me.curArmor < Sight.Me.maxArmor / 2,
        ArmorCleaner => Sight.Monsters.Exists(static one => one.curArmor > 5),
        CurseCleaner => CurseAffix.overlapCount > 0,
        EtchCleaner => EtchAffix.overlapCount > 0,
        MonsterCleaner => MagicBltUI.MagicVal >= 60 && Sight.Me.HpRate > 0.6f && Sight.Monsters.Count > 2,
        LifeIdolAuxiliary => MagicBltUI.MagicVal is >= 40 and < 60 && Sight.Me.HpRate < 0.4f,
        MagicIdolAuxiliary => MagicBltUI.MagicVal is >= 20 and < 40 && Sight.Me.Mp < 2,
        BallistaAuxiliary => Sight.Covers.Count == 0 && Sight.Monsters.Exists(one => one.Row == thing.Row || one.Col == thing.Col),
        TotemAuxiliary or TombstoneAuxiliary => false,
        TempleAuxiliaryBase => UserStarsAttribute.GetAllStarNums() > 4, // some stay for rune words
        GodGrid statue => GodAttribute.curGod is null && statue.god is { isBetrayal: false } god && liked.Contains(god.type),
        Tattooist => GodAttribute.curGod != null,
        ShopGrid trader => trader.type is ShopType.eEquipShop or ShopType.ePropShop or ShopType.eSkillShop,
        _ => false,
    };
}
