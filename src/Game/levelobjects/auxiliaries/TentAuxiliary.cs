namespace Gorvath;

/// <summary>A rest that heals more, the more of the floor is opened.</summary>
public sealed class TentAuxiliary : AuxiliaryBase
{
    private const float HpOfCell = 0.5f;

    protected override bool IsOfUse(Hero hero) => hero.CanHeal || WeakenAffix.weakenVal != 0;

    protected override void Work(Hero hero)
    {
        WeakenAffix.Cleaner();
        hero.RestoreHp(Rates.ShareUp(GameData.openedGridList.Count, HpOfCell));
        EventManager.CheckEventTriggerByType(QuestEventType.eInDream);
        AudioManager.GetInstance()?.PlayTentAuxiliaryUse();
    }
}
