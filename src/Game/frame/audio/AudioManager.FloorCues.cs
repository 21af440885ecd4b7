/*
 * Gives each event on the floor a method of its own, so that callers need no clip names. They all
 * go through PlaySoundFX, which finds the clip, limits equal ones and plays nothing if there is
 * none. Only the ticking clock loops, and it alone looks at the music that is running.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Covers, doors and the things that stand on cells.</summary>
public sealed partial class AudioManager
{
    /// <summary>
    /// Five covers broken in one frame give four sounds, 0.055 seconds apart; PlayClip drops the
    /// fifth.
    /// </summary>
    public void PlayOpenMask() => PlaySoundFX("block_break");
    public void PlayOpenMaskWM() => PlaySoundFX("block_break_wm");
    public void PlayOpenMaskWT() => PlaySoundFX("block_break_wt");
    public void PlayOpenMaskWA() => PlaySoundFX("block_break_wa");
    public void PlayOpenMaskWE() => PlaySoundFX("elite_appear");
    public void PlayRedCrossSound() => PlaySoundFX("redcross");
    public void PlayPickBox() => PlaySoundFX("pick_box");
    public void PlayPropGetSound() => PlaySoundFX("item_get");
    public void PlayGetHintSound(float delay = 0) => PlaySoundFX("scrolls", delay: delay);
    public void PlayGetTomb() => PlaySoundFX("tomb");
    public void PlayPickUpMorvane() => PlaySoundFX("morvane");
    public void PlayDownStare() => PlaySoundFX("staresound");
    public void PlayUnlockDungeonDoor() => PlaySoundFX("dungeon_door_unlock");
    public void PlayUnlockSubDungeonDoor() => PlaySoundFX("sub_dungeon_door_unlock");

    /// <summary>Ticks until its caller destroys the object of the source, and on the beat if the music has the same pace.</summary>
    public SoundSource? PlayTiktok()
    {
        var clock = PlaySoundFX("tiktok", loop: true);
        foreach (var music in m_bgSources.Values)
        {
            // How often the tick fits into the track: 16 seconds over 0.5 are 32 beats. If either
            // clip is missing, the result is 0 and the track is passed over.
            float beats = music.source.Clip?.Length / clock?.Clip?.Length ?? 0;
            // Only a nearly whole number of beats keeps step when both loop: 32.005 passes, 32.2
            // does not. More than 2 beats also means that the clock exists, which the "!" relies
            // on.
            if (beats > 2 && MathF.Abs(beats - MathF.Round(beats)) < 0.01f) clock!.Follow(music.source);
        }
        return clock;
    }

    public void PlayTrapSound() => PlaySoundFX("spike");
    public void PlayAcidPoolAppear() => PlaySoundFX("acidpool");
    public void PlayVenomTrapSound() => PlaySoundFX("poisonpool");
    public void PlayGhostTrapSound() => PlaySoundFX("ghostrap");
    public void PlayFallStone() => PlaySoundFX("fallingstone");
    public void PlayFloorBrokenSound() => PlaySoundFX("collapsesound");
    public void PlayThunder() => PlaySoundFX("thunder");
    public void PlayBowAppear() => PlaySoundFX("bow1");
    public void PlayBowShot() => PlaySoundFX("bow2");
    public void PlayArmorCleannerUse() => PlaySoundFX("bubblebreak");
    public void PlayEtchCleanerAppear() => PlaySoundFX("fountain");
    public void PlayTentAuxiliaryUse() => PlaySoundFX("firepit");
    public void PlayCurseCleannerUse() => PlaySoundFX("holymonument");
    public void PlayPilliarUse() => PlaySoundFX("torchlight");
    public void PlayTemplePalaceSound() => PlaySoundFX("TempleSound");
}
