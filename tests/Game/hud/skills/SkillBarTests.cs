/*
 * Casts skills from the bar by pointer, key and pad and checks who is hit, what is paid and which
 * reason a refusal gives. Know teaches a real skill as the only one, while Learn puts a harmless
 * Trick straight into a slot to watch targeting and cost alone. BeAlone clears the view where
 * monsters would change the result. Hero, slots, running skills and visible monsters are static
 * state, so setup has to be done before the cast, and the time run between clicks decides whether
 * a second one counts.
 */
using Gorvath.Engine;

namespace Gorvath.Tests;

using Key = global::Gorvath.Engine.Key;

public sealed class SkillBarTests : HudTest
{
    /// <summary>
    /// The Trick costs 3 mana and runs for 2 rounds. It must not start while the round is
    /// unfinished, nor a second time while it runs; both refusals leave target and mana as they
    /// were.
    /// </summary>
    [Fact]
    public void A_key_casts_once_the_turn_is_over_and_the_mana_suffices()
    {
        var skill = Learn(0, isTargetSelf: true);
        int mana = Me.Mp;
        MonsterBase.isRoundCompleted = false;
        Press(Key.Q);
        Assert.Null(skill.target);
        MonsterBase.isRoundCompleted = true;
        Press(Key.Q);
        Assert.Equal((Me, mana - 3, 2), (skill.target, Me.Mp, skill.currentRound));
        Press(Key.Q); // it still runs
        Assert.Equal(mana - 3, Me.Mp);
        // The button learns of the empty mana in the next frame, so it is asked only after one.
        Me.LoseMagic(Me.Mp);
        World.Frame();
        Assert.False(SkillUI.GetSkillAtIndex(0)!.imageButton.IsUsable);
    }

    /// <summary>
    /// The first click on the slot selects, the next one lets go. Escape lets go as well and must
    /// not open the exit dialog with the same press.
    /// </summary>
    [Fact]
    public void A_skill_for_a_monster_takes_the_click_on_it()
    {
        var monster = Meet();
        var skill = Learn(0, isTargetSelf: false);
        var slot = SkillUI.GetSkillAtIndex(0)!.Owner;
        int life = monster.Hp;
        Click(slot);
        Assert.Equal(SkillUI.GetSkillAtIndex(0), SkillUI.GetCurrentSkill());
        Click(slot);
        Assert.Null(SkillUI.GetCurrentSkill());
        Click(slot);
        Press(Key.Escape);
        Assert.Equal((null, false), (SkillUI.GetCurrentSkill(), CommonTooltip.IsExitOpen));
        Click(slot);
        World.Run(0.3f); // a double click on a cell is one
        Click(monster.Owner);
        // The monster keeps its life because a Trick has no effect of its own; being the target is
        // the proof.
        Assert.Equal((monster, life), (skill.target, monster.Hp));
        Assert.False(GameData.IsDirectionLayerActiving());
    }

    /// <summary>The bumper is held: what lies below the cursor is neither opened nor struck.</summary>
    [Theory]
    [InlineData(0, JoyStickControl.Y)]
    [InlineData(1, JoyStickControl.X)]
    [InlineData(2, JoyStickControl.A)]
    public void The_pad_casts_with_the_bumper(int place, string button)
    {
        // Places 1 and 2 are shut at first, and a skill put there could not be cast.
        Me.level = 10;
        SkillUI.UnLockSlotByHeroLevel();
        var skill = Learn(place, isTargetSelf: true);
        Hand.Push(JoyStickControl.LeftStickX, 1);
        World.Frame();
        // The cursor is set on a covered cell beside the entry. The same buttons act on cells when
        // the bumper is not held, so the cover must still be there after the cast.
        var cover = GridWork.Get4GridList(GameData.entryVector).First(static one => one.gridState == GridState.eUnblock);
        GorvathScene.GetInstance()!.gridSelectedSprite.Owner.Position = cover.Owner.Position;
        Hand.PressPad(button, held: JoyStickControl.RightBumper);
        Assert.Equal((Me, true), (skill.target, cover.Owner.IsActive));
    }

    /// <summary>
    /// Place 2 is shut at the start, and its toast is made from the level stored for that index.
    /// </summary>
    [Fact]
    public void A_closed_place_tells_the_level_that_opens_it()
    {
        Click(SkillUI.GetSkillAtIndex(2)!.Owner);
        Assert.Equal(string.Format(Localization.Get("at_reach_level_to_unlock_skill_bar"), Me.skillbarUnLockLevel[2]), Toast);
        Me.level = 10;
        SkillUI.UnLockSlotByHeroLevel();
        Assert.True(SkillUI.GetSkillAtIndex(2)!.UnLock);
    }

