/*
 * Takes 500 gold at once, then throws at the monsters one after another in a coroutine, a quarter
 * of a second apart.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Throws 500 gold at the monsters in sight: 200 damage, shared out evenly among all of them.</summary>
public sealed class HeroCoinsAtkSkill : HeroSelfSkill
{
    private const int Price = 500, Damage = 200;
    private const float Pause = 0.25f;

    public override string Refusal => IsAnybodyThere ? "at_no_enough_money" : base.Refusal;

    /// <summary>
    /// Without userProperty the comparison is false, and the skill is refused.
    /// </summary>
    public override bool CheckIsTrigger(Actor actor) => IsAnybodyThere && GameData.userProperty?.goldCoins >= Price;

    protected override bool TakesMore => true;

    protected override bool IsOfUse(Hero hero) => GameData.IsAnybodyMortal;

    protected override void Apply()
    {
        Me.PickUpCoin(-Price, false);
        Me.Undertake(Throw());
    }

    private static IEnumerator<Wait> Throw()
    {
        var monsters = GameData.GetAvailableMonsterList();
        foreach (var monster in monsters)
        {
            // A monster can vanish during the pauses, so each is checked at its turn. The cast
            // keeps the fraction: three monsters give 66.7 each before rounding.
            if (monster.Exists()) SkillFxManager.ShowCoinAtkFx(monster, Rates.Up((float)Damage / monsters.Count));
            yield return Wait.Seconds(Pause);
        }
    }
}
