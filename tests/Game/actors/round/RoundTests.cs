/*
 * Has the hero do one thing per case and checks that the round it starts works exactly once, lets
 * the right number of blows through and comes to rest without being forced. The table Actions
 * names each case with its expected numbers, and He carries it out on three fresh monsters. A
 * Counter tied to the hero counts the rounds of work, and the life he has lost gives the number of
 * blows. The deaths are placed before, between and after the shots, where a round could wait for
 * somebody who is gone.
 */
using Gorvath.Engine;

namespace Gorvath.Tests;

/// <summary>What a round waits for, and that its work is done once, whoever dies meanwhile.</summary>
public sealed class RoundTests : AffixTest
{
    /// <summary>
    /// Enough to outlive the blows of each case, so that the loss can be counted in whole blows.
    /// </summary>
    private const int Life = 60;

    /// <summary>Stuns, poison and shields count a round when this does.</summary>
    private readonly Counter rounds = new();

    /// <summary>
    /// The order matters: the new base value is taken over by ForceInit, then the life is filled up
    /// to it, and the armour is cleared after both.
    /// </summary>
    public RoundTests()
    {
        Chance.Rules = new Certain();
        Me.baseAttr.hp = Life;
        Me.ForceInit();
        Me.ForceRestoreAllHp();
        Me.curArmor = 0; // each blow is to be felt
        Me.AddDebuffState(ActorDebuffState.eIgnoreMiss, false);
        rounds.Activate(new AffixBaseAttribute(), Me);
    }

    /// <summary>
    /// The text is also the label in the switch of He. A text without a label of its own opens a
    /// cover, as the first row does, so the two must be changed together.
    /// </summary>
    public static TheoryData<string, int, int> Actions => new()
    {
        // action; rounds of work; blows that reach the hero
        { "opens a cover", 1, 0 },
        { "opens a cover before two archers", 1, 2 },
        { "strikes somebody", 1, 1 },
        { "strikes, being undead, somebody whom no magic hurts", 1, 1 },
        { "strikes somebody dead", 1, 0 },
        { "strikes an archer dead before another", 1, 0 },
        { "strikes somebody who bleeds to death in the end", 1, 1 },
        { "strikes somebody who dies of striking back", 1, 1 },
        { "strikes an archer who heals", 1, 0 },
        { "strikes one who rises, before an archer", 1, 1 },
        { "loses an archer between the shots of three", 1, 2 },
        { "kills an archer between his two shots, before another", 1, 1 },
        { "lets an archer turn to stone before his shot", 1, 1 },
        { "kills three archers by a skill", 0, 0 },
    };

