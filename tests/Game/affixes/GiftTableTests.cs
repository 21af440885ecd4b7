/*
 * Plays one fixed scene on the board with each affix and without any, and tells the difference.
 * Check first records the plain scene, then runs Try with a new affix for each row and subtracts
 * the plain changes moment by moment. Try reads the ledger at six moments, or at one when the gift
 * has left the hero almost dead. The hero is shared between runs, so Try takes the affix from him
 * at the end and has him replaced if he died.
 */
using Gorvath.Engine;

namespace Gorvath.Tests;

/// <summary>What gods and items give the hero, or take from him, on the board of <see cref="BoardTest"/>.</summary>
public sealed class GiftTableTests : BoardTest
{
    /// <summary>
    /// The affix, its value, and what it alone changes: when he gets it | when he strikes b, a strikes him, and the round ends | when he kills c |
    /// when he opens a cover | when he has used a skill | on the next floor. What would happen without it is not told.
    /// </summary>
    private static readonly (string Affix, float Val, string Told)[] Gifts =
    [
        (nameof(RockBuffAffix), 3.9f, "life +10, most life +10, most armor +10"),
        (nameof(ResistAllAffix), 0.25f, "resistance +25"),
        (nameof(HpRateAffix), 0.25f, "life +53, most life +53"),
        (nameof(ContractBuffAffix), 3.9f, "blow +5, strength +5, dexterity +5, intelligence +5, stamina +5, vial +15, learns nothing | b life -5"),
        (nameof(HpRestoreAffix), 3.9f, "- | - | - | - | - | life +3"),
        (nameof(SecondAttackAffix), 0.25f, "- | b life -4"),
        (nameof(CriticalAffix), 0.25f, "critical +25"),
        (nameof(SoulIncByKillAffix), 3.9f, "- | - | souls +3"),
        (nameof(DodgeIncExAffix), 0.25f, "- | blow +4, dodge +25"),
        (nameof(MagicBuffAffix), 3.9f, "magic blow +3, physical harm taken +3 | life -3"),
        (nameof(MpRestoreByBeAtkAffix), 3.9f, "- | mana +3"),
        (nameof(GridRoundMpAffix), 3.9f, "- | - | - | mana +1"),
        (nameof(MpRestoreBySkillUsedAffix), 3.9f, "- | - | - | - | mana +3"),
        (nameof(GoblinBuffAffix), 3.9f, "blow -3, pay +20 | b life +3 | - | gold +3"),
        (nameof(MFAffix), 3.9f, "luck +3"),
        (nameof(CoinIncByKillAffix), 3.9f, "- | - | gold +3"),
        (nameof(LevelIncAffix), 3.9f, "levels to +3 | - | experience +5"),
        (nameof(CureBuffAffix), 3.9f, "bottle -20, eRestoreHpBySoul | - | life +2 | life +1"),
        (nameof(CurseImmuneAffix), 3.9f, "eCurseImmune"),
        (nameof(CombateBuffAffix), 3.9f, "- | - | - | mana -1, blow +3"),
        (nameof(HpRestoreByKillAffix), 3.9f, "- | - | life +3"),
        (nameof(WeakenImmuneAffix), 3.9f, "eWeakenImmune"),
        (nameof(DesolationBuffAffix), 3.9f, "experience rate +50, price of a prop +5"),
        (nameof(ExpAffix), 0.25f, "experience rate +25"),
        (nameof(GridRoundArmorAffix), 3.9f, "- | - | - | armor +3"),
        (nameof(MagicBltAffix), 3.9f, "bottle +3"),
        (nameof(EvilBuffAffix), 0.25f, "left hand tied | life +4"),
        (nameof(HeroBloodEnhanceSkill), 3.9f, "vial +4"),
        (nameof(TrapMarkAffix), 3.9f, "- | marks +3 | - | - | - | marks +3"),
        (nameof(RockDebuffAffix), -3.9f, "harm taken -3 | life +3"),
        (nameof(ContractDebuffAffix), -0.25f, "experience rate -25"),
        (nameof(RevengeDebuffAffix), -3.9f, "bottle -3"),
        (nameof(MagicDebuffAffix), -3.9f, "mana -3, most mana -3"),
        (nameof(GoblinDebuffAffix), -3.9f, "no pay"),
        (nameof(CureDebuffAffix), -3.9f, "bottle -3"),
        (nameof(CombateDebuffAffix), -3.9f, "life -64, souls -30"),
        (nameof(DesolationDebuffAffix), -3.9f, "price of a skill +1"),
        (nameof(EvilDebuffAffix), -3.9f, "life -65"),
        (nameof(RockDebuffOutAffix), -3.9f, "stamina -3, vial -9"),
        (nameof(ContractDebuffOutAffix), -3.9f, "blow -3, strength -3, dexterity -3, intelligence -3, stamina -3, vial -9 | b life +3"),
        (nameof(RevengeDebuffOutAffix), -3.9f, "bottle -3"),
        (nameof(MagicDebuffOutAffix), -3.9f, "mana -3, intelligence -3, most mana -3"),
        (nameof(GoblinDebuffOutAffix), -3.9f, "gold -3"),
        (nameof(CureDebuffOutAffix), -3.9f, "bottle -3"),
        (nameof(CombateDebuffOutAffix), -3.9f, "blow -3, strength -3, intelligence -3 | b life +3"),
        (nameof(EvilDebuffOutAffix), -3.9f, "life -3, most life -3"),
        (nameof(StunMAffix), 3.9f, "- | b still | - | not b still"),
        (nameof(PoisonMAffix), 3.9f, "- | - | - | b life -3"),
        (nameof(FrostMAffix), 3.9f, "- | b still | - | not b still"),
        (nameof(HitRateAffix), 0.05f, "hits +5"),
        (nameof(SputterAffix), 0.25f, "- | a life -4 | a life -4"),
        (nameof(HpIncByKillAffix), 3.9f, "- | - | life +3"),
        (nameof(MpIncByKillAffix), 3.9f, "- | - | mana +3"),
        (nameof(HpIncByHitAffix), 3.9f, "- | life +3 | life +3"),
        (nameof(SuckBloodByHitAffix), 0.25f, "- | life +100, b life -100 | life +49"),
        (nameof(GridRoundTwiceAffix), 3.9f, "- | - | - | covers -1"),
        (nameof(LevelMpAffix), 3.9f, "- | - | - | - | - | mana +4"),
        (nameof(RoundHpAffix), 3.9f, "- | life +4 | - | life +4"),
        (nameof(GridRoundHpAffix), 3.9f, "- | - | - | life +4"),
        (nameof(LevelHpAffix), 3.9f, "- | - | - | - | - | life +4"),
        (nameof(ArmorAffix), 3.9f, "most armor +3"),
        (nameof(DodgeRateIncAffix), 0.25f, "dodge +25 | life +4"),
        (nameof(BlockAffix), 0.25f, "blocks +25"),
        (nameof(DexAffix), 3.9f, "dexterity +3"),
        (nameof(StaminaAffix), 3.9f, "stamina +3, vial +9"),
        (nameof(HpAffix), 3.9f, "life +3, most life +3"),
        (nameof(MpAffix), 3.9f, "mana +3, most mana +3"),
        (nameof(CoinAffix), 0.25f, "gold rate +25"),
        (nameof(StrengthAffix), 3.9f, "blow +3, strength +3 | b life -3"),
        (nameof(IntelligenceAffix), 3.9f, "intelligence +3"),
        (nameof(ElementalFireAffix), 3.9f, "- | b life -4"),
        (nameof(AttackRateAffix), 0.25f, "blow +4 | b life -4"),
        (nameof(ElementalThunderAffix), 3.9f, "- | b life -4"),
        (nameof(ElementalFrostAffix), 3.9f, "- | b life -4"),
        (nameof(ArmorRateAffix), 0.25f, "armor rate +25"),
        (nameof(MgAffix), 0.25f, "less harm +25 | life +1"),
        (nameof(BleedMAffix), 3.9f, "- | - | - | b life -3"),
        (nameof(MpRestoreAffix), 3.9f, "- | mana +3 | - | mana +3"),
        (nameof(GridRoundHpDecAffix), 0.25f, "- | - | - | life -53"),
        (nameof(ResistFireAffix), 0.25f, "resistance +25"),
        (nameof(ExtraStrongAffix), 0, "life +630, most life +630, blow +28 | b life -28"),
        (nameof(PowerAttackAffix), 0.25f, "blow +4 | b life -4"),
        (nameof(AttackDmgAffix), 3.9f, "- | b life -4"),
        (nameof(ElementalPoisonAffix), 3.9f, "- | b life -4"),
        (nameof(HpDecByMaxAffix), 0.25f, "- | b life -100"),
        (nameof(MbIncByKillAffix), 3.9f, "- | - | souls +3"),
        (nameof(DodgeIncByHpDecAffix), 0.25f, "- | - | dodge +25"),
        (nameof(AttackDmgByMpAffix), 3.9f, "- | b life -10"),
        (nameof(HeroTrapCleanSkill), 0, "- | - | - | - | - | covers -1"),
        (nameof(HeroTrapMarkSkill), 0, "- | - | - | - | - | marks +1"),
        (nameof(HeroWitchDmgEnhanceSkill), 0, "eWitchDmgEnhance"),
        (nameof(HeroAtkUpBySkullSkill), 0, "- | - | blow +1"),
    ];

