using Gorvath.Engine;

namespace Gorvath;

/// <summary>
/// A device that helps once. A click asks what it needs to be asked and then calls <see cref="Use"/>; a rule class says in
/// <see cref="Work"/> what happens.
/// </summary>
public abstract class AuxiliaryBase : GridBase
{
    private const int PointsOfFloor = 5;

    public AuxiliaryType type;
    public AuxiliaryAttribute? auxiliaryAttr;
    public required Sprite sprite;

    /// <summary>How it looks afterwards; without one it becomes like the floor.</summary>
    public string usedSprite = "";

    /// <summary>Shines while it gives.</summary>
    public SceneObject? fxObj;

    /// <summary>Its one use is spent.</summary>
    public bool isUsed;

    /// <summary>The player has read about this kind, in this run or an earlier one.</summary>
    public bool hasStartShowed = true;

    /// <summary>Its gift lasts: it stays as it was, and lit.</summary>
    protected virtual bool GoesOn => false;

    public static string GetAuxiliaryObjName(int row, int col) => CellNames.Of("auxiliary_", row, col);

    public static void StatisticsAuxiliary()
    {
        DataStatistics.data.usedAuxiliaries++;
        DataStatistics.data.auxiliarySores -= PointsOfFloor * GameData.GetCurrentLevel();
    }

    public override void OnLeftClick()
    {
        if (isUsed || Hero.GetCurHero() is not { } hero) return;
        if (CommonTooltip.IsMeant(!IsOfUse(hero), this, Owner)) Ask();
    }

    public override void OnRightClick()
    {
        if (auxiliaryAttr is { } row) CommonTooltip.Instance?.ShowBattleItem(true, row.name, row.detail, sprite.SpriteName, isNew: !hasStartShowed);
    }

    /// <summary>There is something that it could help with: else he is warned, since it has only one use.</summary>
    protected virtual bool IsOfUse(Hero hero) => true;

    protected virtual void Ask() => Use();

    protected void Use()
    {
        if (isUsed || Hero.GetCurHero() is not { } hero) return;
        isUsed = true;
        if (usedSprite != "") sprite.SpriteName = usedSprite;
        else if (!GoesOn) sprite.Tone = PictureTone.Spent;
        Work(hero);
        fxObj?.SetActive(true);
        StatisticsAuxiliary();
    }

    protected virtual void Work(Hero hero) { }

    /// <summary>The first of its kind explains itself. Those that only the hero's death uncovers don't.</summary>
    protected override void OnStarted()
    {
        auxiliaryAttr = GameData.auxiliaryBaseMap?.GetValueOrDefault(type);
        if (Hero.GetCurHero() is { state: ActorState.eDied }) return;
        if (auxiliaryAttr is { isShowed: false } row)
        {
            hasStartShowed = false;
            OnRightClick();
            hasStartShowed = true;
            row.Change2Showed(true);
        }
        OpenAround();
    }
}
