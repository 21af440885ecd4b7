namespace Gorvath;

/// <summary>He can't die while it lasts, and everybody in sight burns for the life that he has lost.</summary>
public sealed class HeroUndeadSkill : HeroSelfSkill
{
    private const float LostShare = 0.3f;

    public HeroUndeadSkill()
    {
        worksAtOnce = true;
        buffType = BuffType.eBuff;
    }

    public override void EndWork()
    {
        target.RemoveBuffState(ActorBuffState.eUndead);
        ShowIcon(ActorBuffState.eUndead, 0);
    }

    protected override void Apply()
    {
        target.AddBuffState(ActorBuffState.eUndead);
        ShowIcon(ActorBuffState.eUndead, 1);
        int damage = Rates.ShareUp(target.LostHp, LostShare);
        foreach (var monster in GameData.GetAvailableMonsterList().Where(static one => one.state != ActorState.eDied))
            monster.BeMagicalAttacked(damage, MagicType.eFire, isBeatBack: false, needSound: true);
    }
}
