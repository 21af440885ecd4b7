using Gorvath.Engine;

namespace Gorvath;

/// <summary>Lets the player choose a target: the board is dimmed, and only those who can be chosen stay bright.</summary>
public sealed class DirectionalSkillLayer : Component
{
    public required Shade maskSprite;

    private readonly List<GridBase> gridList = [];
    private SceneObject? originLayer;
    private DirectionLayerSkillType mCurrentType;
    private bool isBeiginning;

    public bool IsSkillLayerActiving() => isBeiginning;

    public DirectionLayerSkillType GetCurrentType() => mCurrentType;

    /// <param name="orginLayerName">Where they stand now, and go back to.</param>
    public void BeginDirection(IEnumerable<GridBase> grids, string orginLayerName, DirectionLayerSkillType type)
    {
        if (isBeiginning) return;
        maskSprite.Owner.SetActive(true);
        (mCurrentType, isBeiginning, originLayer) = (type, true, GameData.GetLayerByName(orginLayerName));
        gridList.AddRange(grids);
        Move(Owner);
    }

    public void EndDirection()
    {
        if (!isBeiginning) return;
        maskSprite.Owner.SetActive(false);
        (mCurrentType, isBeiginning) = (DirectionLayerSkillType.eNone, false);
        if (originLayer.Exists()) Move(originLayer);
        gridList.Clear();
    }

    protected override void OnCreated() => maskSprite.Owner.SetActive(false);

    /// <summary>All layers have the same place, so their positions stay. Nothing is hidden by it, and no task ends.</summary>
    private void Move(SceneObject layer)
    {
        foreach (var one in gridList.Where(static one => one.Exists())) one.Owner.SetParent(layer);
    }
}
