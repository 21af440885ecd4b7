/*
 * Describes skills as text and compares it with tables: a ledger tells what has changed on the
 * board since it was last asked, and Watch joins these reports for the cast and four rounds of
 * fighting. Rows for castable skills go through Cast, which evens out cost and length, and the
 * other states go straight to Watch. Ledger.Compare takes the expected pairs and a function that
 * plays one key. Each play begins with SetUp, so rows do not touch one another, but within a play
 * each Tell uses up the changes it reports. The remaining tests check single rules, such as blows
 * that pass armor or cuts that do not add up.
 */
using Gorvath.Engine;

namespace Gorvath.Tests;

/// <summary>What each skill does, on the board of <see cref="BoardTest"/>.</summary>
public sealed class SkillTableTests : BoardTest
{
    /// <summary>
    /// What a round tells when nothing but the two blows happens: a costs the hero 4, and the hero
    /// costs b 10. Watch shortens only this exact text to a dot, so a round in which a is held
    /// still reads "b life -10" instead.
    /// </summary>
    private const string Exchange = "life -4, b life -10";

    /// <summary>
    /// The skill, whom luck takes of several, and what changes: at the cast | in each of the four rounds after it, in which the hero
    /// strikes b, and a strikes him. A round with nothing else is a dot; the last of these are left out.
    /// </summary>
    private static readonly (SkillType Type, int Nth, string Told)[] Skills =
    [
        (SkillType.eStun, 0, "mana -2, a still | b life -10 | b life -10, not a still"),
        (SkillType.eFireBall, 0, "mana -2, a life -5"),
        (SkillType.eFireBallEx, 0, "mana -2, a life -10"),
        (SkillType.eBattleRoar, 0, "mana -2 | life +34, most life +38, armor rate +15, b life -10 | . | life -42, most life -38, armor rate -15, b life -10"),
        (SkillType.eBleeding, 0, "mana -2 | life -4, a life -2, a armor -7, b life -10 | life -4, a life -2, b life -10 | life -4, a life -2, b life -10"),
        (SkillType.eSheep, 0, "mana -2, a life -200, a blow -2, a powers -1, a still | b life -10, not a still | " +
            "life -2, b life -10 | life -2, b life -10 | life -2, b life -10"),
        (SkillType.eMissile, 0, "mana -2, a life -9"),
        (SkillType.eMissile, 9, "mana -2, c life -9"),
        (SkillType.eMagicCall, 0, "mana -2, decoys +1 | b life -10 | decoys -1, b life -10"),
        (SkillType.eMagicCallEx, 0, "mana -2, souls -50, decoys +1 | b life -10 | decoys -1, b life -10"),
        (SkillType.eBleedingPlus, 0, "mana -2, a blow -3, b blow -3, c blow -3 | life -1, b life -10 | life -1, a blow +3, b life -10, b blow +3, c blow +3"),
        (SkillType.eCrush, 0, "mana -2, blow +10 | life -4, b life -20 | life -4, blow -10, b life -20"),
        (SkillType.eLifeGuard, 0, "mana -2 | life +32, armor rate +36, b life -10 | life +32, b life -10 | life +32, armor rate -36, b life -10"),
        (SkillType.eDmg2Hp, 0, "mana -2, eDmg2Hp | life +4, b life -10 | life +4, b life -10, not eDmg2Hp"),
        (SkillType.eUndead, 0, "mana -2, eUndead, a life -54, b life -54, c life -54 | life -4, b life -145 | life -4, b life -149, not eUndead"),
        (SkillType.eSuckAttack, 0, "mana -2, eHitCall | life +6, b life -10 | life +6, b life -10 | life -4, b life -10, not eHitCall"),
        (SkillType.eBloodSacrifice, 0, "life -5, mana -2, blow +5 | life -4, b life -15 | life -4, blow -5, b life -15"),
        (SkillType.eFogField, 0, "life -33, mana -2, d life -200"),
        (SkillType.eHeal, 0, "life +31, mana -2"),
        (SkillType.eDodgeInc, 0, "mana -2, dodge +50 | b life -10 | dodge -50, b life -10"),
        (SkillType.eBlock, 0, "mana -2, ePhysicalImmune | b life -10 | b life -10, not ePhysicalImmune"),
        (SkillType.eBounce, 0, "mana -2 | a armor -4, b life -10 | a life -1, a armor -3, b life -10"),
        (SkillType.eAtk, 0, "mana -2, blow +6 | life -4, blow +2, b life -16 | life -4, blow -8, b life -18"),
        (SkillType.eAtkEx, 0, "mana -2, blow +4 | life -4, b life -14 | life -4, blow -4, b life -14"),
        (SkillType.eArmor, 0, "mana -2, armor +12 | armor -4, b life -10 | armor -8, b life -10"),
        (SkillType.eArmorShield, 0, "mana -2, armor +50, souls -50 | " +
            "armor -4, b life -10 | armor -4, b life -10 | armor -4, b life -10 | armor -4, b life -10"),
        (SkillType.eCoinAtk, 0, "mana -2, gold -500, a life -67, b life -67, c life -67"),
        (SkillType.eAtkAndRestore, 0, "life +9, mana -2, a life -6, b life -6, c life -6"),
        (SkillType.eChangeState, 0, "mana -2, armor +10, less harm +50 | armor -2, b life -10 | armor -8, less harm -50, b life -10"),
        (SkillType.eChangeState, 1, "mana -2, blow +3, critical +100 | life -4, b life -18 | life -4, blow -3, critical -100, b life -18"),
        (SkillType.eChangeState, 9, "mana -2, dodge +20, a has mana, c has mana | b life -10 | dodge -20, b life -10"),
        (SkillType.eSunderAtkAndHp, 0, "mana -2, a life -150, a blow -2, a still | b life -10, not a still | " +
            "life -2, b life -10 | life -2, b life -10 | life -2, b life -10"),
        (SkillType.eMultipleTarget, 0, "mana -2, a life -10"),
        (SkillType.eMultipleTarget, 9, "mana -2, a life -10, b life -10, c life -10"),
        (SkillType.eFrostEx, 0, "mana -2, a still, a has mana | b life -10 | b life -10, not a still"),
        (SkillType.eStealAtk, 0, "mana -2, blow +4 | life -4, b life -14 | life -4, blow -4, b life -14"),
        (SkillType.eHurtAll, 0, "life -5, mana -2, a life -5, b life -5, c life -5"),
        (SkillType.eRevenge, 0, "mana -2, eRevenge | life -4, a life -8, b life -10 | life -4, a life -8, b life -10, not eRevenge"),
        (SkillType.eArmorCleaner, 0, "mana -2, a armor -7"),
        (SkillType.eArmorCleaner, 9, "mana -2, c armor -5"),
        (SkillType.eMarker, 0, "mana -2, marks +1"),
    ];

