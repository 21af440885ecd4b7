using Gorvath.Engine;

namespace Gorvath;

/// <summary>A place on the skill bar.</summary>
public abstract class SkillUIBase : UIBase, IPointerTarget
{
    private const float LeastAlpha = 0.5f, AlphaRange = 0.2f; // of the round counter

    public SkillBase? skill;

    /// <summary>Rounds that the skill still runs.</summary>
    public required Label countLabel;
    public required Sprite countSprite;

    /// <summary>Covers the skill while none can be used.</summary>
    public required Sprite disableSprite;
    public required UIButton imageButton;

    static SkillUIBase() => GameData.onClearByLevel += static () => SetSkillEnable(true);

    /// <summary>Switches the whole bar: a silenced hero can't cast.</summary>
    public static void SetSkillEnable(bool enable)
    {
        isEnable = enable;
        SkillPanel.mInstance.OrNone()?.SetSkillEnable(enable);
    }

    /// <summary>The pointer; keys and the pad go straight to <see cref="OnLeftClick"/>.</summary>
    public void OnClick(int button)
    {
        if (BackpackInit.isOpen || !Round.IsAtRest) return;
        if (button == Input.LeftButton) OnLeftClick();
        else if (button == Input.RightButton) OnRightClick();
    }

    public void OnLongPress() => OnRightClick();

    /// <summary>Casts the skill.</summary>
    public abstract void OnLeftClick();

    /// <summary>Explains the skill.</summary>
    public abstract void OnRightClick();

    public void SetCount(int value, int maxRound)
    {
        countLabel.Text = $"{value}";
        countLabel.Owner.SetActive(value != 0);
        countSprite.Owner.SetActive(value != 0);
        if (value != 0) countSprite.Alpha = (float)value / maxRound * AlphaRange + LeastAlpha;
    }

    void IPointerTarget.OnPointerClick(int button) => OnClick(button);

    bool IPointerTarget.OnPointerLongPress()
    {
        OnLongPress();
        return true;
    }

    protected override void OnStep()
    {
        if (skill?.attr is not { } row || Hero.GetCurHero() is not { } hero) return;
        bool isPayable = hero.Mp >= row.FullCost;
        if (imageButton.IsUsable != isPayable) imageButton.IsUsable = isPayable;
    }
}
