/*
 * Puts the folder of each kind of sound before a clip's name; the name is joined as it is, and
 * nothing is looked up.
 */
namespace Gorvath;

/// <summary>Where the clips are found.</summary>
public static partial class GameData
{
    public static string GetSoundFxPath(string name) => "Sound/Source/soundfx/" + name;

    public static string GetSoundBgPath(string name) => "Sound/Source/bg/" + name;

    public static string GetPropSoundPath(string name) => "Sound/Source/props/" + name;

    public static string GetSoundMonsterPath(string name) => "Sound/Source/monster/" + name;
}
