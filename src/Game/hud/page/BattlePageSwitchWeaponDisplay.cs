/*
 * Flashes the drawn weapon over the buttons by fading it in and out again. Build assembles the
 * node, and Show sets the pictures and starts two tweens of equal length, one for the background
 * and one for the item. Only the background tween reports its end: OnTweenEnd runs first at full
 * opacity, where it turns both tweens round, and again at zero, where it hides the node. The node
 * starts hidden, so Show has to activate it.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Shows for a moment which weapon the hero has drawn.</summary>
public sealed class BattlePageSwitchWeaponDisplay : Component
{
    /// <summary>
    /// Keyed by quality; one that is missing here keeps the background of the previous showing.
    /// </summary>
    private static readonly Dictionary<EquipQuality, string> slotBgName = new()
    {
        [EquipQuality.eNormal] = "bag_grid_bg",
        [EquipQuality.eMagic] = "bag_grid_blue_bg",
        [EquipQuality.eRare] = "bag_grid_purple_bg",
        [EquipQuality.eUnique] = "bag_grid_orange_bg",
    };

    public required Sprite bgSprite, equipSprite, maskSPrite;
    public required AlphaTween bgTweenAlpha, equipTweenAlpha;

    public static SceneObject Build(float size)
    {
        const float seconds = 0.45f;
        var root = new SceneObject("switch_display");
        root.Add<Panel>(); // above all buttons around it
        var ground = root.AddSprite("bag_grid_bg", 0, 0, size, size);
        var item = root.AddSprite("slot_bg_none", 0, 0, size * 0.75f, size * 0.75f);
        var display = root.Add(new BattlePageSwitchWeaponDisplay
        {
            bgSprite = ground,
            equipSprite = item,
            maskSPrite = root.AddFrame("btn_shift_1", 0, 0, size, size),
            bgTweenAlpha = ground.Owner.Add(new AlphaTween { Duration = seconds, Easing = Easing.Out }),
            equipTweenAlpha = item.Owner.Add(new AlphaTween { Duration = seconds, Easing = Easing.Out }),
        });
        // Set after both tweens exist, since OnTweenEnd drives the two together.
        display.bgTweenAlpha.Finished = display.OnTweenEnd;
        return root;
    }

    /// <param name="equipAttr">What the main hand holds now; nothing is shown for an empty one.</param>
    public void Show(EquipAttribute? equipAttr)
    {
        // Comes before the test for null, so the mask follows the weapon set even when the hand is
        // empty.
        ChangeMask();
        if (equipAttr is null) return;
        Owner.SetActive(true);
        equipSprite.SpriteName = equipAttr.spriteName;
        bgSprite.SpriteName = slotBgName.GetValueOrDefault(equipAttr.quality, bgSprite.SpriteName);
        foreach (var tween in (AlphaTween[])[bgTweenAlpha, equipTweenAlpha])
        {
            // Starts over from the beginning, even if the last showing is still fading.
            tween.Reset();
            tween.PlayForward();
        }
    }

    public void ChangeMask() => maskSPrite.SpriteName = Hero.GetCurHero() is { isUsingBackupEquip: true } ? "btn_shift_2" : "btn_shift_1";

    public void OnTweenEnd()
    {
        if (bgTweenAlpha.Progress == 0)
        {
            Owner.SetActive(false);
            return;
        }
        bgTweenAlpha.PlayReverse();
        equipTweenAlpha.PlayReverse();
    }

    protected override void OnCreated() => Owner.SetActive(false);
}
