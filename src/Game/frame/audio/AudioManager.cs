using Gorvath.Engine;

namespace Gorvath;

/// <summary>
/// The owner of all sound. Music plays in named tracks, several at once, which can be faded against each other;
/// effects play on objects of their own. The game calls cues, never clips.
/// </summary>
public sealed partial class AudioManager : Singleton2Mono<AudioManager>
{
    protected override void OnCreated()
    {
        if (GetInstance().Exists() && GetInstance() != this) Owner.Destroy();
        else
        {
            SetIntance(this);
            Owner.KeepAcrossScenes();
        }
        SoundRecipes.Load();
        GameData.SetMusicVolume(GameData.GetMusicVolume(fromProperties: true));
        GameData.SetSoundEffectVolume(GameData.GetSoundEffectVolume(fromProperties: true));
    }

    protected override void OnStarted() => Run(PrepareSounds());

    private static IEnumerator<Wait> PrepareSounds()
    {
        yield return Wait.Seconds(0.5f); // the first picture comes first
        Sounds.Prepare();
    }
}
