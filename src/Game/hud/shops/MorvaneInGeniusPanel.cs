using Gorvath.Engine;

namespace Gorvath;

/// <summary>Stones that a tattoo asks for.</summary>
public sealed class MorvaneInGeniusPanel : Component
{
    public SceneStarType type;
    public SceneStarSubType subType;
    public required Sprite runeSprite;
    public required Label numberLabel;

    public void Init() => runeSprite.SpriteName = MorvaneMono.GetMorvaneSpriteName(type, subType, false);

    /// <param name="num">How many the hero has, and how many it takes.</param>
    public void RefreshNumber(string num)
    {
        Init();
        numberLabel.Text = num;
    }
}
