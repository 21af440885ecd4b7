using Gorvath.Engine;

namespace Gorvath;

/// <summary>Turns into any other prop.</summary>
public sealed class PropGiftSkill : HeroPropSkill
{
    /// <summary>What may be in it, as long as the run lasts.</summary>
    private static List<PropAttribute>? baseList;

    static PropGiftSkill() => GameData.onResetAllData += static () => baseList = null;

    protected override void Work(Hero hero)
    {
        baseList ??= [.. GameData.propMap?.Values.Where(static row => row.type != PropType.ePropGift && !row.IsVain) ?? []];
        btnObj.isAwaiting = baseList.Count > 0;
        if (baseList.Count > 0) SkillFxManager.ShowPropGiftFx(btnObj.propIndex, Chance.Rules.Pick(baseList));
    }
}