    /// <summary>Where he is warned that a cast would change nothing, in the words of <see cref="BoardTest.Places"/>.</summary>
    private static readonly Dictionary<SkillType, string> Vain = new()
    {
        [SkillType.eStun] = "again",
        [SkillType.eFireBall] = "immune kept",
        [SkillType.eFireBallEx] = "immune kept",
        [SkillType.eBleeding] = "immune kept",
        [SkillType.eMissile] = "immune kept",
        [SkillType.eLifeGuard] = "open boss",
        [SkillType.eFogField] = "open boss",
        [SkillType.eHeal] = "whole robbed",
        [SkillType.eArmor] = "open boss",
        [SkillType.eCoinAtk] = "kept",
        [SkillType.eAtkAndRestore] = "lonely stone",
        [SkillType.eMultipleTarget] = "immune kept",
        [SkillType.eFrostEx] = "again",
        [SkillType.eArmorCleaner] = "frail kept",
        [SkillType.eHurtAll] = "lonely kept stone",
    };

    /// <summary>The same for those that no button casts: they have 2 rounds and a value of a half. Who bears them, and what changes.</summary>
    private static readonly (Type Skill, char Bearer, string Told)[] States =
    [
        (typeof(HeroUndeadSkill), ' ', "eUndead, a life -44, b life -44, c life -44 | life -4, b life -145 | life -4, b life -149, not eUndead"),
        (typeof(BurningSkill), 'a', "- | . | life -4, a life -5, b life -10 | life -4, a life -5, b life -10"),
        (typeof(BlockSkill), ' ', "eBlockCall"),
        (typeof(BlockAllSkill), ' ', "eBlockAll | b life -10 | b life -10, not eBlockAll"),
        (typeof(ResistSunderSkill), 'b', "- | life -4, b life -10, b resistance -50 | . | life -4, b life -10, b resistance +50"),
        (typeof(HurtEnhanceSkill), 'b', "- | life -4, b life -10, b less harm -50 | life -4, b life -15 | life -4, b life -15, b less harm +50"),
        (typeof(KillPalaceSkill), ' ', "blow +2 | life -4, b life -12 | life -4, b life -12 | life -4, b life -12 | life -4, b life -12"),
    ];