    [Fact]
    public void Silence_covers_the_skills_that_could_be_cast()
    {
        Learn(0, isTargetSelf: true);
        SkillUIBase.SetSkillEnable(false);
        // Only place 0 holds a skill, so only that one is covered; empty and shut places stay as
        // they are.
        Assert.Equal([true, false, false], Covers());
        Press(Key.Q);
        // Full mana shows that the key was ignored.
        Assert.Equal(Me.MaxMp, Me.Mp);
        SkillUIBase.SetSkillEnable(true);
        Assert.Equal([false, false, false], Covers());

        static IEnumerable<bool> Covers() => SkillPanel.mInstance!.skillList.Select(static slot => slot.disableSprite.Owner.IsActive);
    }

    [Fact]
    public void Who_keeps_the_skills_shut_is_named()
    {
        // Other monsters are removed first, so that the one with the affix is alone to blame.
        BeAlone();
        var monster = Meet();
        var row = GameData.GetAffixByType(MonsterAffixType.eSkillLock)!;
        new SkillLockAffix().Activate(row, monster);
        // Learned after the affix began, so the lock must also reach skills that come later.
        var slot = Know(SkillType.eAtk);
        Click(slot.Owner);
        Assert.Equal((Me.MaxMp, $"{monster.actorName}\n{row.affixDetail}"), (Me.Mp, Toast));
        // With its owner dead the lock must be lifted, and the same click now costs mana.
        monster.LoseAllHp();
        World.Run(1);
        Click(slot.Owner);
        Assert.True(Me.Mp < Me.MaxMp);
    }

    /// <summary>
    /// Two panels follow each other: the skill's card, then the question. Each cast of currentPanel
    /// fails if the other one is on top.
    /// </summary>
    [Fact]
    public void A_forgotten_skill_leaves_its_place()
    {
        Learn(0, isTargetSelf: true);
        Click(SkillUI.GetSkillAtIndex(0)!.Owner, Input.RightButton);
        Click(((CommonTooltipSkill)CommonTooltipPanelBase.currentPanel!).forgetBtn.Owner);
        Click(((CommonTooltipHint)CommonTooltipPanelBase.currentPanel!).confirmBtn.Owner);
        Assert.Null(SkillUI.GetSkillAtIndex(0)!.skill);
        // The freed place is offered first to the next skill.
        Assert.Equal(0, SkillUI.GetUsableSlot()!.skillIndex);
    }

    /// <summary>Nobody is in sight, and he would strike only himself.</summary>
    [Theory, InlineData("pointer"), InlineData("key"), InlineData("pad")]
    public void What_would_change_nothing_is_cast_only_by_a_second_click(string hand)
    {
        BeAlone();
        Know(SkillType.eHurtAll);
        var (life, mana) = (Me.Hp, Me.Mp);
        Cast();
        Assert.Equal((life, mana, Localization.Get("at_no_use_now")), (Me.Hp, Me.Mp, Toast));
        // The hint needs time to be read before a second cast counts as consent; one second is
        // enough.
        World.Run(1);
        Cast();
        Assert.True(Me.Hp < life && Me.Mp < mana);

        // Sends the same cast along three ways of input, since each of them must pass the same
        // check.
        void Cast()
        {
            if (hand == "pointer") Click(SkillUI.GetSkillAtIndex(0)!.Owner);
            else if (hand == "key") Press(Key.Q);
            else Hand.PressPad(JoyStickControl.Y, held: JoyStickControl.RightBumper);
        }
    }

    /// <summary>Her mana heals the witch, whatever it is spent for. It does not make up for a blow at herself.</summary>
    [Theory]
    [InlineData(SkillType.eStun, 9, false)]
    [InlineData(SkillType.eStun, 0, true)]
    [InlineData(SkillType.eHurtAll, 9, true)]
    public void Who_is_healed_by_a_cast_needs_no_second_click(SkillType type, int lost, bool isWarned)
    {
        BeAlone();
        var monster = Meet();
        // The monster is stunned for 99 rounds already, so another stun would change nothing about
        // it. What is left to decide is whether the spent mana heals her.
        HeroStunSkill.Cast(Me, monster, 99);
        Know(type);
        if (type == SkillType.eHurtAll) monster.AddDebuffState(ActorDebuffState.ePetrochemical, false); // nobody else is there
        Me.AddBuffState(ActorBuffState.eWitchDmgEnhance);
        // With 9 points missing the stun's mana does some good and no hint comes; with 0 it does
        // none. The skill that also strikes her is warned about even at 9.
        Me.Hp = Me.MaxHp - lost;
        Click(SkillUI.GetSkillAtIndex(0)!.Owner);
        World.Run(0.3f); // a double click on a cell is one
        if (GameData.IsDirectionLayerActiving()) Click(monster.Owner);
        // A warned cast must cost nothing, so the hint and the full mana have to agree.
        Assert.Equal((isWarned, isWarned), (Toast == Localization.Get("at_no_use_now"), Me.Mp == Me.MaxMp));
    }

