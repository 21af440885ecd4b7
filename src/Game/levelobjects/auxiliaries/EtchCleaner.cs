namespace Gorvath;

/// <summary>Frees the hero of acid, which lets every blow hurt more.</summary>
public sealed class EtchCleaner : AuxiliaryBase
{
    protected override bool IsOfUse(Hero hero) => EtchAffix.etchVal != 0;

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
