namespace Gorvath;

/// <summary>Washes the acid off.</summary>
public sealed class EtchCleaner : AuxiliaryBase
{
    protected override void Work(Hero hero)
    {
        EtchAffix.Cleaner();
        AudioManager.GetInstance()?.PlayAcidPoolAppear();
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        AudioManager.GetInstance()?.PlayEtchCleanerAppear();
    }
}
