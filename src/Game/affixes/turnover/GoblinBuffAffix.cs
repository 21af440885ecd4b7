namespace Gorvath;

/// <summary>Gold above all: the hero finds more of it, is paid more for the run, and strikes weaker.</summary>
public sealed class GoblinBuffAffix : GridRoundCoinAffix
{
    private const int Weakness = 3;
    private const float bonusBase = 0.2f;

    public override bool Init()
    {
        if (!isUsed) SetEffect(1);
        return true;
    }

    public override void UnInit()
    {
        base.UnInit();
        if (isUsed) SetEffect(-1);
    }

    private void SetEffect(int sign)
    {
        isUsed = sign > 0;
        GameOverUI.coinBonus += sign * bonusBase;
        if (target is Hero hero) hero.dmgAllBuff -= sign * Weakness;
    }
}