    /// <summary>
    /// The Bearer letter picks the target: a blank is the hero, and 'b' - 'a' = 1 gives
    /// Monsters[1]. The instance is made from its type alone, so each of these classes needs a
    /// public constructor without parameters.
    /// </summary>
    [Fact]
    public void Each_state_does_what_it_says() => Ledger.Compare(States.Select(static one => ((one.Skill, one.Bearer), one.Told)), one =>
    {
        var ledger = SetUp();
        var skill = (SkillBase)Activator.CreateInstance(one.Skill)!;
        // Fills in only where the constructor left attr null. A skill that brings attributes of
        // its own keeps them, and its row then tells of those.
        skill.attr ??= new SkillBaseAttribute { round = 2, val = 0.5f };
        return Watch(ledger, skill, one.Bearer == ' ' ? Me : Monsters[one.Bearer - 'a']);
    });

    /// <summary>Fire, frost, poison and thunder pass the armor, blow after blow, and then steel is steel again.</summary>
    [Theory]
    [InlineData(typeof(FireEnchantingSkill), MagicType.eFire), InlineData(typeof(FrostEnchantingSkill), MagicType.eFrost)]
    [InlineData(typeof(PoisonEnchantingSkill), MagicType.ePoison), InlineData(typeof(ThunderEnchantingSkill), MagicType.eThunder)]
    public void Enchanted_blows_pass_the_armor(Type type, MagicType element)
    {
        SetUp();
        var (skill, target) = ((SkillBase)Activator.CreateInstance(type)!, Monsters[1]);
        skill.SetSkillAttr(new SkillBaseAttribute { round = 2 });
        skill.SetOwner(Me);
        skill.SetTarget(Me);
        // Armor high enough to outlast the test, so that any blow which does not pass it shows as
        // a loss.
        target.curArmor = 100;
        List<(MagicType, int)> blows = [];
        for (int round = 0; round < 4; round++)
        {
            PassRound();
            // Read before the blow, so that each pair holds the element with which that very blow
            // was struck.
            var magic = Me.magicType;
            Me.Attack(target, true);
            World.Run(0.3f);
            blows.Add((magic, target.curArmor));
        }
        // The enchantment covers two readings, and armor stays at 100. The two plain blows after
        // it take 10 each, which leaves 90 and then 80.
        Assert.Equal([(element, 100), (element, 100), (MagicType.eUnknow, 90), (MagicType.eUnknow, 80)], blows);
    }

    /// <summary>
    /// The rate is read from the hero who strikes, in his debuffAttr, and not from anyone he hits.
    /// With 2 rounds it is there after the first and second PassRound and back at 0 after the
    /// third.
    /// </summary>
    [Fact]
    public void Broken_armor_is_a_matter_of_the_striker()
    {
        SetUp();
        var skill = SkillBase.MakeStatus<ArmorSunderSkill>(Me, 2, 0.5f);
        skill.SetTarget(Me);
        Assert.Equal([0.5f, 0.5f, 0, 0], Enumerable.Range(0, 4).Select(_ =>
        {
            PassRound();
            return Me.debuffAttr.extAttr.armorRate;
        }));
    }

    [Fact]
    public void Each_skill_does_what_it_says()
    {
        // Order counts in this comparison: rows must stand in the order of the enum, and a type
        // may have several rows, as Distinct keeps its first place. A new enum value fails here
        // until it has a row.
        Assert.Equal(Enum.GetValues<SkillType>().Except([SkillType.eUnknow, SkillType.eMax]), Skills.Select(static one => one.Type).Distinct());
        // Type and Nth together form the key, so eMissile with 0 and with 9 are two plays: luck
        // takes a in the one and c in the other.
        Ledger.Compare(Skills.Select(static one => ((one.Type, one.Nth), one.Told)), one => Cast(one.Type, one.Nth));
    }

    /// <summary>
    /// A type that is missing from Vain is compared with an empty text, which means that no place
    /// may warn. Variants by luck are folded into one by DistinctBy, since the warning is asked for
    /// once per type.
    /// </summary>
    [Fact]
    public void Each_skill_warns_where_it_would_change_nothing() =>
        Ledger.Compare(Skills.DistinctBy(static one => one.Type).Select(static one => (one.Type, Vain.GetValueOrDefault(one.Type, ""))), type => TellVain(() =>
        {
            // The slot is emptied and filled again whenever the function is called, so the skill
            // that is asked has no traces of an earlier place. Learning at place 0 is what lets
            // the next line find it at index 0.
            SkillUI.LoseAllSkill();
            SkillUI.LearnSkill(HeroSkillTemplete.GetSkillByType(type), isForce: true, place: 0);
            return SkillUI.GetSkillAtIndex(0)!.Owner;
        }, isSeen: type is not (SkillType.eBounce or SkillType.eBleedingPlus or SkillType.eArmorCleaner or SkillType.eMarker),
            type == SkillType.eFogField ? 2 : 1));

