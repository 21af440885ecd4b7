namespace Gorvath;

/// <summary>What lies in one treasure box.</summary>
public sealed class TreasureBoxAttr : Clonable
{
    public List<EquipAttribute> equipList = [];
    public int coinNum;
    public int tokenCoins;
    public bool isAdvanceBox;
}
