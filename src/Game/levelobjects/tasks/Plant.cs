namespace Gorvath;

/// <summary>A plant that is to be gathered: see <see cref="RandomTaskPlant"/>.</summary>
public sealed class Plant : GridBase
{
    public RandomTaskPlant? plantTask;

    protected override string About => "bt_plant";

    public override void OnLeftClick()
    {
        plantTask?.SaveOnePlant();
        RemoveOccupancy();
        FreeCell();
        Owner.Destroy();
    }

    protected override void OnStarted() => OpenAround();
}
