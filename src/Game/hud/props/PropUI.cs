using Gorvath.Engine;

namespace Gorvath;

/// <summary>A place on the prop bar. PropUI.Aiming.cs tells how the player chooses a target.</summary>
public sealed partial class PropUI : Component, IPointerTarget
{
    /// <summary>The souls don't suffice.</summary>
    private static readonly Color TooDear = new(120, 116, 130);

    /// <summary>Something is on its way to this place.</summary>
    public bool isAwaiting;

    public int propIndex;
    public PropType propType;

    /// <summary>A row of its own, since it counts the uses of this one prop.</summary>
    public PropAttribute? propAttr;
    public required Sprite sprite;

    /// <summary>Around the one whose target is being chosen.</summary>
    public required Sprite aimedFrame;

    /// <summary>The souls that a use costs, and the uses left.</summary>
    public required Label costLabel, countLabel;
    public PropSkillBase? propSkill;

    /// <summary>Also when another prop took its place last: the hand may still mean the old one.</summary>
    private double usedAt = double.NegativeInfinity;

    /// <param name="leftCount">Uses left; 0 for a new one.</param>
    public void Hold(PropAttribute prop, int leftCount)
    {
        if (Owner.IsActive || isAwaiting) usedAt = Clock.RealTime;
        propAttr = prop.DeepClone<PropAttribute>();
        propType = prop.type;
        Init();
        if (leftCount > 0) propSkill?.SetLeftUseCount(leftCount);
        propAttr.leftCount = leftCount > 0 ? leftCount : propSkill?.GetLeftUseCount() ?? prop.destroyCounter;
        sprite.SpriteName = prop.spriteName;
        CheckSoulEnough();
        isAwaiting = false;
        Owner.SetActive(true);
    }

    /// <summary>What it holds, with the uses left. The place itself stays as it is.</summary>
    public PropAttribute? TakeOut()
    {
        if (propAttr != null && propSkill != null) propAttr.leftCount = propSkill.GetLeftUseCount();
        return propAttr;
    }

    public void Init()
    {
        propSkill = PropSkillFactory.GenerateByType(propType);
        if (propSkill is null) return;
        propSkill.btnObj = this;
        propSkill.SetSkillAttr(propAttr);
        propSkill.SetOwner(Hero.GetCurHero());
    }

    public void CheckSoulEnough()
    {
        bool isPayable = propAttr != null && propType != PropType.eUnknow && MagicBltUI.MagicVal >= propAttr.GetFullCost();
        sprite.Color = isPayable ? Color.White : TooDear;
        costLabel.Look = costLabel.Look with { Color = isPayable ? UI.Soul : UI.Worse };
    }

    public void OnClick(int button)
    {
        Log.Info("click");
        if (!Round.IsAtRest) return;
        if (GameData.IsDirectionLayerActiving()) GameData.ClearDirectionLayer();
        else if (button == Input.RightButton) OnRightClick();
        else OnLeftClick();
    }

    /// <summary>Uses the prop, or lets the player choose on what.</summary>
    public void OnLeftClick()
    {
        if (!GameData.CheckUseByClick(Owner, usedAt)) return;
        string tips = Localization.Get("ppc_can_not_use_prop");
        if (propSkill is null || !propSkill.CheckIsTrigger(ref tips))
        {
            CommonTooltip.Instance?.ShowToast(tips, 3, false);
            UI.Refuse(Owner);
        }
        else if (!CommonTooltip.IsMeant(propSkill.IsWasted, propSkill, Owner)) return;
        else if (propSkill.isTargetSelf || propSkill.isTargetAll)
        {
            usedAt = Clock.RealTime;
            propSkill.SetTarget(propSkill.isTargetSelf ? propSkill.owner : null);
            GameData.usedPropBefore = true;
        }
        else Aim(propSkill);
    }

    public void OnRightClick()
    {
        if (BackpackInit.isOpen && !BackpackPropShopPanel.IsOpen) return;
        CommonTooltip.Instance?.ShowPropTip(true, propAttr, needDrop: true, propIndex, propSkill?.GetLeftUseCount() ?? 0);
    }

    public void OnLongPress() => OnRightClick();

    void IPointerTarget.OnPointerClick(int button) => OnClick(button);

    bool IPointerTarget.OnPointerLongPress()
    {
        OnLongPress();
        return true;
    }

    internal string Tell() => propAttr is { } prop ? HoverTip.Compose(prop.name, prop.detail, prop.GetCostAndUses(propSkill?.GetLeftUseCount() ?? 0)) : "";

    protected override void OnCreated()
    {
        PropUIManager.AddPropSlot(propIndex, this);
        Owner.SetActive(false);
    }

    protected override void OnStep()
    {
        aimedFrame.Owner.SetActive(currentObj == this && propSkill == currentSkill);
        costLabel.Text = $"{propAttr?.GetFullCost() ?? 0}";
        int left = propSkill is { isCanBeDestroyed: true } ? propSkill.GetLeftUseCount() : 0;
        countLabel.Text = left > 1 ? $"×{left}" : "";
    }
}
