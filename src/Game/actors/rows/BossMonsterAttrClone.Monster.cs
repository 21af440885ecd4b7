namespace Gorvath;

public sealed partial class BossMonsterAttrClone
{
    /// <summary>Makes a boss of the row; what its block of stats holds already stays.</summary>
    public void SetToMonster(Monster monster)
    {
        var row = CommonUtils.CopyFields(new MonsterAttrClone(), this);
        row.baseAttr = baseAttr;
        row.SetToMonster(monster);
    }
}
