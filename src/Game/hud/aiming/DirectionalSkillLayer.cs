using Gorvath.Engine;

namespace Gorvath;

/// <summary>
/// Lets the player choose a target: the board is dimmed, and only those who can be chosen stay bright. All layers have the same
/// place, so positions stay; nothing is hidden by it, and no task ends.
/// </summary>
public sealed class DirectionalSkillLayer : Component
{
    public required Shade maskSprite;

    /// <summary>Who can be chosen, and where he stands else.</summary>
    private readonly List<(GridBase Grid, SceneObject? Layer)> gridList = [];
    private DirectionLayerSkillType mCurrentType;
    private bool isBeiginning;

    public bool IsSkillLayerActiving() => isBeiginning;

    public DirectionLayerSkillType GetCurrentType() => mCurrentType;

    public void BeginDirection(IEnumerable<GridBase> grids, DirectionLayerSkillType type)
    {
        if (isBeiginning) return;
        maskSprite.Owner.SetActive(true);
        (mCurrentType, isBeiginning) = (type, true);
        gridList.AddRange(grids.Select(static one => (one, one.Owner.Parent)));
        foreach (var (grid, _) in gridList) grid.Owner.SetParent(Owner);
    }

    public void EndDirection()
    {
        if (!isBeiginning) return;
        maskSprite.Owner.SetActive(false);
        (mCurrentType, isBeiginning) = (DirectionLayerSkillType.eNone, false);
        foreach (var (grid, layer) in gridList)
        {
            if (grid.Exists() && layer.Exists()) grid.Owner.SetParent(layer);
        }
        gridList.Clear();
    }

    protected override void OnCreated() => maskSprite.Owner.SetActive(false);
}
