using Gorvath.Engine;

namespace Gorvath;

/// <summary>What a dead monster leaves: a box, or just a pile of coins.</summary>
public sealed class TreasureBoxMainGame : GridBase
{
    private const float OpenSeconds = 0.25f;

    /// <summary>Ends early with a box that sinks.</summary>
    private static TimedTask? opening;

    public readonly TreasureBoxAttr attr = new();
    public required Sprite boxSprite;

    /// <summary>Some box is between its click and its window.</summary>
    public static bool isOpeningBox => opening is { IsRunning: true };

    private bool IsPile => attr is { equipList.Count: 0, tokenCoins: 0 };

    protected override string About => IsPile ? "bt_coins" : "bt_box";

    private string Closed => attr.isAdvanceBox ? "box_gold" : "box";

    public static string GetTreasureObjName(int row, int col) => CellNames.Of("treasure_box_", row, col);

    public override void OnLeftClick()
    {
        if (isOpeningBox) return;
        if (!IsPile)
        {
            opening = Run(Open());
            return;
        }
        SkillFxManager.ShowMoneyFly(Owner.Position, attr.coinNum, true);
        EventManager.CheckEventTriggerByType(QuestEventType.eOnTheRoadToRich);
        TakeAway();
    }

    /// <summary>Nothing is left in it.</summary>
    public void TakeAway()
    {
        Leave();
        Owner.Destroy();
    }

    /// <summary>The window's answer: 1 takes all. What stays can be fetched later.</summary>
    public void onTreasureBoxBtnClick(int index)
    {
        var before = new Tally();
        bool isEmpty = index == 1 && Hero.GetCurHero() is { } hero && hero.PickUpTreasureBox(attr);
        before.Tell();
        if (!isEmpty)
        {
            boxSprite.SpriteName = Closed;
            return;
        }
        Leave();
        LieAbout();
    }

    protected override void OnStarted() => boxSprite.SpriteName = IsPile ? "money_icon_shadow" : Closed;

    /// <summary>The open box stays as a picture on the floor: whoever comes there later stands on it, and takes the clicks.</summary>
    private void LieAbout()
    {
        Enabled = false;
        Owner.Get<HitBox>()?.Remove();
        boxSprite.Depth = GameMacro.gridRows; // above the tiles
        boxSprite.Tone = PictureTone.Spent;
        if (GameData.GetLayerByName(BoardLayer.Tiles) is { } floor) Owner.SetParent(floor);
    }

    private void Leave()
    {
        RemoveOccupancy();
        FreeCell();
    }

    private IEnumerator<Wait> Open()
    {
        AudioManager.GetInstance()?.PlayPickBox();
        boxSprite.SpriteName = Closed + "_open";
        SkillFxManager.ShowOpenBoxFx(Owner.Position);
        yield return Wait.Seconds(OpenSeconds);
        CommonTooltip.Instance?.ShowTreasureBox(true, this);
    }
}
