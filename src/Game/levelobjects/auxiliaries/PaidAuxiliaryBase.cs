namespace Gorvath;

/// <summary>A device that wants souls before it helps.</summary>
public abstract class PaidAuxiliaryBase(int soulCost) : AuxiliaryBase, IHintTarget
{
    public void OnHintButtonClick(int index)
    {
        if (index == 0 && !isUsed && SoulPrice.Pay(soulCost, this)) Use();
    }

    protected override void Ask() => SoulPrice.Ask(soulCost, auxiliaryAttr?.detail ?? "", this);
}