    [Theory, MemberData(nameof(Actions))]
    public void He(string does, int work, int blows)
    {
        var (first, second, third) = (Stand(), Stand(), Stand());
        // Noted before the action, as everything is judged by the difference from these.
        int forced = Round.Forced, life = Me.Hp, number = Round.Number;
        switch (does)
        {
            // Opening a cover brings no blow by itself, so both blows of this case are shots.
            case "opens a cover before two archers":
                TakeBow(first, second);
                goto default;
            case "strikes somebody dead":
                first.Hp = 1;
                Hand.Click(first.Owner);
                break;
            // The second archer doesn't shoot after a blow at somebody else, so none arrives.
            case "strikes an archer dead before another":
                TakeBow(first, second);
                first.Hp = 1;
                Hand.Click(first.Owner);
                break;
            case "strikes somebody who bleeds to death in the end":
                SkillBase.MakeStatus<BleedingSkill>(Me, 3, 90).SetTarget(first);
                PassRound(); // the first round only wounds
                // The round that was passed to start the bleeding has been counted too. Only the
                // one begun by the click is to count.
                rounds.Count = 0;
                Hand.Click(first.Owner);
                break;
            case "strikes somebody who dies of striking back":
                Me.AddBuffState(ActorBuffState.eRevenge);
                // One point more than his blow takes: it survives with 1, strikes back, and dies
                // of the revenge. With 20 damage it would have 21.
                first.Hp = Me.GetFinalDmg(EquipSlot.eMainHand) + 1;
                Hand.Click(first.Owner);
                break;
            case "strikes, being undead, somebody whom no magic hurts":
                Me.AddBuffState(ActorBuffState.eUndead);
                first.AddBuffState(ActorBuffState.eMagicalImmune);
                Hand.Click(first.Owner);
                break;
            case "strikes somebody":
                Hand.Click(first.Owner);
                break;
            case "strikes an archer who heals":
                TakeBow(first);
                new CurerAffix().Activate(Power(MonsterAffixType.eEliteCurer), first);
                // The affix is put into the list as well as activated, since Activate is only
                // given the values and the monster.
                first.affixList.Add(Power(MonsterAffixType.eEliteCurer));
                Hand.Click(first.Owner);
                break;
            case "strikes one who rises, before an archer":
                TakeBow(second);
                new RebirthAffix().Activate(Power(MonsterAffixType.eRebirth, 0.5f), first);
                first.Hp = 1;
                Hand.Click(first.Owner);
                break;
            case "loses an archer between the shots of three":
                TakeBow(first, second, third);
                OpenCover();
                World.Run(0.1f);
                first.LoseAllHp();
                break;
            case "kills an archer between his two shots, before another":
                TakeBow(first, second);
                // This gives him two shots. He dies 0.05 seconds after the click, when one is on
                // its way, and the second must neither come nor be waited for.
                first.affixList.Add(Power(MonsterAffixType.eSpecialAttack));
                Hand.Click(first.Owner);
                World.Run(0.05f);
                first.LoseAllHp();
                break;
            case "lets an archer turn to stone before his shot":
                TakeBow(first, second);
                OpenCover();
                second.AddDebuffState(ActorDebuffState.ePetrochemical, false);
                break;
            // They die without any action of the hero, so no round may begin. The single frame
            // gives a wrong one the chance to show.
            case "kills three archers by a skill":
                TakeBow(first, second, third);
                foreach (var one in (Monster[])[first, second, third]) one.LoseAllHp();
                World.Frame();
                break;
            default:
                OpenCover();
                break;
        }
        // With no work expected, the count is reached at once and only IsOver is waited for.
        Assert.True(World.RunUntil(() => rounds.Count >= work && Round.IsOver, 2), "the round goes on");
        int left = Me.Hp; // nothing reaches him any more
        Assert.Equal(work > 0, Round.Number > number); // or what was to end an older one ends this one
        Assert.True(World.RunUntil(static () => Round.IsAtRest, 2), "the player waits");
        // One second more, in which a late shot or a second round of work would still show.
        World.Run(1);
        int blow = first.GetDamgeVal();
        // The loss is divided by one blow and rounded up, so a weaker blow still counts as one.
        // With 7 a blow, a loss of 13 or 14 gives 2 and no loss gives 0. This takes the damage of
        // the first monster for all three.
        Assert.Equal((work, blows, left, forced), (rounds.Count, (life - Me.Hp + blow - 1) / blow, Me.Hp, Round.Forced));
    }

    private static Monster Stand()
    {
        var monster = Add();
        monster.AddDebuffState(ActorDebuffState.eIgnoreMiss, false);
        return monster;
    }

    /// <summary>From now on they shoot, and he reaches them.</summary>
    private static void TakeBow(params Monster[] archers)
    {
        foreach (var archer in archers)
        {
            archer.rangeMode = AttackRange.eRemote;
            Round.Shooters.Add(archer);
        }
        // The hero is placed at the first archer, so at least one must be given.
        GameData.entryVector = archers[0].matrixPos;
    }

    /// <summary>
    /// Takes the last cover that is still closed and hides nothing known, and unblocks it, as it
    /// may lie where he couldn't open it yet. Last throws if there is none.
    /// </summary>
    private static void OpenCover()
    {
        var cover = GameData.maskList.Last(static one => one.Owner.IsActive && one.bindType == MaskGridBindType.eUnknow);
        cover.gridState = GridState.eUnblock;
        Hand.Click(cover.Owner);
    }

    /// <summary>
    /// Joins the work of the round like any other affix of the hero and does nothing but count, so
    /// a round worked twice shows as 2.
    /// </summary>
    private sealed class Counter : RoundAffixBase
    {
        public int Count;

        public override bool AutoWork()
        {
            Count++;
            return true;
        }
    }
}
