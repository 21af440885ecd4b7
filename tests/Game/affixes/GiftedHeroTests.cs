/*
 * Lays the effects of all equipment prefixes, suffixes and god buffs on one immortal hero and then
 * plays floors 4 to 7 with him, so that effects which disturb each other show as a floor that
 * can't be played.
 */
namespace Gorvath.Tests;

/// <summary>All that items and gods can give, at once, while floors are played.</summary>
public sealed class GiftedHeroTests : DungeonTest
{
    [Theory, InlineData(1), InlineData(2)]
    public void Gifts_get_along_with_each_other(int seed)
    {
        var player = new DungeonPlayer(seed) { IsImmortal = true };
        Dungeon.Enter(4, HeroType.eMage);
        var row = new AffixBaseAttribute { minVal = 0.2f, maxVal = 3, triggerRate = 0.3f, round = 2, targetNum = 2 };
        // A factory may answer null for a type, and that type is passed over.
        foreach (var affix in Enum.GetValues<EquipPrefixType>().Select(EquipPrefixFactory.GenerateByType)
            .Concat(Enum.GetValues<EquipSuffixType>().Select(EquipSuffixFactory.GenerateByType))
            .Concat(Enum.GetValues<GodBuffType>().Select(GodBuffAffixFacotry.GenerateByType))) affix?.Activate(row, Hero.GetCurHero()!);
        for (int floor = 4; floor < 8; floor++) Assert.True(player.PlayFloor());
    }
}
