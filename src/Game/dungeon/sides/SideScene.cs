using Gorvath.Engine;

namespace Gorvath;

/// <summary>A small board beside the floor.</summary>
public abstract class SideScene<T>(SceneObject root, string picture) : SceneBase<T>(root, picture) where T : SideScene<T>
{
    private const int Size = 5;

    protected override void OnCreated() => SetIntance((T)this);

    /// <summary>Puts an empty board in the place of the floor's.</summary>
    protected void Begin(string frame, bool hasFog)
    {
        GridWork.InitRemoteMonsterGridList();
        GridWork.InitClearTrapGridList();
        GameMacro.SetGrids(Size, Size);
        PlaceBoard();
        GridBase.InitGridUsedList();
        GameData.InitSkull();
        MaskControl.instance?.ResetEx(hasFog);
        DrawFrame(frame);
    }
}
