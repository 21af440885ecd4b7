using System.Numerics;
using Gorvath.Engine;

namespace Gorvath.Tests;

/// <summary>
/// A board on which skills and props find their use, with luck that is certain. Of the monsters a is wounded and can do something,
/// b gives mana, c is an elite that shoots, and d hides with a key; the hero has lost some life and mana.
/// </summary>
public abstract class BoardTest : AffixTest
{
    private const int Opened = 12;
    private int floor;

    protected Monster[] Monsters { get; private set; } = [];

    /// <summary>An empty cell with covers all around it.</summary>
    protected Vector2 Clearing { get; private set; }

    /// <param name="nth">Whom luck takes of several.</param>
    protected Ledger SetUp(int nth = 0)
    {
        do
        {
            Chance.Rules = new Chance(++floor);
            Enter();
        }
        while (SpecialSceneManager.curSpecialScene != null
            || GridWork.GetAllGridList().Count < GameMacro.gridRows * GameMacro.gridCols - 1); // somebody who shoots has seen him
        Chance.Rules = new Certain { Nth = nth };
        Arm();
        var (rows, cols, entry) = (GameMacro.gridRows, GameMacro.gridCols, GameData.entryVector);
        bool isEntryAbove = entry.X < 2;
        Vector2 Cell(int row, int col) => new(isEntryAbove ? rows - 1 - row : row, col); // the monsters' side is the other one
        Clearing = Enumerable.Range(1, cols - 2).Select(col => Cell(3, col)).First(cell => Vector2.Distance(cell, entry) >= 2);
        Monsters = [Stand(Cell(0, 0)), Stand(Cell(0, 1)), Stand(Cell(0, 2))];
        var (a, b, c) = (Monsters[0], Monsters[1], Monsters[2]);
        (a.Hp, a.curArmor, b.isHasMagicTag, c.curArmor) = (300, 7, true, 5);
        (c.monsterLvlType, c.rangeMode) = (MonsterLevelType.eElite, AttackRange.eRemote);
        foreach (var one in (Monster[])[a, c])
        {
            one.affixList.Add(Power(MonsterAffixType.eSuckBlood, 0));
            new SuckBloodAffix().Activate(one.affixList[0], one);
        }
        foreach (var cover in GridWork.GetAllGridList()) cover.Show(GridState.eMask);
        var hidden = GridWork.GetAllGridList().FindAll(cover => cover.matrixPos != Clearing
            && Vector2.Distance(cover.matrixPos, Clearing) >= 2 && Math.Abs(cover.matrixPos.X - a.matrixPos.X) >= 2);
        foreach (var cover in hidden.Take(2)) cover.Show(GridState.eBlock);
        Monsters = [a, b, c, Hide(hidden[^1])];
        foreach (var cover in hidden.TakeLast(4).Take(3))
            Put(cover, MaskGridBindType.eTrap, InteractivePool.GenerateTrap(cover.matrixPos, TrapType.eSpikeTrap, isDisplay: false)!);
        GridWork.FindMaskGrid(Clearing)!.OnlyOpenGrid();
        GameData.openedGridList = [.. Enumerable.Range(0, Opened).Select(static i => new Vector2(i, -1))];
        World.Run(0.1f);
        var ledger = new Ledger(Monsters);
        ledger.Tell();
        return ledger;
    }

    protected static void Put(MaskGrid cover, MaskGridBindType type, SceneObject thing) => HelpBehavior.InitGridBind(cover, type, thing);

    protected static void Arm()
    {
        foreach (var skill in Me.autoworkList.OfType<SkillBase>().ToArray()) skill.DoUnInit();
        Me.buffStateList.Clear();
        Me.enhanceAttr.SubVal(Me.enhanceAttr.DeepClone<BaseAttribute>());
        (Me.baseAttr.hp, Me.baseAttr.magic, Me.baseAttr.strength, Me.baseAttr.dex, Me.baseAttr.intelligence, Me.baseAttr.stamina) = (210, 20, 0, 0, 0, 5);
        for (int i = 0; i < Me.equipList.Count; i++)
        {
            Me.equipList[i]?.GetOff(isRefresh: true, isForce: false);
            Me.equipList[i] = null;
        }
        var sword = GameData.equipBaseMap!.Values.First(static row =>
            row is { slot: EquipSlot.eMainHand, weaponByHand: WeaponByHand.eOneHanded, attackMode: AttackMode.ePhysicalAttack }).DeepClone<EquipAttribute>();
        sword.requiredStrength = sword.requiredDex = sword.requiredIntelligence = sword.requiredLevel = 0;
        (sword.minATK, sword.maxATK, sword.attackRange, sword.classType) = (9, 9, AttackRange.eClose, EquipClassType.eSwingClass);
        Assert.True(Me.PutOnEquipIfNotEquiped(sword));
        Me.ForceInit();
        (Me.Hp, Me.curArmor, GameData.userKeys) = (65, 0, 0);
        Me.LoseMagic(10);
        GameData.userProperty!.goldCoins = 1000;
        BloodItem.Reset();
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
        monster.ForceInit();
        monster.affixList.Clear();
        (monster.level, monster.giveExp) = (Me.level, 5);
        World.Frame();
        return monster;
    }
}
