namespace Gorvath;

/// <summary>Souls heal on their way into a smaller bottle.</summary>
public sealed class CureBuffAffix : GodAffixBase
{
    private const int Souls = 20;

    protected override void Apply(int sign)
    {
        Hold(ActorBuffState.eRestoreHpBySoul, sign);
        MagicBltUI.IncMaxLvl(-sign * Souls);
    }
}
