namespace Gorvath;

// What something on a cell does to the covers around it, and to the map. A board without covers has nothing to change.
public partial class GridBase
{
    private static bool HasCovers => !GameData.isBossBattle && GameData.curSceneType != SceneType.eSubArena;

    /// <summary>It has come to light: a click opens the covers beside it.</summary>
    public virtual void OpenAround()
    {
        if (HasCovers) GridWork.OpenAround(matrixPos);
    }

    /// <summary>A monster has come: nobody gets past it.</summary>
    public void HoldCovers()
    {
        if (HasCovers) GridWork.Show(matrixPos, GridWork.HoldCovers(matrixPos));
    }

    /// <summary>A monster is gone, or lets everybody pass.</summary>
    public void FreeCovers()
    {
        if (HasCovers) GridWork.Show(matrixPos, GridWork.FreeCovers(matrixPos));
    }
}
