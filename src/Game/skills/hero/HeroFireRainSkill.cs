/*
 * Keeps the hero undead while the skill lasts, and strikes the monsters with fire after a staged
 * show. Apply sets the state and starts the ShowFx coroutine, which gathers six balls, scatters
 * them along winding paths and deals the damage at the end. The state itself goes only in EndWork.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>He can't die while it lasts, and the life that he has lost rains down as fire.</summary>
public sealed class HeroFireRainSkill : HeroSelfSkill
{
    private const float LostShare = 0.3f;
    private static readonly Vector2[] Ring = [new(0, 72), new(0, -72), new(76, 40), new(-76, -40), new(76, -40), new(-76, 40)];

    public HeroFireRainSkill()
    {
        worksAtOnce = true;
        buffType = BuffType.eBuff;
    }

    public override bool CheckIsTrigger(Actor actor) => IsAnybodyThere;

    public override void EndWork() => target.RemoveBuffState(ActorBuffState.eUndead);

    protected override void Apply()
    {
        target.AddBuffState(ActorBuffState.eUndead);
        Me.Undertake(ShowFx(Me));
    }

    private static IEnumerator<Wait> ShowFx(Hero hero)
    {
        var audio = AudioManager.GetInstance();
        SkillFxManager.ShowFireRainFx(0, default);
        SkillFxManager.ShowFireRainFx(1, GameMacro.HeroPosition);
        audio?.PlayFireRain1();
        yield return Wait.Seconds(1);

        var balls = Array.ConvertAll(Ring, static place => SkillFxManager.ShowFireRainFx(2, place));
        audio?.PlayFireRain2();
        yield return Wait.Seconds(0.2f);
        // The balls fly from their places in the ring into the middle. A missing ball yields a
        // default start, and Fly then skips it.
        foreach (var ball in balls) Fly(ball, [ball?.Position ?? default, default], 0.3f);
        // As long as the flight, so that the burst begins when the balls have met.
        yield return Wait.Seconds(0.3f);

        SkillFxManager.ShowFireRainFx(3, default);
        foreach (var ball in balls) Fly(ball, GetWay(new Vector2(Chance.Looks.Range(-114, 114), Chance.Looks.Range(-86, 86))), 0.4f);
        audio?.PlayFireRain3();
        yield return Wait.Seconds(0.6f);

        // Worked out about 2.1 seconds after the start, so life lost meanwhile counts. With 100
        // lost it is 30 before rounding, plus the main-hand damage.
        int damage = Rates.ShareUp(hero.LostHp, LostShare) + hero.GetFinalDmg(EquipSlot.eMainHand);
        foreach (var monster in GameData.GetAvailableMonsterList().Where(static one => one.state != ActorState.eDied))
            monster.BeMagicalAttacked(damage, MagicType.eFire, isBeatBack: false, needSound: true);
    }

    private static void Fly(SceneObject? ball, Vector2[] path, float seconds)
    {
        if (ball.Exists()) FlightPath.Follow(ball, path, seconds, Easing.Linear);
    }

    /// <summary>From the middle to the place, with some swerves.</summary>
    private static Vector2[] GetWay(Vector2 to)
    {
        const float most = 50;
        int swerves = Chance.Looks.Range(1, 5);
        // Three swerves put keys at 0.2, 0.4 and 0.6, each with an offset of 0.5 to 1.5 to a
        // random side. The keys at 0 and 1 have no offset.
        Vector2[] keys = [default, .. Enumerable.Range(1, swerves).Select(i =>
            new Vector2((float)i / (swerves + 2), Chance.Looks.Range(0.5f, 1.5f) * (Chance.Looks.Range(0, 2) == 0 ? 1 : -1))), new(1, 0)];
        return FlightPath.Build(keys, default, to, most);
    }
}
