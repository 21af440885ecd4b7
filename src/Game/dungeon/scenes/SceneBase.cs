/*
 * Builds a board cell by cell and fits it into its place on the page. The constructor stacks the
 * layers by panel depth; InitGrids then chooses the entry, chooses the exit or the hole, marks the
 * kept cells, lays a tile and a cover on each cell, and opens the entry last. Each step leaves its
 * result in GameData, where later steps and other classes find it, so the order matters. Derived
 * scenes replace single steps by overriding them. A cell is a Vector2 with the row in X and the
 * column in Y.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>What all boards share: layers, entry and exit, a tile and a cover for each cell.</summary>
public abstract partial class SceneBase<T> : Singleton2Mono<T>, ILevelScene where T : SceneBase<T>
{
    private const int FloorPictures = 11;
    private const float MostGrowth = 1.3f;

    /// <summary>The cover of the entry; none on a boss floor.</summary>
    public MaskGrid? entryGrid;

    /// <summary>The picture behind the board.</summary>
    protected readonly Sprite room;

    /// <summary>Carries all layers; see <see cref="PlaceBoard"/>.</summary>
    protected readonly SceneObject board;

    /// <inheritdoc cref="GameData.gridList"/>
    protected readonly List<bool[]> gridList = [];

    /// <summary>
    /// Filled only in the constructor; GetLayer throws for a layer that was not entered there.
    /// </summary>
    private readonly Dictionary<BoardLayer, SceneObject> layers = [];
    private readonly SceneObject wallParent;

    protected SceneBase(SceneObject root, string picture)
    {
        room = root.AddSprite(picture);
        board = root.AddNode("board");
        board.Add(new Newcomer
        {
            Seconds = Newcomer.Unforeseen, // also when his own blow, or fall, has brought him there
            Refused = static () =>
            {
                if (Pointer.Hovered is { } early) UI.Refuse(early, isSilent: true);
            },
        });
        wallParent = board.AddNode("wall");
        layers[BoardLayer.Tiles] = Layer(board, "battleLayer0", 1);
        layers[BoardLayer.Things] = Layer(board, "battleLayer2", 2);
        layers[BoardLayer.Covers] = Layer(board, "battleLayer1", 3);
        // Hangs from root and not from board, so it is no child of the node that PlaceBoard moves.
        // Depth 5 puts it between the fog at 4 and the choice layer at 6, which needs it ready as
        // its maskSprite.
        var shade = root.AddMask(0.6f);
        shade.Owner.Add(new Panel { Depth = 5 });
        shade.Owner.Add<DirectionalSkillLayerMask>();
        layers[BoardLayer.Choice] = Layer(board, "battleLayer21", 6);
        layers[BoardLayer.Choice].Add(new DirectionalSkillLayer { maskSprite = shade });
        layers[BoardLayer.Effects] = Layer(board, "battleLayer4_Camera", 7);
        gridSelectedSprite = layers[BoardLayer.Effects].AddSprite("frame_spot", 0, 0, 42, 42);
        gridSelectedSprite.Owner.SetActive(false);
    }

    public SceneObject GetLayer(BoardLayer layer) => layers[layer];

    /// <summary>The dark where nobody has been. It lies on the board and moves with it; side levels borrow that of their floor.</summary>
    protected MaskControl AddFog()
    {
        // Not entered in layers, so GetLayer cannot find it. Depth 4 lies between the covers at 3
        // and the shade at 5.
        var fog = Layer(board, "mask", 4).Add(new TextureView { Size = new Vector2(512, 384), Alpha = 0.2f });
        fog.Owner.Position = new Vector2(8, 8);
        return fog.Owner.Add(new MaskControl { maskTexture = fog });
    }

    /// <summary>Runs once the level stands.</summary>
    public virtual bool AutoWork() => true;

    protected override void OnStep()
    {
        ReadDeveloperKeys();
        ShowCursor();
    }

    partial void ReadDeveloperKeys();

    /// <summary>In the middle of its place, and as large as fits: small boards grow.</summary>
    public void PlaceBoard()
    {
        float width = GameMacro.gridCols * GameMacro.gridWidth, height = GameMacro.gridRows * GameMacro.gridHeight;
        var middle = (GridBase.GetPositionInGameScene(0, 0) + GridBase.GetPositionInGameScene(GameMacro.gridRows - 1, GameMacro.gridCols - 1)) / 2;
        var place = GameMacro.PagePlaceOfBoard;
        // The tighter side decides, up to the cap: ratios of 1.5 and 1.1 give 1.1, while 1.5 and
        // 1.6 give 1.3. There is no lower limit, so a large board shrinks until it fits.
        float scale = MathF.Min(MostGrowth, MathF.Min(place.Width / width, place.Height / height));
        // Solves middle * scale + offset = place.Center, so that scaling does not push the board
        // off its centre.
        var offset = place.Center - middle * scale;
        Hero.GetCurHero()?.MoveEffects(offset, scale);
        (GameMacro.boardOffset, GameMacro.boardScale) = (offset, scale);
        GameMacro.PutOnBoard(board);
    }

    protected virtual Vector2 GenerateEntryPos()
    {
        // The upper bounds must be excluded from the draw, since these numbers index gridList,
        // which has just gridRows rows of gridCols cells.
        var entry = new Vector2(Chance.Rules.Range(0, GameMacro.gridRows), Chance.Rules.Range(0, GameMacro.gridCols));
        GridBase.SetOccupancyByType(entry, GridOccupancyType.eOccupancyAlone);
        return GameData.entryVector = entry;
    }

    /// <summary>Far from the entry both ways. Half the rows are the measure for columns too.</summary>
    protected virtual Vector2 GenerateExitPos(Vector2 entry)
    {
        int half = GameMacro.gridRows / 2;
        var exit = new Vector2(Far((int)entry.X, half, GameMacro.gridRows), Far((int)entry.Y, half, GameMacro.gridCols));
        GridBase.SetOccupancyByType(exit, GridOccupancyType.eOccupancyAlone);
        return GameData.exitVector = exit;
    }

    /// <summary>In the middle of the board, or beside it when the hero comes in there.</summary>
    private static Vector2 KeepHolePos(Vector2 entry)
    {
        var hole = new Vector2(GameMacro.gridRows / 2, GameMacro.gridCols / 2);
        // One column to the left: on 8 rows and 6 columns the hole is (4, 3), or (4, 2) if the
        // hero enters at (4, 3). This needs at least two columns.
        if (hole == entry) hole -= Vector2.UnitY;
        GridBase.SetOccupancyByType(hole, GridOccupancyType.eOccupancyAlone);
        GameData.holeVector = hole;
        return hole;
    }

    /// <summary>Marks the cells that belong to the entry and the exit; null where there is none.</summary>
    protected virtual void InitGridList(Vector2? entry, Vector2? exit)
    {
        // Rows are appended to a list that lives as long as the scene, so this must run once per
        // scene. GameData gets the same list, not a copy.
        for (int row = 0; row < GameMacro.gridRows; row++) gridList.Add(new bool[GameMacro.gridCols]);
        // OfType drops the nulls. Only the entry brings its eight neighbours along; the exit is
        // marked alone. The neighbours must lie on the board, or the indexing below throws.
        List<Vector2> kept = [.. new[] { entry, exit }.OfType<Vector2>(), .. entry is { } door ? GridWork.Get8GridPosList(door) : []];
        foreach (var cell in kept) gridList[(int)cell.X][(int)cell.Y] = true;
        GameData.gridList = gridList;
    }

    protected virtual void InitGrids()
    {
        var entry = GenerateEntryPos();
        var exit = GameData.IsPreBossScene() ? KeepHolePos(entry) : GenerateExitPos(entry);
        InitGridList(entry, exit);
        entryGrid = null;
        // Renewed before the loop, because GenerateCover adds each cover to it.
        GameData.maskList = [];
        foreach (var cell in AllCells())
        {
            GenerateGridBg(cell);
            var cover = GenerateCover(cell);
            if (cell == entry) entryGrid = cover;
            else if (cell == exit) GenerateExit(cover, cell);
        }
        // Waits until the loop has ended, so that all tiles and covers stand when the entry is
        // clicked open.
        OpenEntry();
        GameData.AddUsableGrid(entry);
    }

    protected void OpenEntry()
    {
        // Does nothing when entryGrid is null, as on a board without covers.
        entryGrid?.Show(GridState.eUnblock);
        entryGrid?.TriggerClick();
    }

    protected static SceneObject Layer(SceneObject root, string name, int depth)
    {
        var layer = root.AddNode(name);
        layer.Add(new Panel { Depth = depth });
        return layer;
    }

    /// <summary>The wall around the board.</summary>
    protected void DrawFrame(string frame)
    {
        const float rim = 9;
        float width = GameMacro.gridCols * GameMacro.gridWidth, height = GameMacro.gridRows * GameMacro.gridHeight;
        var middle = (GridBase.GetPositionInGameScene(0, 0) + GridBase.GetPositionInGameScene(GameMacro.gridRows - 1, GameMacro.gridCols - 1)) / 2;
        wallParent.AddFrame(frame, middle.X, middle.Y, width + 2 * rim, height + 2 * rim);
    }

    protected static IEnumerable<Vector2> AllCells()
    {
        // Runs lazily and reads the size at each step, so the size must not change while a caller
        // is still looping.
        for (int row = 0; row < GameMacro.gridRows; row++)
        {
            for (int col = 0; col < GameMacro.gridCols; col++) yield return new Vector2(row, col);
        }
    }

    protected MaskGrid GenerateCover(Vector2 cell)
    {
        var cover = Place("mask_new", MaskGrid.GetGridObjName((int)cell.X, (int)cell.Y), GetLayer(BoardLayer.Covers), cell).Need<MaskGrid>();
        cover.MatrixPos = cell;
        GameData.maskList.Add(cover);
        return cover;
    }

    /// <summary>The floor before the boss has no exit but the hole that opens when all are dead.</summary>
    protected virtual void GenerateExit(MaskGrid? grid, Vector2 cell)
    {
        if (GameData.IsPreBossScene()) return;
        // With a cover, the door starts inactive and is bound to that cover as its bindObject;
        // without one it is active at once.
        var door = Place("portal", Portal.GetPortalObjName((int)cell.X, (int)cell.Y), GetLayer(BoardLayer.Things), cell, isActive: grid is null);
        if (grid != null) (grid.bindObject, grid.bindType) = (door, MaskGridBindType.eDoor);
        var portal = door.Need<Portal>();
        portal.MatrixPos = cell;
        portal.SetType(DoorType.eExit);
        GameData.exitPortal = portal;
        // Holds the cover over the portal, not the portal itself, and is null when there is no
        // cover.
        PortalEyeSkill.portal = grid;
    }

    protected virtual void GenerateGridBg(Vector2 cell)
    {
        var tile = Place("grid", TileGrid.GetGridObjName((int)cell.X, (int)cell.Y), GetLayer(BoardLayer.Tiles), cell).Need<TileGrid>();
        tile.MatrixPos = cell;
        tile.gridSprite.Depth = (int)cell.X;
        // The number is padded to three digits, so 7 gives map_002_opened_007. Pictures are drawn
        // from Chance.Looks and positions from Chance.Rules, so a change of pictures here uses up
        // no draw of the rules.
        tile.gridSprite.SpriteName = $"map_002_opened_{Chance.Looks.Range(1, FloorPictures + 1):000}";
    }

    /// <summary>
    /// Draws from the side of the board that lies at least half away. With size 8 and half 4, from
    /// 6 draws below 2, and from 1 draws from 5 up. From 4 asks for Range(8, 8), which has no room,
    /// and the Min holds the result at 7.
    /// </summary>
    private static int Far(int from, int half, int size) =>
        Math.Min(from - half > 0 ? Chance.Rules.Range(0, from - half) : Chance.Rules.Range(from + half, size), size - 1);

    private static SceneObject Place(string template, string name, SceneObject layer, Vector2 cell, bool isActive = true)
    {
        var made = Templates.Instantiate(GameData.GetBattlePrefabPath(template), layer, isActive);
        made.Name = name;
        made.Position = GridBase.GetPositionInGameScene((int)cell.X, (int)cell.Y);
        return made;
    }
}
