/*
 * Shows one state of the hero as a small picture with a number, answers hovering with a tip and a
 * click with the hero's sheet. Build assembles the object under a row, and its caller then writes
 * the state into it. The icon holds only the kind of state: OnStep and Tell ask BuffIcon or
 * DebuffIcon anew, so a changed count needs no call to the icon.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>The icon of a state; a click opens the hero's sheet at it.</summary>
public sealed class BuffDebuffIconMono : Component, IPointerTarget
{
    private const float Size = 16;

    /// <summary>The one clicked last, until the sheet closes.</summary>
    public static BuffDebuffIconMono? currentClick;

    /// <summary>
    /// Decides which of the two types below is read; the other keeps its default and is ignored by
    /// count, texts and tip.
    /// </summary>
    public bool isDebuff;
    public ActorBuffState buffType;
    public ActorDebuffState debuffType;
    public required Label countLabel;

    private int Count => isDebuff ? DebuffIcon.GetDebuffCount(debuffType) : BuffIcon.GetBuffCount(buffType);

    private bool IsCounted => isDebuff
        ? DebuffInfoAttribute.GetInfoByType(debuffType) is { showCount: true }
        : BuffInfoAttribute.GetInfoByType(buffType) is { showCount: true };

    public static BuffDebuffIconMono Build(SceneObject row, string sprite, string name)
    {
        // The lambda hands the component out through this local, so Make has to run it before it
        // returns.
        BuffDebuffIconMono? made = null;
        Templates.Make(() =>
        {
            var icon = new SceneObject(name);
            icon.Add(new Sprite(sprite, Size, Size));
            icon.Add<HitBox>();
            icon.Add(new ScaleTween { From = new(1.8f), Duration = 0.25f, Easing = Easing.Out, PlaysAtOnce = true });
            made = icon.Add(new BuffDebuffIconMono { countLabel = icon.AddText("", TextKind.Number, 6, -5) });
            icon.Add(new HoverTip { Text = made.Tell });
            return icon;
        }, row);
        return made!;
    }

    public void OnClick()
    {
        // Set before the sheet opens, so that it is in place while the sheet is being filled.
        currentClick = this;
        CommonTooltip.Instance?.ShowHeroStatus(true);
    }

    void IPointerTarget.OnPointerClick(int button) => OnClick();

    protected override void OnStep() => countLabel.Text = IsCounted ? $"{Count}" : "";

    private string Tell() => isDebuff
        ? HoverTip.Compose(DebuffIcon.GetDebuffName(debuffType), DebuffIcon.GetDeBuffDetail(debuffType))
        : HoverTip.Compose(BuffIcon.GetBuffName(buffType), BuffIcon.GetBuffDetail(buffType));
}
