using Gorvath.Engine;

namespace Gorvath;

/// <summary>Magic hurts the hero more, by each carrier.</summary>
public sealed class ResistSunderAffix : CarriedAffixBase
{
    protected override void Begin() => SetEffect(affectVal);

    protected override void End() => SetEffect(-affectVal);

    private static void SetEffect(float val)
    {
        Hero.GetCurHero()?.AttrMaxEnhance(new BaseAttribute { extAttr = { resistRate = val } }, true);
        Log.Info("ResistSunderAffix trigger!");
    }
}
