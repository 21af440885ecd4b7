namespace Gorvath;

public partial class GridBase
{
    /// <summary>Brings the covers around the cell and the map up to date; a board without covers has nothing to update.</summary>
    public virtual void UpdateGrids(bool isMonster, bool isAlive, bool isIgnore)
    {
        if (GameData.isBossBattle || GameData.curSceneType == SceneType.eSubArena) return;
        var around = GridWork.UpdateGrids(Row, Col, isMonster, isAlive, isIgnore);
        MaskControl.instance?.OpenGrid(Row, Col, around);
    }
}
