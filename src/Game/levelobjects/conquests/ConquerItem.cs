using Gorvath.Engine;

namespace Gorvath;

/// <summary>A conquest lies on a cell: who takes it can play under its rule from now on.</summary>
public sealed class ConquerItem : GridBase
{
    /// <summary>Seconds: between two gleams, and how long each takes.</summary>
    private const float flowDelayTime = 2, flowTime = 0.5f;

    public ConquerType type;
    public required Sprite sprite, shine;
    public ConquerAttribute? conquerAttr;

    private float mFlowTimeDelayCount, mFlowTimeCount;

    public static string GetConquerObjName(int row, int col) => CellNames.Of("conquer_", row, col);

    public override void OnLeftClick()
    {
        conquerAttr?.Change2Unlock(true);
        ConquerManager.isDroped.Keep();
        GameData.conquerBaseMap = ConquerAttribute.GetConquerMap();
        SteamWork.SmallSaveCloudData();
        Owner.SetActive(false);
        RemoveOccupancy();
        FreeCell();
        AudioManager.GetInstance()?.PlayPropGetSound();
        CommonTooltip.Instance?.ShowNews(Localization.Get("at_get_conquer"), 3, isLasting: true);
    }

    /// <summary>Its rule alone would read like that of a trap.</summary>
    public override void OnRightClick() => CommonTooltip.Instance?.ShowBattleItem(
        true, conquerAttr?.name ?? "", $"{Localization.Get("bt_conquer_free")}\n{conquerAttr?.detail}", sprite.SpriteName);

    protected override void OnStarted()
    {
        conquerAttr = GameData.conquerBaseMap?.GetValueOrDefault(type);
        OpenAround();
    }

    protected override void OnStep()
    {
        mFlowTimeDelayCount += Clock.Delta;
        if (mFlowTimeDelayCount >= flowDelayTime) mFlowTimeCount += Clock.Delta;
        if (mFlowTimeCount > flowTime) mFlowTimeDelayCount = mFlowTimeCount = 0;
        shine.Alpha = MathF.Sin(mFlowTimeCount / flowTime * MathF.PI);
    }
}
