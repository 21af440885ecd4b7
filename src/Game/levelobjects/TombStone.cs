using Gorvath.Engine;

namespace Gorvath;

/// <summary>Marks the floor where an earlier hero fell, and keeps what he left.</summary>
public sealed class TombStone : GridBase
{
    /// <summary>How often a vampire has found the tombstone of a witch.</summary>
    public static int vampireFindWitchCount;

    /// <summary>The stone stands on this floor. Whoever continues the floor finds it again.</summary>
    public static bool isPlaced;

    public required Sprite sprite;
    public HeroGiftInfo? gift;

    static TombStone() => GameData.onClearByLevel += static () => isPlaced = false;

    protected override string About => "bt_tomb_stone";

    /// <summary>The hero has passed by, and won't come back.</summary>
    public static void LeaveBehind()
    {
        if (isPlaced) Preferences.SetInt("diedLevel", 0);
        isPlaced = false;
    }

    public override void OnLeftClick()
    {
        if (gift is null) return;
        gift.equip1?.InitEquipInfo();
        gift.equip2?.InitEquipInfo();
        CommonTooltip.Instance?.ShowTombStoneTip(true, gift.hp, gift.mp, gift.equip1, gift.equip2, this);
    }

    /// <summary>The gift is taken.</summary>
    public void TakeAway()
    {
        RemoveOccupancy();
        FreeCell();
        Owner.Destroy();
    }

    protected override void OnStarted()
    {
        OpenAround();
        if (Hero.GetCurHero() is not { state: not ActorState.eDied } hero) return;
        string stored = Preferences.GetString("HeroGift", "");
        gift = stored == "" ? null : HeroGiftInfo.ParseToObject(CommonUtils.DecryptData(stored));
        if (gift is null) return;
        if (hero.heroType == HeroType.eVampire && gift.type == HeroType.eWitch) vampireFindWitchCount++;
        if (vampireFindWitchCount > 2) GameData.SetCondState(QuestEventCondType.eFindWitchBody_GT_3, true);
        Log.Info($"VampireFindWitchCount => {vampireFindWitchCount}");
        EventManager.CheckEventTriggerByType(QuestEventType.eAwaken);
    }
}
