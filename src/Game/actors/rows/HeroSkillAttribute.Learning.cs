/*
 * Compares four stats of the current hero with what the skill requires. Unmet builds one line of
 * text for each stat that falls short, and IsCanBeLearned only asks whether that text is empty.
 */
namespace Gorvath;

// What it asks of the hero.
public sealed partial class HeroSkillAttribute
{
    public bool IsCanBeLearned() => Unmet().Length == 0;

    /// <summary>What the hero still lacks, in red, then what the skill does.</summary>
    public string GetDisplayDetail() => $"{UI.Lack}{Unmet()}[-]{skillDetail}";

    private string Unmet()
    {
        // Without a hero nothing counts as lacking, so the skill passes as learnable.
        if (Hero.GetCurHero()?.GetTotalAttrVal(AttrOperateAction.eGetAll) is not { } total) return "";
        (LocalizationType Name, int Needed, int Has)[] asked =
        [
            (LocalizationType.eStrength, reqStrength, total.strength),
            (LocalizationType.eIntelligence, reqIntelligence, total.intelligence),
            (LocalizationType.eDex, reqDex, total.dex),
            (LocalizationType.eStamina, reqStamina, total.stamina),
        ];
        string required = Text(LocalizationType.eRequireStr);
        // Just enough is enough: 10 needed and 10 held gives no line, 9 held gives one ending in
        // 10.
        return string.Concat(asked.Where(static one => one.Has < one.Needed).Select(one => $"{required} {Text(one.Name)} : {one.Needed}\n"));
    }

    private static string Text(LocalizationType type) => GameData.localizationMap?.GetValueOrDefault(type) ?? "";
}
