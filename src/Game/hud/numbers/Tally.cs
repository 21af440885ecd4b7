namespace Gorvath;

/// <summary>What the hero has at one moment. Later it tells what he has won and lost since.</summary>
public sealed class Tally
{
    private const int MostLines = 6;
    private const float Seconds = 4;

    /// <summary>What moves with its maximum is one change, and not two.</summary>
    private static readonly Dictionary<string, string> Above = new() { ["cm_hud_life"] = "cm_tally_max_life", ["cm_hud_mana"] = "cm_tally_max_mana" };

    private static readonly Dictionary<string, string> Attributes = new()
    {
        ["eHp"] = "cm_tally_max_life", ["eMp"] = "cm_tally_max_mana", ["eStrength"] = "cm_bag_strength",
        ["eDex"] = "cm_bag_dexterity", ["eIntelligence"] = "cm_bag_intelligence", ["eStamina"] = "cm_bag_stamina",
    };

    /// <summary>What conversations give him to carry: it lies in no bag, and later ones ask for it.</summary>
    private static readonly Dictionary<QuestEventCondType, string> Kept = new()
    {
        [QuestEventCondType.eHasDwarfRing] = "cm_kept_ring", [QuestEventCondType.eHasDimDwarfRing] = "cm_kept_dull_ring",
        [QuestEventCondType.eHasOldDiary] = "cm_kept_diary", [QuestEventCondType.eHasEntrustOfElf] = "cm_kept_letter",
        [QuestEventCondType.eHasNecromancyPage] = "cm_kept_torn_page", [QuestEventCondType.eHasAlchemistPage] = "cm_kept_last_page",
        [QuestEventCondType.eHasHeadCup] = "cm_kept_skull", [QuestEventCondType.eHasReliquary] = "cm_kept_box",
        [QuestEventCondType.eHasChain] = "cm_kept_chain", [QuestEventCondType.eHasPawPrintOfWolf] = "cm_kept_paw_print",
        [QuestEventCondType.eHasEyeOfDead] = "cm_kept_eye", [QuestEventCondType.eHasFlameFish] = "cm_kept_fish",
    };

    private readonly List<(string Key, int Value)> numbers = Numbers();
    private readonly int[] ills = [.. DebuffIcon.Curable.Select(DebuffIcon.GetDebuffCount)];
    private readonly List<string> things = Things();
    private readonly List<string> lasting = [];

    /// <summary>A hero gets better for all runs to come. Nothing on the page would show it.</summary>
    public void AddLasting(DialogueStep gift)
    {
        if (gift.value.Split(' ') is not [var attribute, var points]) return;
        if (GameData.heroBaseList?.Find(row => $"{row.heroType}" == gift.target) is not { } hero) return;
        string better = $"{Localization.Get(Attributes[attribute])} +{points}";
        lasting.Add(Paint(true, string.Format(Localization.Get("cm_tally_lasting"), hero.actorName, better)));
    }

    /// <summary>He may have taken it along, or given it away, before the tally began.</summary>
    public void Remember(QuestEventCondType thing, bool wasHis)
    {
        if (!Kept.ContainsKey(thing)) return;
        things.Remove(NameOf(thing));
        if (wasHis) things.Add(NameOf(thing));
    }

