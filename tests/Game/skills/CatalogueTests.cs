/*
 * Asks every skill and affix factory for each kind it should know and gathers the names of those
 * that come back as null. The list is compared with an empty one, so a failure shows all the gaps
 * at once.
 */
namespace Gorvath.Tests;

/// <summary>Whatever a row or an enumeration names can be made: else the player gets a skill that does nothing.</summary>
public sealed class CatalogueTests : DungeonTest
{
    /// <summary>Only told of, never done.</summary>
    private static readonly MonsterActiveSkillType[] Silent =
        [MonsterActiveSkillType.eMagicBan, MonsterActiveSkillType.eReduceHit, MonsterActiveSkillType.eHide, MonsterActiveSkillType.eExplosive];

    /// <summary>
    /// Except compares text, so the Silent names must be built just as Missing builds them, as in
    /// "MonsterActiveSkillType.eHide". Monster affixes are checked by table row, so a kind without
    /// a row is not asked for.
    /// </summary>
    [Fact]
    public void Every_kind_has_a_class() => Assert.Equal<string>([], [
        .. Missing<PassiveSkillType>(HeroPassiveSkillFactory.GenerateByType), .. Missing<EquipManualSkillType>(EquipSkillFactory.GenerateByType),
        .. Missing<EquipPrefixType>(EquipPrefixFactory.GenerateByType), .. Missing<EquipSuffixType>(EquipSuffixFactory.GenerateByType),
        .. Missing<GodBuffType>(GodBuffAffixFacotry.GenerateByType), .. Missing<GodDebuffType>(GodDebuffAffixFactory.GenerateByType),
        .. Missing<GodDebuffType>(GodOutDebuffAffixFactory.GenerateByType),
        .. Missing<SkillType>(HeroSkillFactory.GenerateByType), .. Missing<PropType>(PropSkillFactory.GenerateByType),
        .. Missing<MonsterActiveSkillType>(MonsterSkillFactory.GenerateByType).Except(Silent.Select(static type => $"{nameof(MonsterActiveSkillType)}.{type}")),
        .. GameData.monsterAffixMap!.Values.Where(static row => MonsterAffixFactory.GenerateByType(row.type) is null)
            .Select(static row => $"monster affix {row.type}"),
    ]);

    /// <summary>
    /// Leaves out the zero value and a member called eMax. Only null counts as missing; a factory
    /// that throws ends the test.
    /// </summary>
    private static IEnumerable<string> Missing<T>(Func<T, object?> make) where T : struct, Enum =>
        Enum.GetValues<T>().Where(type => !type.Equals(default(T)) && $"{type}" != "eMax" && make(type) is null)
            .Select(static type => $"{typeof(T).Name}.{type}");
}