    /// <summary>
    /// The odd values show how an affix rounds: from 3.9 HpAffix gives 3 and LevelHpAffix 4, and
    /// from -3.9 MagicDebuffAffix takes 3. Shares of 0.25 show up as points, such as dodge +25, or
    /// as a quarter of something the hero has. A row ends with its last moment that differs from
    /// the plain scene.
    /// </summary>
    [Fact]
    public void Each_gift_gives_what_it_says() => Check(Gifts, 1);

    /// <summary>The same for those that need some luck, when c carries mana. With all luck on his side nobody would strike him.</summary>
    [Fact]
    public void Each_gift_of_luck_gives_what_it_says()
    {
        // With fate 0 anything that has a chance happens, which is enough for gifts that work at a
        // kill.
        Check(
        [
            (nameof(HeroManaRestoreSkill), 0, "- | - | mana +1"),
            (nameof(HeroBloodGiftSkill), 0, "- | - | lying vials +1"),
            (nameof(HeroRestoreArmorSkill), 0, "- | - | armor +5"),
        ], 0);
        // The lower bound is 0.1 here, so that blows still reach him and the gift, which answers a
        // blow, has something to answer.
        Check([(nameof(HeroLifeRestoreByBeAttackedSkill), 0, "- | life +8")], 0.1f);
    }

