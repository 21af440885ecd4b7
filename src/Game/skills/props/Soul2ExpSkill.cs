/*
 * Turns the souls left after the price into five experience each, so 12 left give 60.
 */
namespace Gorvath;

/// <summary>All souls become experience.</summary>
public sealed class Soul2ExpSkill : HeroPropSkill
{
    private const int ForEach = 5;

    protected override bool TakesMore => true;

    /// <summary>
    /// The price is taken before Work, so exactly that many souls would leave nothing to turn.
    /// </summary>
    protected override bool IsOfUse(Hero hero) => hero.IsLearning && MagicBltUI.MagicVal > attr!.GetFullCost();

    protected override void Work(Hero hero)
    {
        int souls = MagicBltUI.MagicVal;
        MagicBltUI.DecreaseVal(souls);
        hero.AddExp(ForEach * souls);
        SkillFxManager.ShowItemSoulLantern();
    }
}
