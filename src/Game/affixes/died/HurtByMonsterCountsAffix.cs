namespace Gorvath;

/// <summary>The fewer monsters are in sight, the harder.</summary>
public sealed class HurtByMonsterCountsAffix : LastBlowAffixBase
{
    private const int Crowd = 4;

    protected override int Factor => Crowd - GameData.GetAvailableMonsterList().Count;
}
