namespace Gorvath;

/// <summary>Rates that an actor has for a while. It takes back exactly what it gave, once.</summary>
public sealed class RateLoan
{
    private static readonly List<RateLoan> given = [];

    private Actor? holder;
    private BaseExtAttribute? rates;

    static RateLoan()
    {
        GameData.onClearByLevel += static () => given.RemoveAll(static loan => loan.holder is not Hero); // monsters stay behind
        GameData.onResetAllData += given.Clear;
    }

    public bool IsGiven => rates != null;

    /// <summary>All that an actor has on loan now: a saved run must not make it his for good.</summary>
    public static BaseExtAttribute SumOf(Actor actor)
    {
        var sum = new BaseExtAttribute();
        foreach (var loan in given.Where(loan => loan.holder == actor)) sum.AddVal(loan.rates!);
        return sum;
    }

    public void Give(Actor actor, BaseExtAttribute extra)
    {
        if (IsGiven) return;
        (holder, rates) = (actor, extra);
        given.Add(this);
        actor.AttrMaxEnhance(new BaseAttribute { extAttr = extra }, true);
    }

    public void TakeBack()
    {
        if (!IsGiven) return;
        var back = new BaseAttribute();
        back.extAttr.SubVal(rates!);
        rates = null;
        given.Remove(this);
        holder!.AttrMaxEnhance(back, true);
    }
}
