/*
 * Draws a stone by grade and kind, and lets the hero pick it up. The same object serves as a stone
 * on a cell and as a plain picture: isInScene decides which, for the left click as for shadow,
 * light, rune and the effect of appearing. It must be set, with type and subType, before OnStarted
 * reads them.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>A stone on a cell, until the hero picks it up or leaves the floor.</summary>
public sealed class MorvaneMono : GridBase
{
    /// <summary>
    /// Kinds count from 1 up to this, and the sprites go on from grade to grade in steps of it.
    /// </summary>
    private const int KindsOfGrade = 3;
    private const float AppearSeconds = 0.8f;

    private static readonly Color
        copperStarColor = new(124, 56, 0, 189), silverStarColor = new(107, 141, 147, 190), goldStarColor = new(255, 179, 0, 157);

    public SceneStarType type;
    public SceneStarSubType subType;

    /// <summary>It lies on a floor; else it is just a picture.</summary>
    public bool isInScene;
    public required Sprite shadowSprite, runeSprite;

    /// <summary>Its colour tells the grade.</summary>
    public required Sprite lightFx;

    /// <summary>
    /// DisappearinglScene finds the stone by this name when its cell sinks, so it must be the name
    /// given at the drop.
    /// </summary>
    public static string GetMorvaneObjName(int row, int col) => CellNames.Of("morvane_", row, col);

    /// <summary>Empty for a stone that does not exist.</summary>
    public static string GetMorvaneSpriteName(SceneStarType grade, SceneStarSubType kind, bool isLittle)
    {
        // Silver has place 1, so silver of kind 2 gives 2 + 3 * 1 = 5 and "morvane_05"; gold of
        // kind 3 gives 9, the highest.
        int place = grade switch { SceneStarType.eCopper => 0, SceneStarType.eSilver => 1, SceneStarType.eGold => 2, _ => -1 };
        if (place < 0 || (int)kind is < 1 or > KindsOfGrade) return "";
        return $"{(isLittle ? "morvane_little_0" : "morvane_0")}{(int)kind + KindsOfGrade * place}";
    }

    /// <summary>Its grade and its shape; both are asked for.</summary>
    public static string NameOf(SceneStarType grade, SceneStarSubType kind) => string.Format(
        Localization.Get(grade switch { SceneStarType.eGold => "cm_stone_gold", SceneStarType.eSilver => "cm_stone_silver", _ => "cm_stone_copper" }),
        Localization.Get(kind switch { SceneStarSubType.eTypeI => "cm_stone_rune", SceneStarSubType.eTypeII => "cm_stone_gem", _ => "cm_stone_shard" }));

    public static Color GetStarColor(SceneStarType grade) => grade switch
    {
        SceneStarType.eCopper => copperStarColor,
        SceneStarType.eSilver => silverStarColor,
        SceneStarType.eGold => goldStarColor,
        _ => Color.White,
    };

    public override void OnLeftClick()
    {
        if (!isInScene) return;
        AudioManager.GetInstance()?.PlayPickUpMorvane();
        MorvaneManager.PickUpMorvane(type, subType, 1);
        // The cell is given back while the object still exists; Destroy comes after.
        RemoveOccupancy();
        FreeCell();
        Owner.Destroy();
        SteamWork.UnlockAchievement(AchType.eACH49);
        EventManager.CheckEventTriggerByType(QuestEventType.eBurningScroll);
    }

    public override void OnRightClick() =>
        CommonTooltip.Instance?.ShowBattleItem(true, NameOf(type, subType), Localization.Get("bt_morvane_detail"), runeSprite.SpriteName);

    protected override void OnStarted()
    {
        shadowSprite.Owner.SetActive(isInScene);
        lightFx.Owner.SetActive(isInScene);
        lightFx.Color = GetStarColor(type);
        // A picture gets an empty rune name here, so a sprite set before this runs is lost.
        runeSprite.SpriteName = isInScene ? GetMorvaneSpriteName(type, subType, false) : "";
        if (isInScene) SkillFxManager.ShowMorvaneAppear(Owner.Position)?.DestroyAfter(AppearSeconds);
    }
}
