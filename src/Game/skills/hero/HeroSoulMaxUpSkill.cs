/*
 * Raises the soul limit by ten in Init and lowers it in UnInit; isUsed keeps repeated calls from
 * counting twice.
 */
namespace Gorvath;

/// <summary>A larger soul bottle.</summary>
public sealed class HeroSoulMaxUpSkill : AttributeAffixBase
{
    private const int Souls = 10;

    public override bool Init()
    {
        if (!isUsed) MagicBltUI.IncMaxLvExtra(Souls);
        isUsed = true;
        return base.Init();
    }

    public override void UnInit()
    {
        if (isUsed) MagicBltUI.IncMaxLvExtra(-Souls);
        isUsed = false;
        base.UnInit();
    }
}
