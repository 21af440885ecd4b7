/*
 * Puts a pile of coins on a cell; a click hides it and, if there is a hero, sends num coins flying
 * with a sound and checks the quest event for riches.
 */
namespace Gorvath;

/// <summary>Coins that lie about.</summary>
public sealed class CoinItem : GridBase
{
    public int num = 1;

    protected override string About => "bt_coins";

    public static string GetCoinObjName(int row, int col) => CellNames.Of("coin_", row, col);

    public override void OnLeftClick()
    {
        Owner.SetActive(false);
        if (Hero.GetCurHero() is null) return;
        SkillFxManager.ShowMoneyFly(Owner.Position, num, true);
        AudioManager.GetInstance()?.PlayPickBox();
        EventManager.CheckEventTriggerByType(QuestEventType.eOnTheRoadToRich);
    }
}
