namespace Gorvath;

/// <summary>The monster factors of the floor in play.</summary>
public sealed class SceneMonsterAttribute : BaseAttribute
{
    public int floor;
    public int damage;
    public int armor;
    public int tcId;
    public int eliteTcId;
    public int minLvl;
    public int maxLvl;
    public int minAppear;
    public int maxAppear;

    /// <summary>No table fills these two: no monster carries token coins.</summary>
    public int minTokenCoins;
    public int maxTokenCoins;
    public int mvId;
    public int eliteMvId;
    public int bossMvId;
}
