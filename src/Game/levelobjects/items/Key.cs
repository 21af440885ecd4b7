/*
 * Sends one key flying from its cell on a click, then hides the object, frees the cell and takes
 * its position off the disappearing list.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Opens a locked exit or gate.</summary>
public sealed class Key : GridBase
{
    public required Sprite sprite;

    protected override string About => "bt_key";

    public static string GetKeyObjName(int row, int col) => CellNames.Of("key_", row, col);

    public override void OnLeftClick()
    {
        SkillFxManager.ShowKeyFly(Owner.Position, 1);
        Owner.SetActive(false);
        FreeCell();
        DisappearinglScene.RemoveFromDisappearedList(matrixPos);
    }
}
