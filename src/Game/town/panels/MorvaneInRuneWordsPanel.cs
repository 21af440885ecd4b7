/*
 * Shows the icon of one kind of stone and how many of it GameData.starList holds, dimmed when
 * there are none.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>How many stones of one kind the player has for rune words.</summary>
public sealed class MorvaneInRuneWordsPanel : Component
{
    private const float Missing = 0.3f;

    public SceneStarType type;
    public SceneStarSubType subType;
    public required Sprite icon;
    public required Label numberLabel;

    /// <summary>
    /// Needs type and subType to be set first, since both the icon and the count come from them.
    /// </summary>
    public void Init()
    {
        icon.SpriteName = MorvaneMono.GetMorvaneSpriteName(type, subType, false);
        RefreshNumber();
    }

    public void RefreshNumber()
    {
        int held = UserStarsAttribute.GetStarNumsBySubType(GameData.starList, type, subType);
        numberLabel.Text = $"{held}";
        icon.Alpha = held > 0 ? 1 : Missing;
    }
}
