/*
 * Builds the same small fight again and again, so that derived tests can see whether using a skill
 * or prop changes anything. SetUp finds an ordinary floor, resets the hero through Arm, places
 * monsters, covers and traps, and returns a Ledger of the result. TellVain does this anew for each
 * place, lets Arrange alter the board, clicks through Use and reads the ledger. Monsters, Clearing
 * and the game's static data are shared, so SetUp must come before all the rest.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath.Tests;

/// <summary>
/// A board on which skills and props find their use, with luck that is certain. Of the monsters a is wounded and can do something,
/// b gives mana, c is an elite that shoots, and d hides with a key; the hero has lost some life and mana.
/// </summary>
public abstract class BoardTest : AffixTest
{
    /// <summary>Where a use may be in vain.</summary>
    protected static readonly string[] Places = ["whole", "robbed", "lonely", "single", "frail", "immune", "kept", "stone", "open", "boss", "again"];

    private const int Opened = 12;
    /// <summary>
    /// Seed of the last floor tried. It goes on counting from one SetUp to the next, so no seed is
    /// used twice by the same instance.
    /// </summary>
    private int floor;

    /// <summary>
    /// The order is fixed as a, b, c and then the hidden d, since Arrange, Weaken and OpenAll pick
    /// them by index.
    /// </summary>
    protected Monster[] Monsters { get; private set; } = [];

    /// <summary>An empty cell with covers all around it.</summary>
    protected Vector2 Clearing { get; private set; }

    /// <param name="nth">Whom luck takes of several.</param>
    protected Ledger SetUp(int nth = 0)
    {
        // Goes on to the next seed while the floor is a special scene or lacks more than one cell
        // of the full rectangle.
        do
        {
            Chance.Rules = new Chance(++floor);
            Enter();
        }
        while (SpecialSceneManager.curSpecialScene != null
            || GridWork.GetAllGridList().Count < GameMacro.gridRows * GameMacro.gridCols - 1); // somebody who shoots has seen him
        // Comes after the floor has been made: the seed decides the layout, and certain luck
        // decides what follows.
        Chance.Rules = new Certain { Nth = nth };
        Arm();
        var (rows, cols, entry) = (GameMacro.gridRows, GameMacro.gridCols, GameData.entryVector);
        bool isEntryAbove = entry.X < 2;
        // Row 0 is the far side from the entry. With the entry in row 0, Cell(0, 1) is (rows - 1,
        // 1); with the entry at the other end it stays (0, 1).
        Vector2 Cell(int row, int col) => new(isEntryAbove ? rows - 1 - row : row, col); // the monsters' side is the other one
        Clearing = Enumerable.Range(1, cols - 2).Select(col => Cell(3, col)).First(cell => Vector2.Distance(cell, entry) >= 2);
        Monsters = [Stand(Cell(0, 0)), Stand(Cell(0, 1)), Stand(Cell(0, 2))];
        // Make gives 400 life, so 300 leaves a wounded and a heal has something to do.
        var (a, b, c) = (Monsters[0], Monsters[1], Monsters[2]);
        (a.Hp, a.curArmor, b.isHasMagicTag, c.curArmor) = (300, 7, true, 5);
        (c.monsterLvlType, c.rangeMode) = (MonsterLevelType.eElite, AttackRange.eRemote);
        foreach (var one in (Monster[])[a, c])
        {
            one.affixList.Add(Power(MonsterAffixType.eSuckBlood, 0));
            new SuckBloodAffix().Activate(one.affixList[0], one);
        }
        foreach (var cover in GridWork.GetAllGridList()) cover.Show(GridState.eMask);
        // At least 2 away from the clearing, so its neighbours, at 1 or about 1.41, stay plain
        // covers, and at least two rows from the row of a, b and c. Of ten such covers, 0 and 1
        // become blocks, 6 to 8 get traps and 9 hides d; fewer than six would make these groups
        // overlap.
        var hidden = GridWork.GetAllGridList().FindAll(cover => cover.matrixPos != Clearing
            && Vector2.Distance(cover.matrixPos, Clearing) >= 2 && Math.Abs(cover.matrixPos.X - a.matrixPos.X) >= 2);
        foreach (var cover in hidden.Take(2)) cover.Show(GridState.eBlock);
        Monsters = [a, b, c, Hide(hidden[^1])];
        foreach (var cover in hidden.TakeLast(4).Take(3))
            Put(cover, MaskGridBindType.eTrap, InteractivePool.GenerateTrap(cover.matrixPos, TrapType.eSpikeTrap, isDisplay: false)!);
        GridWork.FindMaskGrid(Clearing)!.OnlyOpenGrid();
        // Twelve cells count as opened already. Column -1 is off the board, so none of them is a
        // real cell.
        GameData.openedGridList = [.. Enumerable.Range(0, Opened).Select(static i => new Vector2(i, -1))];
        World.Run(0.1f);
        var ledger = new Ledger(Monsters);
        ledger.Tell();
        return ledger;
    }

    /// <summary>
    /// In which places he is warned that a use would change nothing, when he clicks what <paramref name="take"/> gives him. What he pays
    /// without a warning must change something: else the place ends with "!".
    /// </summary>
    /// <param name="isSeen">The change shows in the ledger.</param>
    protected string TellVain(Func<SceneObject> take, bool isSeen, float seconds = 1)
    {
        // "whole robbed!" would mean that he was warned in the first place, and in the second paid
        // without a warning and got nothing. An empty result means neither happened anywhere.
        List<string> told = [];
        foreach (string place in Places)
        {
            var ledger = SetUp();
            var slot = take();
            Arrange(place);
            // The first use is made in full, and only the second one is judged.
            if (place == "again")
            {
                Use(slot);
                World.Run(seconds);
            }
            // An old toast would pass for a new warning, and the ledger is told again so that
            // changes made by Arrange or a first use do not count.
            CommonTooltip.Instance!.ClearToast();
            ledger.Tell();
            Use(slot);
            if (IsWarned)
            {
                told.Add(place);
                continue;
            }
            World.Run(seconds);
            var changes = ledger.Changes();
            // Decided before the round passes, so that what the round itself takes is not held to
            // be the price. A loss of 5 mana and nothing else gives "!", while any gain or any
            // other entry, then or after the round, clears the place.
            bool isPaid = changes.Any(IsPrice);
            PassRound(); // some wait for it
            if (isSeen && isPaid && changes.Concat(ledger.Changes()).All(IsPrice)) told.Add(place + "!");
        }
        return string.Join(' ', told);

        static bool IsPrice(KeyValuePair<string, int> change) => change is { Key: "souls" or "mana" or "gold" or "life", Value: < 0 };
    }

    private static bool IsWarned => CommonTooltip.Instance!.toast is { Owner.IsShown: true } toast && toast.label.Text == Localization.Get("at_no_use_now");

    /// <summary>On the first who can be chosen, where there is a choice.</summary>
    private static void Use(SceneObject slot)
    {
        Pointer.Click(slot);
        if (IsWarned || !GameData.IsDirectionLayerActiving()) return;
        World.Run(0.3f); // a double click on a cell is one
        Hand.Click(GameData.GetLayerByName(BoardLayer.Choice)!.All<GridBase>().First(static one => one.Owner.IsShown).Owner);
        // The warning may come only after the choice, and then the layer is closed here.
        if (IsWarned) GameData.ClearDirectionLayer();
    }

    private void Arrange(string place)
    {
        // Set on every call, so the punishment of "robbed" does not reach the places after it.
        GameOverUI.isCoinPunished = place == "robbed";
        switch (place)
        {
            case "whole":
                Me.ForceRestoreAllHp();
                Me.RestoreAllMagic();
                MagicBltUI.IncreaseValToMax();
                break;
            case "robbed":
                Me.AddBehavoirState(ActorBehaviorState.eHpCanNotBeRestored);
                Me.AddBehavoirState(ActorBehaviorState.eMpCanNotBeRestored);
                MagicBltUI.isRestoreEnable = false;
                break;
            case "lonely":
                Monsters.Take(3).ToList().ForEach(Kill);
                break;
            case "single":
                // Only a is left standing, with d still under its cover.
                Monsters.Skip(1).Take(2).ToList().ForEach(Kill);
                break;
            case "frail":
                Weaken();
                break;
            case "immune":
                foreach (var one in Monsters) one.buffStateList.AddRange([ActorBuffState.eMagicalImmune, ActorBuffState.ePhysicalImmune]);
                Monsters[1].buffStateList.Add(ActorBuffState.eAllImmune); // most props are not even offered for it
                break;
            case "kept": // as long as somebody lives who guards them from the end
                Weaken();
                foreach (var one in Monsters) one.buffStateList.Add(ActorBuffState.eUndeadEx);
                break;
            case "stone":
                foreach (var one in Monsters) one.AddDebuffState(ActorDebuffState.ePetrochemical, false);
                break;
            case "open":
                OpenAll();
                break;
            case "boss":
                // OpenAll kills d, and b and c follow, so that a is alone when it becomes the
                // boss.
                OpenAll();
                Monsters.Skip(1).Take(2).ToList().ForEach(Kill);
                Monsters[0].monsterLvlType = MonsterLevelType.eBoss;
                GameData.isBossBattle = true;
                break;
        }
        if (CommonTooltipPanelBase.currentPanel != null) Dungeon.CloseTips();
    }

    private void Weaken()
    {
        // With one life and no armour, any damage that gets through is enough to kill. The hidden
        // d is left as it is.
        foreach (var one in Monsters.Take(3)) (one.Hp, one.curArmor) = (1, 0);
    }

    /// <summary>As in an arena: nothing was ever covered.</summary>
    private void OpenAll()
    {
        Kill(Monsters[3]);
        foreach (var cover in GridWork.GetAllGridList())
        {
            // The trap or monster is taken off first, so the cell opens empty.
            cover.RemoveBindObject();
            cover.OnlyOpenGrid();
        }
        GameData.openedGridList.Clear();
        World.Run(0.1f);
    }

    protected static void Put(MaskGrid cover, MaskGridBindType type, SceneObject thing) => HelpBehavior.InitGridBind(cover, type, thing);

    protected static void Arm()
    {
        // Works on a copy, so a skill may leave the list while it is being undone.
        foreach (var skill in Me.autoworkList.OfType<SkillBase>().ToArray()) skill.DoUnInit();
        Me.buffStateList.Clear();
        // Subtracts a copy of the bonuses from themselves, which leaves zero. Without the copy,
        // the values would change while they are being read.
        Me.enhanceAttr.SubVal(Me.enhanceAttr.DeepClone<BaseAttribute>());
        (Me.baseAttr.hp, Me.baseAttr.magic, Me.baseAttr.strength, Me.baseAttr.dex, Me.baseAttr.intelligence, Me.baseAttr.stamina) = (210, 20, 0, 0, 0, 5);
        for (int i = 0; i < Me.equipList.Count; i++)
        {
            Me.equipList[i]?.GetOff(isRefresh: true, isForce: false);
            Me.equipList[i] = null;
        }
        // Cloned, so the changes below do not reach the shared table. The requirements go to 0
        // because the hero's own attributes were just set to 0, and 9 to 9 makes the damage fixed.
        var sword = GameData.equipBaseMap!.Values.First(static row =>
            row is { slot: EquipSlot.eMainHand, weaponByHand: WeaponByHand.eOneHanded, attackMode: AttackMode.ePhysicalAttack }).DeepClone<EquipAttribute>();
        sword.requiredStrength = sword.requiredDex = sword.requiredIntelligence = sword.requiredLevel = 0;
        (sword.minATK, sword.maxATK, sword.attackRange, sword.classType) = (9, 9, AttackRange.eClose, EquipClassType.eSwingClass);
        Assert.True(Me.PutOnEquipIfNotEquiped(sword));
        // Must come before life, armour and mana are set, or it could overwrite them.
        Me.ForceInit();
        (Me.Hp, Me.curArmor, GameData.userKeys) = (65, 0, 0);
        Me.LoseMagic(10);
        GameData.userProperty!.goldCoins = 1000;
        BloodItem.Reset();
        // Makes the sum with restoreBase 4, whatever that is: a restoreBase of 1 would pass 3.
        BloodItem.SetBaseVal(4 - BloodItem.restoreBase);
        MagicBltUI.ResetMagicVal();
        MagicBltUI.IncreaseVal(50);
    }

    private static Monster Stand(Vector2 cell)
    {
        GridWork.FindMaskGrid(cell)!.OnlyOpenGrid();
        var monster = Make(cell);
        monster.AddDebuffState(ActorDebuffState.eIgnoreMiss, false);
        return monster;
    }

    private static Monster Hide(MaskGrid cover)
    {
        // Make puts a monster openly on the board, so it is then switched off and taken out of the
        // visible and the working lists before the cover gets it.
        var monster = Make(cover.matrixPos);
        monster.isHasKey = true;
        monster.Owner.SetActive(false);
        monster.isAppeared = false;
        GameData.visiableMonsterList.Remove(monster);
        GameData.RemoveAutoWork(monster);
        Put(cover, MaskGridBindType.eMonster, monster.Owner);
        return monster;
    }

    private static Monster Make(Vector2 cell)
    {
        var monster = MonsterFactory.GenerateMonsterInst(Plain, GridBase.GetPositionInGameScene((int)cell.X, (int)cell.Y));
        (monster.baseAttr.hp, monster.baseAttr.damage, monster.baseAttr.extAttr.hitRate) = (400, 4, 1.1f);
        // The base values have to be set before this, as it starts the monster from them. The
        // affixes are cleared afterwards, so only those that SetUp adds remain.
        monster.ForceInit();
        monster.affixList.Clear();
        (monster.level, monster.giveExp) = (Me.level, 5);
        World.Frame();
        return monster;
    }
}
