namespace Gorvath;

/// <summary>The more skulls lie on the floor, the harder.</summary>
public sealed class HurtBySkullCountsAffix : LastBlowAffixBase
{
    protected override int Factor => GameData.GetSkullCount() + 1;
}
