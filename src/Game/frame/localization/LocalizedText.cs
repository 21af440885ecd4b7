using Gorvath.Engine;

namespace Gorvath;

/// <summary>Keeps a label at the text of its key.</summary>
public sealed class LocalizedText : Component, ILocalized
{
    public required string Key { get; set; }

    public void OnLocalize() => Owner.Need<Label>().Text = Localization.Get(Key);
}
