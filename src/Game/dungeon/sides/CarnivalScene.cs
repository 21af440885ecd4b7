/*
 * Runs a timed board of coins and bombs. OnStarted lays it out and takes the start time, then
 * OnStep calls CountDown until the time or the coins are used up. Coins and bombs lower the static
 * coinsCount themselves, and CountDown compares it with zero. The way out is SideView.Leave, after
 * which HelpBehavior tells the catch as the difference between two readings of the purse.
 */
using System.Globalization;
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Ten seconds to grab coins between bombs. It ends by itself.</summary>
public sealed class CarnivalScene : SideScene<CarnivalScene>
{
    public const string Template = "carnival_scene";

    private const float durationTime = 10;

    private const int Bombs = 3, CoinWorth = 5;
    private const float BombRate = 0.95f, FirstFuse = 4, Hurry = 3, FlightSeconds = 1.2f;

    /// <summary>Coins that can still be had.</summary>
    public static int coinsCount;

    private readonly Sprite clock;
    private readonly Label leftTime;
    private SoundSource? tiktokSound;
    private float startTime;
    private int purse;
    private bool isStart;

    private static int Purse => GameData.userProperty?.goldCoins ?? 0;

    private CarnivalScene(SceneObject root) : base(root, "room_carnival")
    {
        board.Need<Newcomer>().Remove(); // there he came to be quick; only the bombs wait
        clock = GetLayer(BoardLayer.Effects).AddSprite("mark_clock", 0, 0, 20, 20);
        leftTime = clock.Owner.AddText("", TextKind.Number, 20, 0);
        leftTime.Owner.Scale = new Vector2(2);
    }

    public static SceneObject Build()
    {
        var root = new SceneObject(Template);
        root.Add(new CarnivalScene(root));
        return root;
    }

    protected override void OnStarted()
    {
        tiktokSound = AudioManager.GetInstance()?.PlayTiktok();
        // Sets the grid to five by five, so it must precede InitGrids and the reading of gridCols:
        // 5 / 2 puts the clock above column 2.
        Begin("frame_board_witch", hasFog: false);
        InitGrids();
        clock.Owner.Position = MaskGrid.Det2Pos(-1, GameMacro.gridCols / 2) - new Vector2(10, 0);
        (startTime, purse) = ((float)Clock.Time, Purse);
        isStart = true;
    }

    protected override void OnStep()
    {
        if (isStart) CountDown();
        base.OnStep();
    }

    /// <summary>Also when the run is left meanwhile.</summary>
    protected override void OnDisabled()
    {
        base.OnDisabled();
        if (tiktokSound.Exists()) tiktokSound.Owner.Destroy();
        tiktokSound = null;
    }

    protected override void InitGrids()
    {
        InitGridList(Vector2.Zero, Vector2.Zero);
        var cells = AllCells().ToList();
        cells.ForEach(GenerateGridBg);
        float fuse = FirstFuse;
        for (int i = 0; i < Bombs; i++)
        {
            // Each bomb is drawn from its own third of the list, which spreads them out. With 25
            // cells the first index lies from 0 to 7; once that cell is gone, 24 are left and the
            // second lies from 8 to 15.
            int index = Chance.Rules.Range(i * cells.Count / Bombs, (i + 1) * cells.Count / Bombs);
            if (Chance.Rules.Fraction() >= BombRate) continue;
            // The fuse grows only with a bomb that is really laid: three burn 4, 5 and 6 seconds,
            // two burn 4 and 5 whichever was left out.
            MakeBombs(cells[index], fuse++);
            cells.RemoveAt(index);
        }
        cells.ForEach(MakeCoins);
        coinsCount = cells.Count;
    }

    /// <summary>
    /// The name must be built from row and column just as the bombs ask for it, or their search
    /// misses the coin.
    /// </summary>
    private void MakeCoins(Vector2 cell) => Put<CarnivalCoinItem>("coin_item", CarnivalCoinItem.GetCoinObjName((int)cell.X, (int)cell.Y), cell).num = CoinWorth;

    private void MakeBombs(Vector2 cell, float bombTime) =>
        Put<CarnivalBombItem>("bomb_item", CellNames.Of("bomb_", (int)cell.X, (int)cell.Y), cell).bombTime = bombTime;

    private T Put<T>(string template, string name, Vector2 cell) where T : GridBase
    {
        var item = Templates.Instantiate(GameData.GetBattlePrefabPath(template), GetLayer(BoardLayer.Things)).Need<T>();
        item.Owner.Name = name;
        item.MatrixPos = cell;
        item.SetOccupancy();
        item.FitPosition();
        return item;
    }

    private void CountDown()
    {
        float left = durationTime - ((float)Clock.Time - startTime);
        if (left > 0 && coinsCount > 0)
        {
            string text = Rates.Up(left).ToString(CultureInfo.InvariantCulture);
            if (text != leftTime.Text) Log.Info($"time rest =>{left}");
            leftTime.Text = text;
            leftTime.Color = left > Hurry ? UI.Cream : UI.Worse;
            return;
        }
        // Cleared before leaving, so that no later step can end the game a second time.
        isStart = false;
        coinsCount = 0;
        SideView.Leave();
        // HelpBehavior carries the wait, because this board has just been hidden by Leave.
        HelpBehavior.GetInstance()?.Run(TellCatch(purse));
    }

    /// <summary>As soon as the last coins have landed.</summary>
    private static IEnumerator<Wait> TellCatch(int before)
    {
        yield return Wait.Seconds(FlightSeconds);
        if (Purse > before) CommonTooltip.Instance?.ShowNews($"[8cec8a]{Localization.Get("cm_tally_coins")} +{Purse - before}[-]", 3);
    }
}
