using Gorvath.Engine;

namespace Gorvath;

/// <summary>Keeps a track at its base volume times the setting, so that a change of the setting is heard at once.</summary>
public sealed class AudioBackgroundMusic : Component
{
    public required SoundSource source;
    public float originVolume = 1;

    protected override void OnStep()
    {
        if (source.Exists()) source.Volume = originVolume * GameData.GetMusicVolume(fromProperties: false);
        else Remove();
    }
}