    /// <summary>Half of the life is enough.</summary>
    [Fact]
    public void Who_clicks_twice_casts_once()
    {
        var slot = Know(SkillType.eFogField);
        // Raises the mana far enough that the last click is not refused for want of it.
        Me.AttrMaxEnhance(new BaseAttribute { magic = 30 }, true);
        Me.RestoreAllMagic();
        List<int> casts = [];
        // The clicks come 0, 0.2, 0.45 and 0.55 seconds after the first. Only the last is late
        // enough, and it counts though it follows an ignored click by 0.1: ignored clicks don't
        // start the wait anew.
        foreach (float pause in (float[])[0, 0.2f, 0.25f, 0.1f])
        {
            World.Run(pause);
            int mana = Me.Mp;
            slot.OnLeftClick();
            // The mana spent, divided by the full cost, is 1 for a cast and 0 for a dropped click.
            casts.Add((mana - Me.Mp) / slot.skill!.attr.FullCost);
        }
        Assert.Equal([1, 0, 0, 1], casts);
    }

    /// <summary>A skill that strikes whoever is in sight, or takes souls or coins.</summary>
    [Theory]
    [InlineData(SkillType.eMissile, "ppc_no_available_monster")]
    [InlineData(SkillType.eArmorShield, "at_not_enough_soul")]
    [InlineData(SkillType.eCoinAtk, "at_no_enough_money")]
    public void A_refused_cast_tells_why(SkillType type, string reason)
    {
        BeAlone();
        // The coin skill gets a monster in sight, so that the lack of coins is the only reason
        // left; 499 are too few.
        if (type == SkillType.eCoinAtk) Meet();
        GameData.userProperty!.goldCoins = 499;
        MagicBltUI.ResetMagicVal();
        Know(type);
        // Full mana rules out the most common refusal and makes any payment visible.
        Me.RestoreAllMagic();
        Click(SkillUI.GetSkillAtIndex(0)!.Owner);
        Assert.Equal((Me.MaxMp, Localization.Get(reason)), (Me.Mp, Toast));
    }

    /// <summary>It has no place that could be emptied.</summary>
    [Fact]
    public void The_skill_that_works_by_itself_is_never_forgotten()
    {
        Learn(0, isTargetSelf: true);
        // This skill has a button of its own outside the three places, so it is searched for in
        // the whole scene.
        Click(World.Roots.SelectMany(static root => root.All<PassiveSkillUI>()).Single().Owner, Input.RightButton);
        var tip = (CommonTooltipSkill)CommonTooltipPanelBase.currentPanel!;
        Assert.Equal((false, true, Me.passiveSkill!.name), (tip.forgetBtn.IsOn, tip.closeBtnInTutorial.IsOn, tip.skillNameLabel.Text));
    }

    /// <summary>Its place counts the rounds of the next one, and nothing of it follows him through a gate.</summary>
    [Fact]
    public void What_he_has_forgotten_runs_on_unseen()
    {
        GridWork.GetUsableGridList()[0].OnlyOpenGrid(); // a place for his decoy
        var slot = Know(SkillType.eMagicCall);
        slot.OnLeftClick();
        World.Frame();
        // The slot is emptied and filled again while the first skill runs. After the next round
        // the decoy must still be there, and the new skill's label must not show the old count.
        SkillUI.ResetSlot(slot.skillIndex);
        SkillUI.LearnSkill(HeroSkillTemplete.GetSkillByType(SkillType.eAtk), isForce: true, slot.skillIndex);
        GameData.AutoWork();
        Assert.Equal((1, false), (GameData.puppetList.Count, slot.countLabel.Owner.IsActive));
        // Going through a side scene and back must end the leftover skill and take the decoy with
        // it.
        SideView.Enter(SceneType.eSubCommon, SubScene.Template);
        SideView.Leave();
        Assert.Empty(GameData.puppetList);
    }

