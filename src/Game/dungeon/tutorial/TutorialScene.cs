/*
 * Builds a fixed board of five by five cells and scripts the sixteen steps that explain the game
 * on it. Build makes the root, and the constructor adds the fog and the tips. OnStarted then
 * resets the player's state, lays out the board and hands the steps to the tips; the layout must
 * come first, since the steps speak of the monster that it stores in tips.firstMonster. Steps
 * carry delegates rather than places, so what they frame or light is worked out when each one is
 * shown.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>A small board that is always the same, on which a new player learns the game.</summary>
public sealed class TutorialScene : SceneBase<TutorialScene>
{
    /// <summary>
    /// MonsterRow is the id that the monsters on this board are read by. MonsterFloor only lends
    /// its strength, while the level itself is set to 0.
    /// </summary>
    private const int Size = 5, MonsterRow = 16, MonsterFloor = 5;

    // Row by row: entry, empty, vial, key, column, door, and monsters: the first, and those that bring an explanation.
    private static readonly string[] Board = ["..mve", ".Mv.1", "k.m.v", "..vc.", "d...."];

    private readonly TutorialTip tips;
    private readonly MaskControl mask;

    private TutorialScene(SceneObject root) : base(root, "room_02")
    {
        mask = AddFog();
        var tip = TutorialTip.Build();
        tip.SetParent(root);
        tips = tip.Need<TutorialTip>();
    }

    public static void Build()
    {
        var root = new SceneObject("tutorial_scene");
        root.Add(new TutorialScene(root));
    }

    protected override void OnCreated() => SetIntance(this);

    /// <summary>The tips take the gamepad, and hand on what they don't need.</summary>
    protected override void OnEnabled() { }

    protected override void OnStarted()
    {
        GameData.curSceneType = SceneType.eTutorial;
        GameData.SetCurrentLevel(0);
        GameData.isNewGame = true;
        GameMacro.SetGrids(Size, Size);
        PlaceBoard();
        CommonTooltip.Instance?.ClearAll();
        GameData.ClearByLevel();
        InfoShowFactory.LoadResource();
        HelpBehavior.InitSideBar();
        if (Hero.GetCurHero() is { state: ActorState.eDied } fallen)
        {
            fallen.BackToLifeEx(1); // he has not waited for the page, and begins the lesson anew
            GameOverUI.Reset();
        }
        BuffManagerBase.GetInstance().Clear();
        BackpackInit.Reset(true);
        var home = MonsterDatabase.GetSceneMonsterAttrByLvel(MonsterFloor, GameMode.eNormal)!; // they are as strong as there
        GameData.sceneMonsterAttr = new SceneMonsterAttribute { hp = home.hp, damage = home.damage, armor = home.armor, tcId = 1, eliteTcId = 1, mvId = 1 };
        // TutorialPortal opens for any key, so one left from before would make the key on the
        // board needless.
        GameData.userKeys = 0;
        GameData.InitSkull();
        mask.Reset();
        DrawFrame("frame_board");
        LayOut();
        // The backpack is emptied before the loan, because LendProp gives nothing while the first
        // slot holds a usable prop.
        PropUIManager.LoseAllProp();
        LendProp();
        MagicBltUI.ResetMagicVal();
        // The flag is static and stays false after an earlier lesson; without this the first find
        // would not move the steps on.
        TutorialBattleItem.isFirstShow = true;
        tips.Init(Steps());
        AudioManager.GetInstance()?.PlaySubSceneBg();
    }

    private void LayOut()
    {
        GameData.maskList = [];
        foreach (var cell in AllCells())
        {
            GenerateGridBg(cell);
            var cover = GenerateCover(cell);
            // X picks the string and Y the letter in it: 'e' in "..mve" is cell (0, 4), and '1' is
            // its neighbour (1, 4). A dot matches no case and leaves the cover with nothing bound
            // to it.
            switch (Board[(int)cell.X][(int)cell.Y])
            {
                case 'e': (entryGrid, GameData.entryVector) = (cover, cell); break;
                case 'v': Put(cover, "blood", MaskGridBindType.eBlood).Add<TutorialBattleItem>(); break;
                case 'k': Put(cover, "key", MaskGridBindType.eProp).Add<TutorialBattleItem>(); break;
                case 'c': HelpBehavior.InitGridBind(cover, MaskGridBindType.eTerrain, InteractivePool.GenerateTerrain(cell, TerrainType.eColumn, false)); break;
                case 'd': Put(cover, "tutorial_portal", MaskGridBindType.eDoor); break;
                case '1': tips.firstMonster = PutMonster(cover); break;
                case 'm': PutMonster(cover).Owner.Add<TutorialBattleMonster>(); break;
                // Like the first monster it gets no TutorialBattleMonster, so finding it doesn't
                // move the steps. The tag is read in the monster's OnStarted, and so must be set
                // while it is still inactive.
                case 'M': PutMonster(cover).setMagicTag = true; break;
            }
        }
        // entryGrid is known only after the loop has met the 'e'.
        OpenEntry();
    }

    /// <summary>
    /// Makes the thing inactive at the cover's place and binds it to that cover. It is returned so
    /// that the caller can add a component.
    /// </summary>
    private SceneObject Put(MaskGrid cover, string template, MaskGridBindType type)
    {
        var made = Templates.Instantiate(GameData.GetBattlePrefabPath(template), GetLayer(BoardLayer.Things), isActive: false);
        made.Position = cover.Owner.Position;
        made.Need<GridBase>().MatrixPos = cover.matrixPos;
        HelpBehavior.InitGridBind(cover, type, made);
        return made;
    }

    private TutorialMonster PutMonster(MaskGrid cover)
    {
        var made = Templates.Instantiate(TutorialMonster.Template, GetLayer(BoardLayer.Things), isActive: false);
        made.Name = MonsterBase.GetMonsterObjName(cover.Row, cover.Col);
        var monster = made.Need<TutorialMonster>();
        monster.MatrixPos = cover.matrixPos;
        // The row's values go in first, so that the range mode set next holds whatever the row
        // says.
        MonsterAttrClone.GetMonsterById(MonsterRow, true).SetToMonster(monster);
        monster.rangeMode = AttackRange.eClose; // it holds the covers around it shut, as most do
        monster.ForceInit();
        monster.FitPosition();
        GameData.monsterList.Add(monster);
        HelpBehavior.InitGridBind(cover, MaskGridBindType.eMonster, made);
        return monster;
    }

    private IEnumerable<TutorialStep> Steps()
    {
        string[] told = ["tt_step_0", "tt_step_1", "tt_step_2", "tt_step_3", "tt_step_35", "tt_step_4"];
        // The index is the place in this array, not the number in the key: "tt_step_35" is step 4
        // and "tt_step_4" is step 5. The steps below go on from 6 by hand, so a text added here
        // would give two steps the index 6.
        for (int i = 0; i < told.Length; i++)
        {
            yield return new TutorialStep(i, told[i])
            {
                Shown = told[i] switch { "tt_step_3" => static () => Bounds(Hero.GetCurHero()?.hpBar), "tt_step_35" => Portrait, _ => null },
                Lit = told[i] switch { "tt_step_1" or "tt_step_4" => WholeBoard, "tt_step_2" => Openable, _ => null },
            };
        }
        var monster = tips.firstMonster;
        yield return Ask(6, "tt_step_5_5", Input.LeftButton, () => CellPlace(monster.matrixPos), () =>
        {
            // The cover gets this click, not the monster; the next two steps click the monster
            // itself.
            MaskGrid.GetMaskGrid(monster.Row, monster.Col)?.OnLeftClick();
            tips.OnNextBtnClick();
        });
        yield return Ask(7, "tt_step_6_5", Input.RightButton, () => CellPlace(monster.matrixPos), () =>
        {
            CommonTooltipMonster.addTutorialIndexWhenClose = true;
            monster.OnRightClick();
            tips.ShowPanel(false);
        }, CustomCursorType.eAttack);
        yield return Ask(8, "tt_step_7", Input.LeftButton, () => CellPlace(monster.matrixPos), () =>
        {
            if (!Round.IsAtRest) return; // the blow would be refused
            // TutorialMonster reads this only after its death, so a blow that leaves it alive
            // keeps the step, and the player can strike again.
            monster.addTutorialIndexWhenClose = true;
            monster.OnLeftClick();
        }, CustomCursorType.eAttack);
        // The distance takes in the diagonal neighbours, at about 1.41, but not cells two away.
        // For the monster at (1, 4), at the board's edge, that leaves six cells: rows 0 to 2,
        // columns 3 and 4.
        yield return new TutorialStep(9, "tt_step_8")
        {
            IsNextClose = true,
            Lit = () => Cells([.. AllCells().Where(cell => Vector2.Distance(cell, monster.matrixPos) < 2)]),
        };
        yield return new TutorialStep(10, "tt_step_9") { IsNextClose = true, Lit = Found };
        // Mana is lent here, before the skill is explained, and the step that uses it lends none.
        yield return Ask(11, "tt_step_10_5", Input.RightButton, FirstSkill, Foes, LendMana, () =>
        {
            CommonTooltipSkill.addTutorialIndexWhenClose = true;
            SkillUI.GetSkillAtIndex(0)?.OnRightClick();
            tips.ShowPanel(false);
        });
        yield return Ask(12, "tt_step_11", Input.LeftButton, FirstSkill, Foes, null, () =>
        {
            SkillUI.GetSkillAtIndex(0)?.OnLeftClick();
            tips.ShowPanel(false);
        });
        yield return Ask(13, "tt_step_12", Input.RightButton, FirstProp, SoulBottle, LendProp, () =>
        {
            CommonTooltipProp.addTutorialIndexWhenClose = true;
            PropUIManager.GetPropSlotAtIndex(0)?.OnRightClick();
            tips.ShowPanel(false);
        });
        yield return Ask(14, "tt_step_13", Input.LeftButton, FirstProp, SoulBottle, null, () =>
        {
            PropUIManager.GetPropSlotAtIndex(0)?.OnLeftClick();
            tips.ShowPanel(false);
        });
        yield return new TutorialStep(15, "tt_step_14") { IsNextClose = true };
    }

    /// <summary>Who has tried it before its lesson gets another one.</summary>
    private static void LendProp()
    {
        if (PropUIManager.GetUseablePropAtIndex(0) is null) PropUIManager.AddProp(GameData.propMap?.GetValueOrDefault(PropType.ePetrochemical), 0);
    }

    /// <summary>Who has spent his mana before the lesson about skills gets it back.</summary>
    private static void LendMana()
    {
        // With no skill in the first slot the cost is null, the comparison is false, and nothing
        // is restored. Otherwise mana below the cost is filled up to the maximum, not just to the
        // cost.
        if (Hero.GetCurHero() is { } hero && hero.Mp < SkillUI.GetSkillAtIndex(0)?.skill?.attr?.FullCost) hero.RestoreMagic(hero.MaxMp);
    }

    /// <summary>
    /// For a target on the board. Shown and Lit stay null, so the step frames and lights nothing
    /// beyond its target.
    /// </summary>
    private static TutorialStep Ask(int index, string key, int button, Func<Vector2> target, Action act, CustomCursorType cursor = CustomCursorType.eClick) =>
        new(index, key) { button = button, Target = target, Clicked = act, Cursor = cursor };

    /// <summary>Beside the board a frame is as large as what it surrounds.</summary>
    private static TutorialStep Ask(int index, string key, int button, Func<Widget?> slot, Func<Box?> lit, Action? lend, Action act) => new(index, key)
    {
        Held = slot == FirstSkill ? "RB" : "RT",
        button = button,
        Lend = lend,
        Lit = lit,
        IsLitRound = lit == SoulBottle,
        Shown = () => slot()?.CanvasBounds,
        Target = () => slot()?.Owner.WorldPosition ?? default,
        Clicked = act,
    };

    /// <summary>
    /// The grid gives a place within the layer of things, and the layer's transform carries it to
    /// the canvas, where Target is expected.
    /// </summary>
    private Vector2 CellPlace(Vector2 cell) =>
        Vector2.Transform(GridBase.GetPositionInGameScene((int)cell.X, (int)cell.Y), GetLayer(BoardLayer.Things).Transform);

    private Box? WholeBoard() => Cells([.. AllCells()]);

    private Box? Openable() =>
        Cells([.. GameData.maskList.Where(static cover => cover.gridState == GridState.eUnblock).Select(static cover => cover.matrixPos)]);

    private Box? Found()
    {
        // Things still under a cover are in the layer too, so they are left out here and the light
        // doesn't betray them.
        var found = GetLayer(BoardLayer.Things).All<TutorialBattleItem>().Where(static one => one.Owner.IsShown);
        return Cells([.. found.Select(static one => one.Owner.Need<GridBase>().matrixPos)]);
    }

    private Box? Foes() => Cells([.. GameData.visiableMonsterList.Select(static one => one.matrixPos)]);

    /// <summary>
    /// Ask compares its lit argument with this method to make the light round, so it has to be
    /// passed by name; a lambda around it would not be equal.
    /// </summary>
    private static Box? SoulBottle() => Box.Around(GameMacro.PageSouls, new Vector2(56));

    /// <summary>Around all of them.</summary>
    private Box? Cells(Vector2[] cells)
    {
        // Aggregate has no seed and would throw on an empty list. Null makes TutorialStep.Show
        // skip the light.
        if (cells.Length == 0) return null;
        var size = new Vector2(GameMacro.gridWidth, GameMacro.gridHeight) * GameMacro.boardScale;
        return cells.Select(cell => Box.Around(CellPlace(cell), size)).Aggregate(static (one, other) => one.Union(other)).Grow(2);
    }

    /// <summary>With all that stands on it.</summary>
    private static Box? Bounds(Component? thing) => thing?.Owner.All<Widget>().Where(static widget => widget.IsOn)
        .Select(static widget => widget.CanvasBounds).Aggregate(static (one, other) => one.Union(other));

    /// <summary>With the numbers at its corners, which the text is about.</summary>
    private static Box? Portrait()
    {
        if (Hero.GetCurHero() is not { } hero) return null;
        return hero.avatarSprite.CanvasBounds.Union(hero.lvlSprite.CanvasBounds).Union(Corner(hero.attackLabel)).Union(Corner(hero.armorLabel));

        // Measures the sprite that holds the label, with all that is on it, not just the digits.
        // The thing passed in isn't null, so Bounds doesn't take its null way out.
        static Box Corner(Label number) => Bounds(number.Owner.Parent!.Need<Sprite>())!.Value;
    }

    /// <summary>
    /// Null while the slot doesn't exist: then no frame is shown and the target falls back to the
    /// zero vector. Ask also compares its slot with this method to choose "RB", and anything else
    /// gets "RT".
    /// </summary>
    private static HitBox? FirstSkill() => SkillUI.GetSkillAtIndex(0)?.Get<HitBox>();

    private static HitBox? FirstProp() => PropUIManager.GetPropSlotAtIndex(0)?.Get<HitBox>();
}
