using Gorvath.Engine;

namespace Gorvath;

/// <summary>The two volumes of the settings, from 0 to 1. They are kept beside the preferences, since every sound asks each frame.</summary>
public static partial class GameData
{
    private const string MusicVolumeKey = "MusicVolume";
    private const string SoundEffectVolumeKey = "SoundEffectVolume";

    private static float mMusicVolume = 1;
    private static float mSoundEffectVolume = 1;

    public static float GetMusicVolume(bool fromProperties) => fromProperties ? Preferences.GetFloat(MusicVolumeKey, 1) : mMusicVolume;

    public static void SetMusicVolume(float value)
    {
        Preferences.SetFloat(MusicVolumeKey, value);
        mMusicVolume = value;
    }

    public static float GetSoundEffectVolume(bool fromProperties) => fromProperties ? Preferences.GetFloat(SoundEffectVolumeKey, 1) : mSoundEffectVolume;

    public static void SetSoundEffectVolume(float value)
    {
        Preferences.SetFloat(SoundEffectVolumeKey, value);
        mSoundEffectVolume = value;
    }
}