    /// <summary>Else the end of the first would take away what the second gives.</summary>
    [Fact]
    public void Who_learns_again_what_still_runs_has_it_once()
    {
        SkillUI.LoseAllSkill();
        // Learns, casts and forgets the same skill while its first run goes on. The second cast
        // must replace the first: one entry in autoworkList, with the full number of rounds ahead.
        for (int i = 0; i < 2; i++)
        {
            SkillUI.ResetSlot(0);
            SkillUI.LearnSkill(HeroSkillTemplete.GetSkillByType(SkillType.eBlock), isForce: true);
            Me.RestoreAllMagic();
            SkillUI.GetSkillAtIndex(0)!.OnLeftClick();
            World.Run(0.5f);
        }
        var slot = SkillUI.GetSkillAtIndex(0)!;
        Assert.Single(Me.autoworkList.OfType<BlockPhysicSkill>());
        Assert.Equal($"{slot.skill!.attr.round}", slot.countLabel.Text);
    }

    /// <summary>The first place may be empty, as in a run that goes on after its skill was forgotten.</summary>
    [Fact]
    public void A_blessing_notices_a_cast_from_every_place()
    {
        Me.level = 10;
        SkillUI.UnLockSlotByHeroLevel();
        // Drops the recorded states, so that the cast from place 2 meets a list without entries
        // for the places before it.
        Me.skillReleaseStateList.Clear();
        var slot = Know(SkillType.eAtk, place: 2);
        // Least and most are both 1 and the rate is certain, so each cast gives back exactly 1
        // mana: maximum less cost plus 1.
        new MpRestoreBySkillUsedAffix().Activate(new AffixBaseAttribute { minVal = 1, maxVal = 1, triggerRate = 1 }, Me);
        Me.RestoreAllMagic();
        slot.OnLeftClick();
        Assert.Equal(Me.MaxMp - slot.skill!.attr.FullCost + 1, Me.Mp);
    }

    /// <summary>People take skills from those who have some to spare.</summary>
    [Fact]
    public void Who_has_forgotten_all_but_one_has_not_learned_many()
    {
        Me.level = 10;
        SkillUI.UnLockSlotByHeroLevel();
        SkillUI.LoseAllSkill();
        foreach (var type in (SkillType[])[SkillType.eAtk, SkillType.eHeal]) SkillUI.LearnSkill(HeroSkillTemplete.GetSkillByType(type), isForce: true);
        // Two skills already count as many. Forgetting one must work the condition out again, or
        // people would go on asking for a skill he can't spare.
        Assert.True(GameData.condsMap[QuestEventCondType.eLearnedManySkill]);
        SkillUI.ResetSlot(0);
        Assert.False(GameData.condsMap[QuestEventCondType.eLearnedManySkill]);
    }

    /// <summary>Some who shoot are in sight as soon as he enters.</summary>
    private static void BeAlone()
    {
        foreach (var monster in GameData.visiableMonsterList) monster.Owner.Destroy();
        // Emptied after the loop, since a list must not change while it is being walked through.
        GameData.visiableMonsterList.Clear();
    }

    /// <summary>He knows nothing else.</summary>
    private static SkillUI Know(SkillType type, int place = 0)
    {
        // Clears all places first, so that conditions, toasts and mana depend on this one skill.
        // The place must be unlocked beforehand if it is not the first.
        SkillUI.LoseAllSkill();
        SkillUI.LearnSkill(HeroSkillTemplete.GetSkillByType(type), isForce: true, place);
        return SkillUI.GetSkillAtIndex(place)!;
    }

    /// <summary>
    /// Puts the skill into the slot without the rules for learning. With isTargetSelf it strikes
    /// the hero at once; without it a target has to be clicked.
    /// </summary>
    private static Trick Learn(int place, bool isTargetSelf)
    {
        var slot = SkillUI.GetSkillAtIndex(place)!;
        var skill = new Trick
        {
            attr = new HeroSkillAttribute { skillType = SkillType.eHeal, skillName = "Trick", mpCost = 3, round = 2 },
            isTargetSelf = isTargetSelf,
            isTargetActive = true,
            owner = Me,
            skillUI = slot,
        };
        slot.skill = skill;
        // Lets the slot take notice of its new skill before a key or click reaches it.
        World.Frame();
        return skill;
    }

    /// <summary>
    /// Adds nothing to SkillBase, so what a test sees is the shared course of a cast: target,
    /// payment and rounds.
    /// </summary>
    private sealed class Trick : SkillBase;
}
