using Gorvath.Engine;

namespace Gorvath;

// What a right click tells. It does nothing else, whatever the left one does.
public partial class GridBase
{
    /// <summary>The key of its name; with "_detail" behind it, that of what there is to know. Null for what speaks for itself.</summary>
    protected virtual string? About => null;

    /// <summary>What there is to know.</summary>
    protected virtual string Detail => Localization.Get(About + "_detail");

    public virtual void OnRightClick()
    {
        if (About is { } key) CommonTooltip.Instance?.ShowBattleItem(true, Localization.Get(key), Detail, Picture);
    }

    /// <summary>The answer to a left click that does nothing, and the reason.</summary>
    protected void Refuse(string? words)
    {
        UI.Refuse(Owner);
        if (!string.IsNullOrEmpty(words)) CommonTooltip.Instance?.ShowToast(words, 3, false);
    }

    /// <summary>What it looks like now.</summary>
    private string Picture =>
        Owner.All<Sprite>().FirstOrDefault(static one => one.IsOn && !one.SpriteName.StartsWith("fx_", StringComparison.Ordinal))?.SpriteName ?? "";
}
