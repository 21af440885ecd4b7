namespace Gorvath;

/// <summary>Mana may lie under a cover, unless somebody steals it.</summary>
public sealed class GridRoundMpAffix : GridTurnOverAffixBase
{
    public override bool AutoWork()
    {
        if (!isSuspend && targetGrid is { } cell && Roll()) MonsterBase.GiveMana(null, cell.Owner);
        return true;
    }
}
