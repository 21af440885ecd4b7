using Gorvath.Engine;

namespace Gorvath;

/// <summary>Names a value in the language of the moment.</summary>
public sealed class StatName : Component
{
    public required LocalizationType type;

    protected override void OnEnabled() => Owner.Need<Label>().Text = GameData.localizationMap?.GetValueOrDefault(type) ?? "";
}
