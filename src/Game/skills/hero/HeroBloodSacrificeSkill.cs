using Gorvath.Engine;

namespace Gorvath;

/// <summary>Half an attack more for a little blood. It can be the last of it.</summary>
public sealed class HeroBloodSacrificeSkill : HeroStatSkill
{
    private const float Blood = 0.07f;

    private SoundSource? sound;

    public HeroBloodSacrificeSkill() => worksAtOnce = true;

    public override bool CheckIsTrigger(Actor actor) => !isUsed;

    public override void EndWork()
    {
        base.EndWork();
        sound.OrNone()?.Owner.Destroy();
    }

    protected override void Apply()
    {
        GameData.SetHeroDieBySelf();
        target.LoseHp(Blood);
        Give(new BaseExtAttribute { atkRate = 0.5f }, ActorBuffState.eSacrifice);
        sound.OrNone()?.Owner.Destroy();
        sound = AudioManager.GetInstance()?.PlayXXGSkill2Sound();
    }
}
