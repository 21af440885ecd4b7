namespace Gorvath;

/// <summary>One of those that a task asks for.</summary>
public sealed class Plant : GridBase
{
    public RandomTaskPlant? plantTask;

    public override void OnLeftClick()
    {
        plantTask?.SaveOnePlant();
        RemoveOccupancy();
        GameData.AddUsableGrid(matrixPos);
        Owner.Destroy();
    }

    protected override void OnStarted() => OpenAround();
}
