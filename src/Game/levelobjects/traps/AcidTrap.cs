namespace Gorvath;

/// <summary>Acid: from now on every blow hurts the hero more.</summary>
public sealed class AcidTrap : TrapBase
{
    private const int Etch = 2;

    protected override void Strike(Hero hero)
    {
        EtchAffix.SetEffect(Etch);
        AudioManager.GetInstance()?.PlayAcidPoolAppear();
    }
}
