using Gorvath.Engine;

namespace Gorvath;

/// <summary>Tosses a coin: it spins, slows down, and shows life or death. The hero is whole again, or loses all his hit points.</summary>
public sealed class CoinRotateFx : Component
{
    private const int Frames = 14, DeathFrame = 7;
    private const float Rest = 3;

    /// <summary>Frames a second, for each second in turn.</summary>
    private static readonly int[] frameRates = [30, 24, 16, 10];

    private float time, turned, rest = Rest;
    private bool isDead, isResting;

    /// <summary>It has spun long enough: it lies down as soon as its face comes up.</summary>
    public void Stop() => time = Math.Max(time, frameRates.Length);

    /// <summary>The turn begins anew. What has fallen stays as it lies.</summary>
    public void Reset()
    {
        if (isResting) return;
        turned = 0;
        Show(0);
    }

    protected override void OnStarted()
    {
        isDead = Chance.Rules.Fraction() <= 0.5f;
        LightPunishFx.isDue |= isDead;
    }

    protected override void OnStep()
    {
        if (isDead && !LightPunishFx.isDue)
        {
            Owner.Destroy(); // he has died before it could lie down
            return;
        }
        if (isResting)
        {
            rest -= Clock.Delta;
            if (rest <= 0) End();
            return;
        }
        time += Clock.Delta;
        bool isStopping = time >= frameRates.Length;
        int before = (int)turned;
        turned += frameRates[Math.Min((int)time, frameRates.Length - 1)] * Clock.StepSeconds;
        int frame = (int)turned % Frames;
        Show(frame);
        if (!isStopping || (int)turned == before || frame != (isDead ? DeathFrame : 0)) return;
        isResting = true;
        SkillFxManager.ShowLuckyCoinRotateBackgound();
    }

    private void Show(int frame) => Owner.Need<Sprite>().SpriteName = $"coin_rotate_{frame + 1:00}";

    private void End()
    {
        Owner.Destroy();
        if (isDead) SkillFxManager.ShowLightPunish();
        else
        {
            SkillFxManager.ShowHeroHeal();
            SteamWork.UnlockAchievement(AchType.eACH60);
        }
    }
}
