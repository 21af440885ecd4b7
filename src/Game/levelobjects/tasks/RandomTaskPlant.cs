/*
 * Hides plants under covers and counts them as they are gathered. Begin gives each Plant a link
 * back to this task; a click on one calls SaveOnePlant, and the last fills the souls and ends the
 * task.
 */
namespace Gorvath;

/// <summary>Plants wait under the covers. Who gathers them all gets a full bottle of souls.</summary>
public sealed class RandomTaskPlant : RandomTask
{
    public int saviorNum, totalNum = 3;

    public override void Begin()
    {
        ShowSaved();
        var free = GridBase.GetUsableGridListForType(GridOccupancyType.eOccupancyAlone);
        for (int i = 0; i < totalNum && free.Count > 0; i++)
        {
            if (HelpBehavior.GenerateThing(free, "plant") is not { } placed) continue;
            // Taken off the list, so that no two plants share a cell.
            free.Remove(placed.matrixPos);
            placed.maskGrid.bindType = MaskGridBindType.eSavior;
            placed.objInst.Name = CellNames.Of("plant_", (int)placed.matrixPos.X, (int)placed.matrixPos.Y);
            placed.objInst.Need<Plant>().plantTask = this;
        }
        base.Begin();
    }

    public override bool IsDone() => saviorNum == totalNum;

    public void SaveOnePlant()
    {
        saviorNum++;
        ShowSaved();
        // Asked at once: the loop in RandomTask would only remove a finished task, without the
        // reward.
        if (IsDone()) SucceedSave();
    }

    private void SucceedSave()
    {
        RemoveSelf();
        MagicBltUI.IncreaseValToMax();
        Toast("at_collect_feather_complete");
        UpdateTips("");
    }

    private void ShowSaved() => UpdateTips(string.Format(Localization.Get("at_collect_feather"), saviorNum, totalNum));
}
