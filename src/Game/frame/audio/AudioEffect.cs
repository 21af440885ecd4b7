using Gorvath.Engine;

namespace Gorvath;

/// <summary>One playing effect. Its object goes when the clip has played; a loop stays until its caller removes it.</summary>
public sealed class AudioEffect : Component
{
    /// <summary>The game-over screen shows.</summary>
    public static bool isGameOver;

    public required SoundSource source;
    public float originVolume = 1;

    /// <summary>Rests while the game-over screen shows.</summary>
    public bool pauseWhenGameOver;

    protected override void OnStep()
    {
        source.Volume = originVolume * GameData.GetSoundEffectVolume(fromProperties: false);
        if (pauseWhenGameOver) source.Enabled = !isGameOver;
        if (!source.IsLoop && source.HasEnded) Owner.Destroy();
    }
}
