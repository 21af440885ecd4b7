/*
 * Represents one hero in the strip and keeps his picture, name and lock in step with his data. The
 * template comes from Build, and MainSceneSelectHeroPanel then sets index and assigns heroAttr
 * each time it reads the heroes. A click only sets the panel's Select, which lights or darkens
 * selectSprite.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>A hero in the carousel.</summary>
public sealed class MainSceneHeroButton : Component
{
    /// <summary>As high as the strip, and narrower than a place in it.</summary>
    internal static readonly Vector2 CardSize = new(84, 96);

    public required MainSceneSelectHeroPanel heroPanel;
    public required Sprite selectSprite, avatar, lockSprite;
    public required Label nameLabel;

    /// <summary>The place in the strip.</summary>
    public int index;

    private HeroAttrClone? attr;
    private bool mCommingSoon;

    public bool isLock
    {
        // The lock picture's active state is the only store of this value, so whoever toggles that
        // picture directly also changes the answer.
        get => lockSprite.Owner.IsActive;
        set
        {
            lockSprite.Owner.SetActive(value);
            avatar.Color = value ? Color.Hex(0x8a80a0) : Color.White;
        }
    }

    /// <summary>A place for somebody who has not come yet; he can't be chosen.</summary>
    public bool CommingSoon
    {
        get => mCommingSoon;
        set
        {
            mCommingSoon = value;
            // Works one way: setting false doesn't bring back the avatar or the name.
            if (!value) return;
            avatar.Owner.SetActive(false);
            nameLabel.Text = "?";
        }
    }

    public HeroAttrClone? heroAttr
    {
        get => attr;
        set
        {
            // The same object may be assigned again after it has changed; the card is redrawn
            // without a comparison, and buying a hero relies on that.
            attr = value;
            // Null clears the data but leaves the old picture, name and lock on the card.
            if (value is null) return;
            (avatar.SpriteName, nameLabel.Text, isLock) = (value.selectAvatarName, value.actorName, !value.isUnlock);
        }
    }

    public void OnClick() => heroPanel.Select = this;

    /// <summary>The template "hero card".</summary>
    internal static SceneObject Build(MainSceneSelectHeroPanel panel)
    {
        var card = new SceneObject("hero_base");
        var button = card.Add(new Sprite("frame_row", CardSize.X, CardSize.Y) { IsSliced = true }).MakeButton();
        var chosen = card.AddFrame("frame_row_on", 0, 0, CardSize.X, CardSize.Y);
        var avatar = card.AddSprite("hero_5_card", 0, 9, 62, 62);
        var name = card.AddText("", TextKind.Value, 0, -35);
        name.Style = name.Style with { Fit = TextFit.Shrink, Width = CardSize.X - 8, MaxLines = 1, Align = TextAlign.Center };
        var hero = card.Add(new MainSceneHeroButton
        {
            heroPanel = panel,
            selectSprite = chosen,
            avatar = avatar,
            lockSprite = card.AddSprite("mark_lock", 26, -16, 18, 18),
            nameLabel = name,
        });
        chosen.Owner.SetActive(false);
        // The button is made before the component whose method it calls, so the handler is
        // attached last.
        button.Clicked = hero.OnClick;
        return card;
    }
}
