using Gorvath.Engine;

namespace Gorvath;

/// <summary>A dying monster strikes its killer the harder, the fewer monsters are in sight.</summary>
public sealed class HurtByMonsterCountsAffix : LastBlowAffixBase
{
    private const int Crowd = 4;

    protected override int Factor => Crowd - GameData.GetAvailableMonsterList().Count;

    public override bool AutoWork()
    {
        Log.Info($"cur monsters =>{Factor}");
        return base.AutoWork();
    }
}