    /// <summary>Who is cut again bleeds longer, not more.</summary>
    [Fact]
    public void Two_cuts_drip_like_one()
    {
        // Three rounds of bleeding cost 13 after one cast, and must cost the same 13 after two. If
        // the cuts added up, the second number would be higher.
        Assert.Equal((13, 13), (Drip(1), Drip(2)));

        int Drip(int casts)
        {
            SetUp();
            var victim = Monsters[0];
            var skill = HeroSkillFactory.GenerateByType(SkillType.eBleeding)!;
            skill.SetSkillAttr(HeroSkillTemplete.GetSkillByType(SkillType.eBleeding)!);
            skill.SetOwner(Me);
            skill.isRoot = true;
            // The same instance is set on the same victim again, without an UnInit between, which
            // is how a renewed cut reaches it.
            for (; casts > 0; casts--) skill.SetTarget(victim);
            World.Run(1);
            // Armor goes to 0 and life is read only after the cast has settled, so the difference
            // holds the dripping alone. No blow is ordered in the rounds that follow.
            victim.curArmor = 0;
            int life = victim.Hp;
            for (int round = 0; round < 3; round++) PassRound();
            World.Run(0.3f);
            return life - victim.Hp;
        }
    }

    /// <summary>One of them weakens whoever stands there, stone too, which strikes nobody.</summary>
    [Fact]
    public void Stone_feels_no_skill() => Ledger.Compare(
        Skills.Select(static one => one.Type).Distinct().Select(static type => (type, type == SkillType.eBleedingPlus ? "a blow -3" : "")), type =>
    {
        var ledger = SetUp();
        // The stone comes before the skill, because a has to be petrified already when the effect
        // spreads or picks its targets.
        Monsters[0].AddDebuffState(ActorDebuffState.ePetrochemical, true);
        World.Frame();
        // The result is thrown away on purpose. It uses up the changes that turning to stone
        // makes, which would otherwise be counted as the work of the skill.
        ledger.Tell();
        var skill = HeroSkillFactory.GenerateByType(type)!;
        skill.SetSkillAttr(HeroSkillTemplete.GetSkillByType(type)!);
        skill.SetOwner(Me);
        skill.isRoot = true;
        // Aimed at b or at the hero, so a can be touched only as a bystander.
        skill.SetTarget(skill.isTargetSelf ? Me : Monsters[1]);
        World.Run(2.5f);
        // Keeps the changes that begin with "a ": from "a blow -3, b blow -3, c blow -3" remains
        // "a blow -3". With none left the text is empty, which is what the table expects of the
        // other skills.
        return string.Join(", ", ledger.Tell().Split(", ").Where(static change => change.StartsWith("a ", StringComparison.Ordinal)));
    });

    /// <summary>It costs 2 mana. A long one is cut short, so that its end is seen.</summary>
    private string Cast(SkillType type, int nth)
    {
        var ledger = SetUp(nth);
        // The row is changed before the skill receives it. Math.Min only shortens: a round of 5
        // becomes 2, while a round of 1 stays 1.
        var row = HeroSkillTemplete.GetSkillByType(type)!;
        (row.mpCost, row.round) = (2, Math.Min(row.round, 2));
        var skill = HeroSkillFactory.GenerateByType(type)!;
        skill.SetSkillAttr(row);
        return Watch(ledger, skill, skill.isTargetSelf ? Me : Monsters[0]);
    }

    /// <summary>
    /// Target comes last, after owner and root flag, as in the real order of a cast. The first
    /// entry is the cast itself, and the others are one round each, read after PassRound so that an
    /// effect's end falls into the round that brings it.
    /// </summary>
    private string Watch(Ledger ledger, SkillBase skill, Actor target)
    {
        skill.SetOwner(Me);
        skill.isRoot = true;
        // Returned as text rather than thrown, so that a refused cast shows up as a difference in
        // its own row.
        if (!skill.CheckIsTrigger(target)) return "refused";
        skill.SetTarget(target);
        World.Run(2.5f); // missiles land
        List<string> told = [ledger.Tell()];
        for (int round = 1; round <= 4; round++)
        {
            Me.Attack(Monsters[1], true);
            // Asked at the start of the round. A stun that ends within it still costs a his blow,
            // which is why eStun's second round reads "b life -10, not a still" without the hero's
            // loss.
            if (!Monsters[0].IsStill()) Monsters[0].Attack(Me, true);
            PassRound();
            World.Run(0.3f);
            told.Add(ledger.Tell() is var change && change == Exchange ? "." : change);
        }
        while (told[^1] == ".") told.RemoveAt(told.Count - 1);
        // Only dots at the end have been dropped, and those in the middle stay to keep the rounds
        // countable. The entry of the cast is never turned into a dot, so the trimming stops there
        // at the latest.
        return string.Join(" | ", told);
    }
}
