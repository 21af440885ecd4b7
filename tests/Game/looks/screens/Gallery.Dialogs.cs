/*
 * Brings up the dialogs, talks, side levels and endings of the game one after another and hands
 * each to Show under a name of its own. The methods begin a run, enter a floor, put the hero or
 * the board into a state worth seeing, and then open a panel, mostly through ShowDialog. Panels
 * and objects are cleared away in between, so that one picture doesn't run into the next. The flag
 * isOneOfMany is false for those that stand for a series and true for its other members.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath.Tests;

// What opens above a floor.
public abstract partial class Gallery
{
    private void ShowDialogs()
    {
        Begin(GameData.GetMainLevelName());
        Enter(3);
        ShowDialog("menu", static () => Dialogs.ShowSetting(show: true, withButtons: true));
        // The name drops the leading "at_": "at_side_rules" becomes "question_side_rules". The
        // 1000 fills the placeholder of those texts that have one; Format ignores it for the
        // others.
        foreach (string question in (string[])
            ["at_change_language_from_floor", "at_really_want_to_restart", "at_really_want_to_back_main", "at_side_rules", "at_arena_rules",
            "at_carnival_rules"])
            ShowDialog($"question_{question[3..]}", () => Dialogs.Ask(string.Format(Localization.Get(question), 1000), null!),
                isOneOfMany: question != "at_arena_rules");
        Dialogs.ShowExitGameTip(true);
        World.Run(0.4f);
        Show("leave");
        // A directory under this name keeps a file from being written there, so confirming fails
        // to save and the dialog stays to say so. It must be gone again right after the click, or
        // later saves would fail too.
        Directory.CreateDirectory(Storage.PathOf("room.new")); // nothing can be saved
        Panel<CommonTooltipExitGamePanel>(CommonTooltip.exitGamePanel).OnConfirmClick();
        Directory.Delete(Storage.PathOf("room.new"));
        World.Run(0.4f);
        Show("leave_unsaved", isOneOfMany: true);
        Dialogs.ShowExitGameTip(false);
        // Points to spend, so that the dialog is shown with something to give out.
        Me.attrPoints = 3;
        Dialogs.ShowPointModify(true);
        World.Run(0.4f);
        Show("points");
        var points = Panel<PointModifyInit>(CommonTooltip.pointModify);
        for (int i = 0; i < 4; i++)
        {
            points.collection.objects[i].Need<ActorAttrManager>().OnClick();
            World.Run(0.1f);
            Show($"points_{i + 1}", isOneOfMany: i > 0);
        }
        CommonTooltipPanelBase.ClearList();
        Enrich();
        ShowRewards([BonusType.eHp, BonusType.eMp, BonusType.eCoin], "reward");
        ShowRewards([BonusType.eMorvane, BonusType.eEquipShop, BonusType.ePropShop], "reward_shops");
        // Only the skill shop is new here; coins and life fill the row up to three.
        ShowRewards([BonusType.eSkillShop, BonusType.eCoin, BonusType.eHp], "reward_skills");
        // Built by hand, with a sprite of its own and the cell of a real cover, so that the dialog
        // can open without a box having been found.
        var box = new SceneObject("box").Add(new TreasureBoxMainGame { boxSprite = new Sprite(), matrixPos = GameData.maskList[0].matrixPos });
        // The qualities run 1, 2, 3, 1 for the four pieces, so different ones stand side by side.
        box.attr.equipList.AddRange(Enumerable.Range(0, 4).Select(static i => Item((EquipQuality)(1 + i % 3), i)));
        (box.attr.coinNum, box.attr.tokenCoins) = (30, 2);
        ShowDialog("box", () => Dialogs.ShowTreasureBox(true, box));
        ShowDialog("gift", static () => Dialogs.ShowTombStoneTip(true, 15, 3, Item(EquipQuality.eMagic, 0), Item(EquipQuality.eRare, 1)));
        ShowDialog("poem", static () =>
        {
            Dialogs.ShowPoem(true);
            World.Run(45);
        });
        // The same sentence three times over makes a toast long enough to show how it wraps.
        string answer = string.Join(' ', Enumerable.Repeat(Localization.Get("at_god_unheard").Replace("{0}", "GORVATH"), 3));
        ShowDialog("toast", () => Dialogs.ShowToast(answer, 3, false));
        foreach (var scroll in HintAttribute.GetAllDataFromDb()!)
        {
            string text = LanguageTable.Text(scroll.detail);
            ShowDialog($"scroll_{scroll.id}", () => Dialogs.ShowHintTip(true, Localization.Get("cm_tip"), text, Localization.Get("cm_confirm")),
                isOneOfMany: scroll.id % 5 != 0);
        }
        ShowStatues();
        ShowDialog("monster_met", static () => Dialogs.ShowMonsterTip(true, GameData.monsterList[0].Owner.Need<Monster>(), isNew: true));
        // All of them as they stand, so that none is forgotten. The end of a run needs one that has ended.
        foreach (string path in CommonTooltip.Builders.Keys.Except([CommonTooltip.gameOver]))
        {
            // Panels of another kind are built too, but only dialogs are shown. Each is named
            // after the last part of its path.
            if (QVXPanel.AddPanelTo<QVXPanel>(path, Dialogs.normalPanel) is CommonTooltipPanelBase dialog)
                ShowDialog(Path.GetFileName(path), () => dialog.Show(), isOneOfMany: true);
        }
    }

    /// <summary>Another god is offered to somebody who has one: the longest text that a god says.</summary>
    private void ShowStatues()
    {
        var gods = GameData.godMap!.Values.ToList();
        foreach (var god in gods)
        {
            // Without this the hero would still have the god of the round before, and joining the
            // next would be a change of faith.
            GodAttribute.curGod = null;
            Me.Sati2God(god, isInGame: false);
            // Joining may have opened panels or a toast, which would lie over the statue's dialog.
            CommonTooltipPanelBase.ClearList();
            Dialogs.ClearToast();
            var statue = Templates.Instantiate(GameData.GetBattlePrefabPath("god"), GameData.GetLayerByName(BoardLayer.Things)).Need<GodGrid>();
            // The next god in the list, with the last one followed by the first: of 5 gods, number
            // 4 meets (4 + 1) % 5 = 0. So the statue is never that of the hero's own god, as long
            // as there are two.
            statue.god = gods[(gods.IndexOf(god) + 1) % gods.Count];
            ShowDialog($"statue_{god.type}", statue.OnLeftClick, isOneOfMany: god != gods[0]);
            statue.Owner.Destroy();
            var confessor = Templates.Instantiate(GameData.GetBattlePrefabPath("cleaner_npc"), GameData.GetLayerByName(BoardLayer.Things)).Need<CleanerNpc>();
            ShowDialog($"confessor_{god.type}", confessor.OnLeftClick, isOneOfMany: god != gods[0]);
            confessor.Owner.Destroy();
        }
    }

    /// <summary>
    /// The click belongs to the opening: it waits until the buttons have come up and passes over
    /// hidden ones, so the picture shows the panel after a choice.
    /// </summary>
    private void ShowRewards(BonusType[] types, string name) => ShowDialog(name, () =>
    {
        Dialogs.ShowDungeonReward(true, [.. types.Select(static type => new BonusAttribute { type = type, val = 14 })]);
        World.Run(0.3f);
        var panel = Panel<CommonTooltipDungeonReward>(CommonTooltip.dungeonRewardPanel);
        panel.buttons.First(static one => one.Owner.IsShown).OnClick();
    });

    private void ShowMonsters()
    {
        Begin(GameData.GetMainLevelName());
        Enter(12);
        // Shared by the ordinary monsters and the elites further down, and not set back between
        // them. After 40 ordinary ones, say, the first elite to stand for the others is number 45,
        // the next multiple of 9, and not the first in its list.
        int place = 0;
        foreach (var row in MonsterAttrClone.GetAllDataFromDb()!)
        {
            var monster = MonsterFactory.GenerateMonsterInst(row.id, new Vector2(0, 0));
            World.Frame();
            ShowDialog($"monster_{row.id:00}", () => Dialogs.ShowMonsterTip(true, monster), isOneOfMany: place++ % 7 != 0);
            monster.Owner.Destroy();
        }
        var known = new HashSet<string>(); // each difficulty has its own
        foreach (var row in BossMonsterAttrClone.GetAllMonsterList()!)
        {
            // A row that yields no boss is passed over.
            if (MonsterFactory.GenerateBossMonster(row, 2, 2, MonsterSizeType.eLarge) is not { } boss) continue;
            World.Frame();
            // Add returns true for a new name only, so the first boss of a name stands for it, and
            // the same one from another difficulty is one of many.
            ShowDialog($"boss_{row.id}", () => Dialogs.ShowMonsterTip(true, boss), isOneOfMany: !known.Add(boss.actorName));
            boss.Owner.Destroy();
        }
        foreach (var row in EliteMonsterAttrClone.GetEliteMonsterList(isBase: false))
        {
            var elite = MonsterFactory.GenerateMonsterInst(row, Vector2.Zero, MonsterSizeType.eNormal);
            World.Frame();
            ShowDialog($"elite_{row.id}", () => Dialogs.ShowMonsterTip(true, elite), isOneOfMany: place++ % 9 != 0);
            elite.Owner.Destroy();
        }
    }

    private void ShowThings()
    {
        Begin(GameData.GetMainLevelName());
        Enter(12);
        Enrich();
        int place = 0;
        var cell = new Vector2(2, 3);
        // The devices take turns on one cell, so each is destroyed before the next is made. A type
        // that yields none is skipped before the counter moves, and doesn't shift which ones stand
        // for the series.
        foreach (var type in GameData.auxiliaryBaseMap!.Keys)
        {
            if (InteractivePool.GenerateAuxiliary(cell, type, true) is not { } device) continue;
            World.Run(0.1f);
            CommonTooltipPanelBase.ClearList();
            ShowDialog($"device_{type}", device.OnRightClick, isOneOfMany: place++ % 6 != 0);
            ShowDialog($"device_{type}_asks", device.OnLeftClick, isOneOfMany: type is not (AuxiliaryType.eBallista or AuxiliaryType.eLifeTemple));
            device.Owner.Destroy();
        }
        foreach (var row in GameData.trapBaseMap!.Values)
            ShowDialog($"trap_{row.type}", () => Dialogs.ShowBattleItem(true, row.name, row.detail, "npc_bg_001"), isOneOfMany: true);
        foreach (var row in GameData.conquerBaseMap!.Values)
        {
            // Made from the template and not found under a cover, so its type and picture have to
            // be filled in before it is asked to describe itself.
            var word = Templates.Instantiate(GameData.GetBattlePrefabPath("conquer"), GameData.GetLayerByName(BoardLayer.Things)).Need<ConquerItem>();
            (word.type, word.sprite.SpriteName) = (row.type, row.spriteName);
            World.Run(0.1f);
            ShowDialog($"rune_word_{row.type}", word.OnRightClick, isOneOfMany: row.type != ConquerType.eAtkUpAndLifeRefDown);
            word.Owner.Destroy();
        }
        foreach (var prop in GameData.propMap!.Values)
            ShowDialog($"prop_{prop.type}", () => Dialogs.ShowPropTip(show: true, prop, needDrop: true), isOneOfMany: place++ % 7 != 0);
        foreach (var skill in HeroSkillTemplete.GetLearnableSkillList())
        {
            // The cost goes on a line of its own; the code in brackets colours it, and [-] ends
            // the colour.
            string detail = $"{skill.skillDetail}\n[ffb30e]{skill.GetSkillCost()}[-]";
            ShowDialog($"skill_{skill.skillType}", () => Dialogs.ShowSkillTip(true, skill.skillName, detail, skill.NormalSprite),
                isOneOfMany: place++ % 7 != 0);
        }
    }

    private void ShowSides()
    {
        Begin(GameData.GetMainLevelName());
        foreach (var (type, template, name) in ((SceneType, string, string)[])
            [(SceneType.eSubCommon, SubScene.Template, "side"), (SceneType.eSubCarnival, CarnivalScene.Template, "carnival"),
            (SceneType.eSubArena, ArenaScene.Template, "arena")])
        {
            // A new floor for each side level, since the hero has left the last one for the side
            // level before.
            Enter(9);
            // The arena has to be generated before it is entered; the other two are entered
            // without this.
            if (type == SceneType.eSubArena) SubSceneManager.GenerateByType(SubSceneType.eArena);
            // Waits until the round is over, so that the hero doesn't leave in the middle of a
            // move.
            World.RunUntil(static () => Round.IsAtRest);
            SideView.Enter(type, template);
            World.Run(1.5f);
            CommonTooltipPanelBase.ClearList();
            Show(name);
            Dialogs.ShowExitGameTip(true);
            World.Run(0.4f);
            Show($"{name}_leave", isOneOfMany: type == SceneType.eSubCarnival);
            Dialogs.ShowExitGameTip(false);
            ShowDialog($"{name}_to_town", static () => Dialogs.Ask(CommonTooltipExitGamePanel.AskToLeave("at_back_main_from_floor"), null!, isLoss: true),
                isOneOfMany: type == SceneType.eSubCarnival);
            // The toasts below don't depend on the kind of side level, so once is enough.
            if (type != SceneType.eSubCommon) continue;
            foreach (string words in (string[])["at_gate_leaves", "at_arena_wants_coins"])
            {
                Dialogs.ShowToast(string.Format(Localization.Get(words), 1000), 5, false);
                World.Run(0.5f);
                Show(words[3..], isOneOfMany: words != "at_gate_leaves");
            }
        }
    }

    private void ShowTalks()
    {
        Begin(GameData.GetMainLevelName());
        Enter(5);
        Enrich();
        SubSceneManager.arenaAttr = ArenaAttribute.GetArenaAttrByLvl(7); // the prize with the longest name
        Hero.GetCurHero()!.Hp = 1; // what hurts warns him
        int place = 0;
        foreach (string name in Resources.Texts("Dialogues")) ShowTalk(name, place++);
    }

    /// <summary>Everything that is said in it, until nothing new comes, with the answers of all heroes.</summary>
    private void ShowTalk(string name, int place)
    {
        var talk = new DialogueReader().Read(Resources.ReadText("Dialogues/" + name)!);
        var choices = talk.sections.Values.SelectMany(static section => section)
            .Where(static step => step.type == DialogueStepType.eChoice);
        // Takes away the conditions under which a choice is offered, so that one run can reach the
        // answers meant for different heroes.
        foreach (var choice in choices) (choice.seenIf, choice.isForUse) = ([], false);
        var hall = EventDispatcher.GetInstance()!.controller;
        // Holds lines and choices alike; its size tells whether a round brought anything new, and
        // numbers the pictures.
        var seen = new HashSet<DialogueStep>();
        var given = new Dictionary<DialogueStep, int>();
        // The talk is played again from its start while the last round found something new or an
        // offered choice has never been given, but 12 times at most. Starting from -1 lets the
        // first round run, when nothing has been seen.
        for (int round = 0, before = -1; round < 12 && (before != seen.Count || given.ContainsValue(0)); round++)
        {
            before = seen.Count;
            hall.Open(talk, new DialogueValues(), static _ => { }, talk.speakers.Keys.First());
            // The limit ends a talk whose answers lead back in a circle.
            for (int step = 0; step < 40 && hall.Current is { IsOver: false } now; step++)
            {
                // Continues only when the whole text has been written out and no hint for
                // newcomers holds the panel.
                World.RunUntil(() => hall.wordsLabel.ShownCount >= hall.wordsLabel.Letters.Text.Length && !Newcomer.Holds(hall.Owner), 10);
                World.Run(0.45f);
                // The single bar is needed: with a double one, a new line would keep its choices
                // from being added, and they would pass for new later. Count runs through all of
                // them for the same reason.
                bool isNew = seen.Add(now.Line!) | now.Choices.Count(seen.Add) > 0;
                // The number is the count of what has been seen, so names are unique but have
                // gaps: an opening line with three choices is 04.
                if (isNew) Show($"{name}_{seen.Count:00}", isOneOfMany: step > 0 || place % 3 != 0);
                if (now.Choices.Count == 0)
                {
                    hall.OnContinueClick();
                    continue;
                }
                // TryAdd leaves the count of a known choice alone, and a new one enters with 0,
                // which also keeps the outer loop going.
                foreach (var choice in now.Choices.Where(now.CanChoose)) given.TryAdd(choice, 0);
                // Picks the answer given least often so far, the first of them on a tie. If one
                // was given once and another never, the other is next, so repeated rounds spread
                // over the branches.
                var answer = hall.answers.Where(answer => answer.choice != null && now.CanChoose(answer.choice)).MinBy(answer => given[answer.choice!])!;
                given[answer.choice!]++;
                World.RunUntil(() => !Newcomer.Holds(answer.Owner), 1);
                hall.Choose(answer);
            }
            hall.Close();
        }
    }

    private void ShowEndings()
    {
        Begin(GameData.GetMainLevelName());
        foreach (var cause in Enum.GetValues<HeroDieType>())
        {
            // Every death needs a new floor: the run before has ended, and the killer is taken
            // from the monsters standing here.
            Enter(7);
            DataStatistics.total.killNormalMonsterScores = 900;
            GameData.sceneMode = cause == HeroDieType.eTrap ? SceneMode.eHell : SceneMode.eNormal;
            Kill(cause);
            World.RunUntil(static () => GameOverUI.isEnd, 20);
            World.Run(0.5f);
            // The first six letters are "death_", and the cause loses its leading e: eGod gives
            // "death_God".
            Show($"death_{cause}"[..6] + $"{cause}"[1..], isOneOfMany: cause is not (HeroDieType.eMonsterAttack or HeroDieType.eGod or HeroDieType.eTrap));
            if (cause == HeroDieType.eMonsterAttack) ShowHovers("death_hover");
            CommonTooltipPanelBase.ClearList();
        }
        // Entered anew, and no cause of death is set, because this run ends in victory.
        Enter(7);
        Dialogs.ShowGameOver(isShow: true, isGameOver: true);
        World.RunUntil(static () => GameOverUI.isEnd, 20);
        World.Run(0.5f);
        Show("victory");
    }

    /// <summary>
    /// The cause has to be recorded before the panel opens, which tells of it.
    /// </summary>
    private static void Kill(HeroDieType cause)
    {
        switch (cause)
        {
            case HeroDieType.eMonsterAttack: GameData.SetHeroDieByMonster(GameData.monsterList[0].AvatarName, GameData.monsterList[0]); break;
            case HeroDieType.eDropMode: GameData.SetHeroDieByDropMode(); break;
            case HeroDieType.eGod: GameData.SetHeroDieByGod(GameData.godMap!.Values.First().name); break;
            case HeroDieType.eEvent: GameData.SetHeroDieByEvent("Beggar"); break;
            case HeroDieType.eLuckyCoin: GameData.SetHeroDieByLuckyCoin("coin"); break;
            case HeroDieType.eSelf: GameData.SetHeroDieBySelf(); break;
            // Takes in every cause without a case of its own. The name and the id are the same for
            // all, but the cause is passed on, so the different traps remain distinct.
            default: GameData.SetHeroDieByTrap("trap_spike", GameData.trapBaseMap!.Values.First().id, cause); break;
        }
        Dialogs.ShowGameOver(true);
    }
}
