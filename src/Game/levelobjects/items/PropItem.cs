using Gorvath.Engine;

namespace Gorvath;

/// <summary>A prop that lies on a cell. On a full bar it changes places with the last one there.</summary>
public sealed class PropItem : GridBase
{
    private const float ShineEvery = 2.5f, ShineSeconds = 0.5f;

    public PropType propType;

    /// <summary>A row of its own, since it counts the uses of this one prop.</summary>
    public PropAttribute? propAttr;
    public required Sprite sprite;

    /// <summary>Light behind it that comes and goes, on all props at once.</summary>
    public required Sprite shine;

    public static string GetPropObjName(int row, int col) => CellNames.Of("prop_", row, col);

    public static PropAttribute? GetPropAttrByType(PropType type) => GameData.propMap?.GetValueOrDefault(type);

    public override void OnLeftClick()
    {
        if (Hero.GetCurHero() is null || propAttr is null) return;
        string propName = propAttr.name;
        if (PropUIManager.AddProp(propAttr, propAttr.leftCount))
        {
            AudioManager.GetInstance()?.PlayPropGetSound();
            Owner.SetActive(false);
            FreeCell();
        }
        else if (PropUIManager.ReplaceProp(propAttr) is { } dropped)
        {
            propAttr = dropped;
            sprite.SpriteName = dropped.spriteNameShade;
            AudioManager.GetInstance()?.PlayPropGetSound();
            CommonTooltip.Instance?.ShowToast(string.Format(Localization.Get("at_prop_dropped"), dropped.name, propName), 4, false);
        }
        else UI.Refuse(Owner);
    }

    public override void OnRightClick() => CommonTooltip.Instance?.ShowPropTip(true, propAttr, needDrop: false, useCount: propAttr?.leftCount ?? 0);

    protected override void OnStarted()
    {
        propAttr = GetPropAttrByType(propType)?.DeepClone<PropAttribute>();
        if (propAttr != null) propAttr.leftCount = propAttr.destroyCounter;
        OpenAround();
    }

    protected override void OnStep()
    {
        float since = (float)(Clock.Time % ShineEvery) - (ShineEvery - ShineSeconds);
        shine.Alpha = since > 0 ? MathF.Sin(since / ShineSeconds * MathF.PI) : 0;
    }
}
