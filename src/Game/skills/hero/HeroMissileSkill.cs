using Gorvath.Engine;

namespace Gorvath;

/// <summary>Sparks for everybody, more of them where more have died. Each does three tenths of the hero's damage to whom it meets by chance.</summary>
public sealed class HeroMissileSkill : HeroSelfSkill
{
    private const int Fewest = 3;
    private const float Share = 0.3f, Pause = 0.2f;

    public override bool CheckIsTrigger(Actor actor) => IsAnybodyThere;

    protected override bool IsOfUse(Hero hero) => IsAnybodyOpenToMagic;

    protected override void Apply() => Me.Undertake(ShowFx(Me, Rates.ShareUp(FinalDmg, Share), GameData.GetSkullCount() + Fewest));

    private static IEnumerator<Wait> ShowFx(Actor hero, int damage, int shots)
    {
        var monsters = GameData.GetAvailableMonsterList();
        for (; shots > 0 && monsters.Count > 0; shots--)
        {
            var struck = Chance.Rules.Pick(monsters);
            if (!struck.Exists() || struck.state == ActorState.eDied) continue;
            var type = (MagicType)Chance.Rules.Range((int)MagicType.eFire, (int)MagicType.eThunder + 1);
            yield return Wait.Seconds(Pause);
            SkillFxManager.ShowMissileSkillFx(hero, struck, damage, type, Chance.Looks.Range(0, 2) == 0);
        }
    }
}
