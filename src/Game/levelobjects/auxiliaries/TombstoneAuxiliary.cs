namespace Gorvath;

/// <summary>Who knocks at a grave is given something, or cursed.</summary>
public sealed class TombstoneAuxiliary : AuxiliaryBase
{
    private const float GiftRate = 0.5f;
    private const int Souls = 2, Curse = -2;

    protected override void Work(Hero hero)
    {
        if (CommonUtils.CheckRate(GiftRate))
        {
            MagicBltUI.IncMaxLvl(Souls);
            fxObj = null; // only a curse glows
        }
        else CurseAffix.SetEffect(Curse);
        AudioManager.GetInstance()?.PlayGetTomb();
    }
}
