/*
 * Moves the monsters one by one and refreshes the floor once at the end, not after each move as
 * the single transfer does.
 */
namespace Gorvath;

/// <summary>Sends all monsters in sight somewhere else.</summary>
public sealed class TransferExSkill : SightPropSkill
{
    public TransferExSkill() => bossRefusal = "ppc_boss";

    public override bool CheckIsTrigger(ref string tips)
    {
        if (!base.CheckIsTrigger(ref tips)) return false;
        // Free cells must outnumber the monsters: 3 monsters need at least 4.
        if (GetTargets().Count < GameData.usableGridList.Count) return true;
        tips = Localization.Get("ppc_transfer_prop");
        return false;
    }

    public override bool DoWork()
    {
        bool isDone = base.DoWork();
        TransferSkill.UpdateFloor();
        return isDone;
    }

    protected override bool Suits(Monster monster) => !GameData.isBossBattle;

    protected override void Work(Monster monster) => TransferSkill.Move(monster);
}
