namespace Gorvath;

/// <summary>Makes a stat better for the rest of the run.</summary>
public abstract class StatTempleBase<T> : TempleAuxiliaryBase where T : AttributeAffixBase, new()
{
    protected override void Bless(Hero hero, float val) =>
        new T { isShowBuff = true, isAutoRefresh = true }.Activate(new AffixBaseAttribute { minVal = val, maxVal = val }, hero);
}
