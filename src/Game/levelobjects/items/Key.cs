using Gorvath.Engine;

namespace Gorvath;

/// <summary>Opens a locked exit or gate.</summary>
public sealed class Key : GridBase
{
    public required Sprite sprite;

    public static string GetKeyObjName(int row, int col) => CellNames.Of("key_", row, col);

    public override void OnLeftClick()
    {
        SkillFxManager.ShowKeyFly(Owner.Position, 1);
        Owner.SetActive(false);
        GameData.AddUsableGrid(matrixPos);
        DisappearinglScene.RemoveFromDisappearedList(matrixPos);
    }

    public override void OnRightClick() =>
        CommonTooltip.Instance?.ShowBattleItem(true, Localization.Get("bt_key"), Localization.Get("bt_key_detail"), sprite.SpriteName);
}
