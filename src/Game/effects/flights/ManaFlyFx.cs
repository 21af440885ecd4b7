namespace Gorvath;

/// <summary>A point of mana on its way to the hero; now and then the player's perk adds more.</summary>
public sealed class ManaFlyFx : PositionFxBase
{
    private const float MoreRate = 0.05f;

    /// <summary>Off when a monster steals it.</summary>
    public bool isAddMp = true;

    public override bool IsAwaited => isAddMp;

    public override void EndWork()
    {
        base.EndWork();
        if (!isAddMp) return;
        int more = CommonUtils.CheckRate(MoreRate) && !GameData.isBanCarryover ? GameData.extraMagic : 0;
        Hero.GetCurHero()?.RestoreMagic(1 + more);
    }
}
