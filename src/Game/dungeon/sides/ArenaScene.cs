using Gorvath.Engine;

namespace Gorvath;

/// <summary>The arena: no covers, all monsters in view, and a prize for who is left. Each fight won leads to a harder one.</summary>
public sealed class ArenaScene : SideScene<ArenaScene>
{
    public const string Template = "arena_scene";

    /// <summary>Stays for as long as the program runs, and that is meant: who has paid once is carried out of every later fight, too.</summary>
    private static bool isPayDeposit;

    /// <summary>The warden was paid to carry him out.</summary>
    public static bool IsInsured => isPayDeposit && GameData.curSceneType == SceneType.eSubArena;

    public int curLvl = 1;

    /// <summary>The prize was given.</summary>
    private bool isUpdated;

    private ArenaScene(SceneObject root) : base(root, "room_arena") { }

    public static SceneObject Build()
    {
        var root = new SceneObject(Template);
        root.Add(new ArenaScene(root));
        return root;
    }

    /// <summary>The fight is won when all monsters that are left are stone.</summary>
    public static bool IsCompleted() =>
        SubSceneManager.subSceneMonsterCount - SubSceneManager.curSceneKilledMonsterCount == GameData.GetPetrochemicalMonsterCount();

    public static void PayDeposit(int coin) => isPayDeposit |= Hero.GetCurHero()?.PickUpCoin(-coin, true) ?? false;

    /// <summary>A hero who has paid the deposit is carried out alive, and nothing that the monsters there have done to him kills him outside.</summary>
    public static void ReviveOfDeposit(Hero hero)
    {
        if (!IsInsured) return;
        hero.GetUp(1);
        foreach (var wound in hero.autoworkList.OfType<MonsterSkillImpBase>().ToArray()) wound.DoUnInit();
        SideView.Leave();
        CommonTooltip.Instance?.ShowNews(Localization.Get("at_arena_lost"), 4);
    }

    protected override void OnStarted()
    {
        // The gate has drawn the fight. The player's record would draw another one.
        curLvl = SubSceneManager.arenaAttr?.floor ?? 1;
        Begin("frame_board_03", hasFog: true);
        InitGrids();
        SubSceneManager.subSceneMonsterCount = MonsterFactory.GenerateSubSceneMonsters(true);
        MaskControl.instance?.OpenAllMask();
    }

    protected override void OnStep()
    {
        base.OnStep();
        CheckIsCleared();
    }

    protected override void InitGrids()
    {
        var entry = GenerateEntryPos();
        InitGridList(null, entry);
        foreach (var cell in AllCells())
        {
            GenerateGridBg(cell);
            if (cell == entry) ElementsFactory.GenerateGate(MaskGridBindType.eMainScene, MaskGrid.Det2Pos((int)cell.X, (int)cell.Y), SceneType.eSubArena);
            else GameData.AddUsableGrid(cell);
        }
    }

    private void CheckIsCleared()
    {
        if (isUpdated || !IsCompleted() || Hero.GetCurHero() is not { state: not ActorState.eDied } hero) return;
        isUpdated = true;
        var before = new Tally();
        GiveRewards(hero);
        string won = Localization.Get("at_arena_won");
        before.Tell(Gifts.Tell() == "" ? won : $"{won}\n{Localization.Get("at_arena_chest")}");
        Gifts.Lay(); // he has paid for it
        int last = ArenaAttribute.ReadRecordsCount();
        curLvl = Math.Min(curLvl + 1, last);
        // A player who has won all fights gets one at random, and does not begin anew.
        if (curLvl > UserPlayInfoAttribute.GetArenaLvl(GameData.talvoId)) UserPlayInfoAttribute.UpdateCurrentArenaLvl(GameData.talvoId, curLvl);
    }

    private void GiveRewards(Hero hero)
    {
        switch (curLvl)
        {
            case 1: hero.PickUpCoin(ArenaAttribute.FirstPrize, true); break;
            case 2: GiveMorvaneByMainType(SceneStarType.eCopper, 1); break;
            case 3: GiveEquipByQuality(hero, EquipQuality.eMagic, 1); break;
            case 4: GiveMorvaneByMainType(SceneStarType.eSilver, 1); break;
            case 5: GiveEquipByQuality(hero, EquipQuality.eRare, 1); break;
            case 6: GiveMorvaneByMainType(SceneStarType.eGold, 1); break;
            case 7:
                GiveEquipByQuality(hero, EquipQuality.eMagic, 1);
                GiveEquipByQuality(hero, EquipQuality.eRare, 1);
                break;
        }
    }

    private static void GiveMorvaneByMainType(SceneStarType mainType, int num) =>
        Hero.PickUpMorvane(mainType, Chance.Rules.Pick([SceneStarSubType.eTypeI, SceneStarSubType.eTypeII, SceneStarSubType.eTypeIII]), num);

    private static void GiveEquipByQuality(Hero hero, EquipQuality quality, int num) =>
        TreasureManager.GetRandomEquipListByQuality(quality, num).ForEach(hero.ReceiveEquip);
}
