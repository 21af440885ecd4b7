namespace Gorvath;

/// <summary>A dying monster strikes its killer the harder, the more skulls lie on the floor.</summary>
public sealed class HurtBySkullCountsAffix : LastBlowAffixBase
{
    protected override int Factor => GameData.GetSkullCount() + 1;
}
