/*
 * Lets Amount coins fly from the target's place, silently when there is no AudioManager.
 */
namespace Gorvath;

public sealed class CoinIncByKillAffix : KillAffixBase
{
    protected override void Reward()
    {
        SkillFxManager.ShowMoneyFly(target.Owner.Position, Amount, true);
        AudioManager.GetInstance()?.PlayPickBox();
    }
}
