using Gorvath.Engine;

namespace Gorvath;

/// <summary>Strikes with a monster's strength beside his own. The monster does not notice.</summary>
public sealed class HeroStealAtkSkill : HeroStatSkill
{
    public HeroStealAtkSkill() => worksAtOnce = true;

    public override bool CheckIsTrigger(Actor actor) => IsAnybodyThere;

    protected override void Apply()
    {
        if (!IsAnybodyThere) return;
        AddDmg(Chance.Rules.Pick(GameData.GetAvailableMonsterList()).GetDamgeVal());
        SkillFxManager.ShowSuccubusSkillFx();
        AudioManager.GetInstance()?.PlaySuccubusSkillSound();
    }
}
