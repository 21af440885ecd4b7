using Gorvath.Engine;

namespace Gorvath;

/// <summary>Becomes a copy of one of the props before it. The first on the bar copies one behind it.</summary>
public sealed class ClonePropSkill : BarPropSkill
{
    /// <summary>Its place holds the copy now.</summary>
    public override void EndWork() { }

    protected override void Work(Hero hero)
    {
        var shown = Shown;
        int place = shown.IndexOf(btnObj);
        btnObj.Hold(Chance.Rules.Pick(place > 0 ? shown[..place] : shown[1..]).propAttr!, 0);
    }
}
