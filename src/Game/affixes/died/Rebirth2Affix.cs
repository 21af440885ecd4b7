using Gorvath.Engine;

namespace Gorvath;

/// <summary>The hero may get up again, each time with less of his mana. A fall through the floor is final.</summary>
public sealed class Rebirth2Affix : DiedAffixBase
{
    /// <summary>Divides the share of his mana that he keeps. It belongs to the run.</summary>
    public static int mutiple = 1;

    static Rebirth2Affix() => GameData.onResetAllData += static () => mutiple = 1;

    public Rebirth2Affix() => isRebirth = true;

    public override void UnInit()
    {
        base.UnInit();
        mutiple = 1;
    }

    public override bool AutoWork()
    {
        if (owner.state != ActorState.eDied) return true;
        if (GameData.isDiedByDropMode || !Roll())
        {
            Log.Info(GameData.isDiedByDropMode ? "die mode =>True" : "Rebirth => die");
            UnInit();
            return true;
        }
        owner.BackToLifeEx(1);
        owner.LoseMagic((int)MathF.Floor((1 - affectVal / mutiple) * owner.Mp));
        mutiple *= 2;
        return true;
    }
}