    /// <summary>One message for all that has changed; none when nothing has.</summary>
    /// <param name="reason">Stands above it, and is told in any case.</param>
    /// <param name="isAnswer">To a click in a window that stays open: it is shown there at once.</param>
    public void Tell(string reason = "", bool isAnswer = false)
    {
        var changes = numbers.Zip(Numbers(), static (before, now) => (now.Key, By: now.Value - before.Value)).Where(static one => one.By != 0).ToList();
        changes.RemoveAll(one => Above.TryGetValue(one.Key, out string? most) && changes.Contains((most, one.By)));
        var told = changes.Select(static one => Entry(one.By > 0, Localization.Get(one.Key), one.By)).ToList();
        foreach (var (ill, had) in DebuffIcon.Curable.Zip(ills))
        {
            int by = DebuffIcon.GetDebuffCount(ill) - had;
            if (by != 0) told.Add(Entry(by < 0, DebuffIcon.GetDebuffName(ill), by));
        }
        if (told.Count > 1) told = [string.Join("   ", told)];
        var (left, found) = (new List<string>(things), new List<string>());
        foreach (string thing in Things())
        {
            if (!left.Remove(thing)) found.Add(thing);
        }
        told.AddRange(found.Select(static thing => Paint(true, "+ " + thing)));
        told.AddRange(left.Select(static thing => Paint(false, "− " + thing)));
        if (told.Count > MostLines) told = [.. told.Take(MostLines), "…"];
        if (reason != "") told.Insert(0, reason);
        string all = string.Join('\n', told);
        if (isAnswer && all != "")
        {
            CommonTooltip.Instance?.ClearToast(); // its timer would take this one away, too
            CommonTooltip.Instance?.ShowToast(all, Seconds, false);
        }
        else if (all != "") CommonTooltip.Instance?.ShowNews(all, Seconds);
        foreach (string gift in lasting) CommonTooltip.Instance?.ShowNews(gift, Seconds, isLasting: true);
    }

    private static List<(string Key, int Value)> Numbers()
    {
        if (Hero.GetCurHero() is not { } hero) return [];
        var points = hero.GetTotalAttrVal(AttrOperateAction.eGetAll); // the numbers of the backpack
        return
        [
            ("cm_tally_coins", GameData.userProperty?.goldCoins ?? 0),
            ("cm_hud_life", hero.Hp), ("cm_tally_max_life", hero.MaxHp), ("cm_hud_mana", hero.Mp), ("cm_tally_max_mana", hero.MaxMp),
            ("cm_hud_armor", hero.curArmor), ("cm_tally_souls", MagicBltUI.MagicVal), ("cm_tally_bottle", MagicBltUI.MaxMagicVal),
            ("cm_tally_gold_stones", Stones(SceneStarType.eGold)), ("cm_tally_silver_stones", Stones(SceneStarType.eSilver)),
            ("cm_tally_copper_stones", Stones(SceneStarType.eCopper)),
            ("cm_tally_keys", GameData.userKeys), ("cm_hud_exp", hero.exp), ("cm_tally_points", hero.attrPoints),
            ("cm_hud_attack", hero.CalculateAtk(EquipSlot.eMainHand, true, AttrOperateAction.eGetAll)),
            ("cm_bag_strength", points.strength), ("cm_bag_dexterity", points.dex),
            ("cm_bag_intelligence", points.intelligence), ("cm_bag_stamina", points.stamina), ("cm_bag_luck", points.extAttr.mf),
            ("cm_tally_magic", hero.dmgMagBuff), ("cm_tattoos", GodAttribute.totalTattooes),
        ];
    }

    private static int Stones(SceneStarType grade) => UserStarsAttribute.GetStarNumsByMainType(GameData.starList, grade);

    private static List<string> Things()
    {
        if (Hero.GetCurHero() is not { } hero) return [];
        var worn = hero.equipList.Concat(hero.backupEquipList).OfType<EquipAttribute>()
            .Select(static item => string.Format(Localization.Get("cm_tally_worn"), item.name));
        var carried = hero.itemList.OfType<EquipAttribute>().Where(static item => BackpackSlot.IsEquipExist(item)).Select(static item => item.name);
        var kept = Kept.Keys.Where(GameData.condsMap.GetValueOrDefault).Select(NameOf);
        return [.. worn, .. carried, .. kept, .. PropUIManager.GetPropList().Select(static prop => prop.name), .. SkillUI.GetNames()];
    }

    private static string NameOf(QuestEventCondType kept) => string.Format(Localization.Get("cm_tally_pocket"), Localization.Get(Kept[kept]));

    /// <summary>A line ends between two changes, never within one.</summary>
    private static string Entry(bool isGood, string? name, int by) => Paint(isGood, $"{name} {by:+#;−#}".Replace(' ', '\u00a0'));

    private static string Paint(bool isGood, string text) => $"[{(isGood ? "8cec8a" : "ff7a68")}]{text}[-]";
}
