namespace Gorvath;

/// <summary>Rates that an actor has for a while. It takes back exactly what it gave, once.</summary>
public sealed class RateLoan
{
    private Actor? holder;
    private BaseExtAttribute? rates;

    public bool IsGiven => rates != null;

    public void Give(Actor actor, BaseExtAttribute extra)
    {
        if (IsGiven) return;
        (holder, rates) = (actor, extra);
        actor.AttrMaxEnhance(new BaseAttribute { extAttr = extra }, true);
    }

    public void TakeBack()
    {
        if (!IsGiven) return;
        var back = new BaseAttribute();
        back.extAttr.SubVal(rates!);
        rates = null;
        holder!.AttrMaxEnhance(back, true);
    }
}