    /// <summary>
    /// The fate applies to the plain scene and to the gifts alike, as luck by itself changes what
    /// happens on the board.
    /// </summary>
    private void Check((string Affix, float Val, string Told)[] gifts, float fate)
    {
        // Played once and used for all rows. It has to reach all six moments, because the changes
        // of a gift are matched with it by their index.
        var plain = Try(null, 0, fate);
        Ledger.Compare(gifts.Select(static one => ((one.Affix, one.Val), one.Told)), one =>
        {
            // A new instance for each row, found by name, so that nothing an affix remembers
            // reaches another row. A wrong name throws here.
            var affix = (AffixSkillBase)Activator.CreateInstance(typeof(Hero).Assembly.GetType($"Gorvath.{one.Affix}")!)!;
            var told = Try(affix, one.Val, fate).Select((changes, moment) => Ledger.Say(Ledger.Beyond(changes, plain[moment]))).ToList();
            while (told.Count > 1 && told[^1] == "-") told.RemoveAt(told.Count - 1);
            // Empty moments at the end have been dropped by now, but one is kept, so an affix that
            // does nothing reads as "-". Empty ones in the middle stay, as in "- | - | souls +3",
            // since they hold the place of the moment.
            return string.Join(" | ", told);
        });
    }

    private List<Dictionary<string, int>> Try(AffixSkillBase? affix, float val, float fate)
    {
        var ledger = SetUp();
        var (a, b, c) = (Monsters[0], Monsters[1], Monsters[2]);
        (Me.baseAttr.strength, Me.baseAttr.dex, Me.baseAttr.intelligence) = (4, 4, 4);
        // Works the three attributes set above into the hero before the ledger starts, so that
        // they are not taken for a gift.
        Me.InitAttr(isReset: false, isInitEquip: false, isInitBase: false);
        // Makes room in the bottle, so that a gift that fills it, such as MagicBltAffix with
        // bottle +3, can show.
        MagicBltUI.DecreaseVal(20);
        // Comes after SetUp, which builds the board under its own rules. At fate 1 those rules
        // stay, and c keeps the tag it has.
        if (fate < 1) (Chance.Rules, c.isHasMagicTag) = (new Certain { Fate = fate }, true);
        // Drops the changes of the preparations. From here on a reading holds what has happened
        // since the one before.
        ledger.Tell();
        // Two rounds, so that a passing effect can be seen to end: the stun shows as "b still" at
        // the second moment and as "not b still" at the fourth.
        if (affix != null) Give(affix, Me, val, round: 2);
        if (Me.Hp > 1) World.Frame(); // then it counts
        List<Dictionary<string, int>> told = [ledger.Changes()];
        // A gift that leaves him 1 life or less has its row end here. EvilDebuffAffix, for
        // example, tells life -65 and nothing more.
        if (Me.Hp > 1) // some curses leave nothing more to see
        {
            // Three steps share one reading: his blow on b, the blow of a on him, and the end of
            // the round. A row can therefore hold gains from any of them, such as mana +3 for
            // being struck.
            Then(0.3f, () => Me.Attack(b, true));
            Then(0.3f, () => a.Attack(Me, true));
            Then(0.3f, PassRound);
            told.Add(ledger.Changes());
            (c.Hp, c.curArmor) = (1, 0);
            // Reads and drops the change that left c with 1 life and no armor, so that the next
            // reading starts with the blow that kills it.
            ledger.Tell();
            Then(2, () => Me.Attack(c, true));
            told.Add(ledger.Changes());
            var cover = GridWork.Get8GridList(Clearing)[0];
            // Has to be unblocked before the click, so that the click opens it. It is the first of
            // the covers around the clearing.
            cover.Show(GridState.eUnblock);
            Then(1.5f, cover.OnLeftClick);
            told.Add(ledger.Changes());
            // No skill is cast. Setting the state of the first slot and working off the events
            // stands for having used one.
            Me.SetReleaseState(0, SkillReleaseState.eRelease);
            Then(0.5f, GameData.EventWork);
            told.Add(ledger.Changes());
            // No new floor is entered either. The work waiting for one is run directly, and from a
            // copy, because a list that is changed during its own ForEach throws.
            Then(1, static () => GameData.levelAutoWorkList.ToList().ForEach(static one => one.AutoWork()));
            told.Add(ledger.Changes());
        }
        // After the last reading, so that taking the gift back is not told, and before the next
        // row, which may play with the same hero.
        affix?.RemoveTarget();
        if (Me.state == ActorState.eDied) GameData.ResetAllData(); // another hero for the next one
        return told;
    }

    private static void Then(float seconds, Action act)
    {
        // The time runs after the act, so that what follows from it with some delay still falls
        // into the same moment.
        act();
        World.Run(seconds);
    }
}
