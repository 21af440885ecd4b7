/*
 * Chooses the frame and room picture of a floor and its music. InitMap goes by the special scene,
 * so that must be settled before it is called. InitSound goes by game mode, boss floor and scene
 * mode, in this order, and leaves the bands of floors to PlayOrdinary or PlayHell. Where a new
 * band begins, these mostly hand over to Cross, which fades the old track into the next.
 */
using Gorvath.Engine;

namespace Gorvath;

// The frame around the board, and the music.
public sealed partial class GorvathScene
{
    private const int OrdinaryFrames = 4;

    private void InitMap()
    {
        // Null means an ordinary floor, while a special scene without pictures of its own gets
        // "void".
        string? theme = SpecialSceneManager.curSpecialScene?.type switch
        {
            null => null,
            SpecialSceneType.eAcid => "acid",
            SpecialSceneType.eBomb => "bomb",
            SpecialSceneType.eWitch => "witch",
            SpecialSceneType.eTomb => "tomb",
            SpecialSceneType.eVenom => "venom",
            _ => "void",
        };
        if (theme != null)
        {
            DrawFrame("frame_board_" + theme);
            room.SpriteName = "room_" + theme;
            return;
        }
        // The draw comes from Looks and not from Rules, as it decides only the picture. 1 gives
        // "frame_board", 3 gives "frame_board_03".
        int ordinary = Chance.Looks.Range(1, OrdinaryFrames + 1);
        DrawFrame(ordinary == 1 ? "frame_board" : $"frame_board_{ordinary:00}");
    }

    /// <summary>Each band of floors has its track; on its first floor one fades into the other.</summary>
    public static void InitSound(int level)
    {
        if (AudioManager.GetInstance() is not { } audio) return;
        int boss = GameData.GetGameMaxFloor();
        // The mode is asked first, so the other modes keep their one track on any floor, however
        // deep.
        if (GameData.gameMode != GameMode.eNormal) audio.PlayBattleBg2();
        else if (level >= boss && GameData.sceneMode == SceneMode.eNormal) audio.PlayRainman();
        else if (level >= boss) audio.PlayLv50Bg();
        else if (GameData.sceneMode == SceneMode.eHell) PlayHell(audio, level);
        else PlayOrdinary(audio, level);
    }

    private static void PlayOrdinary(AudioManager audio, int level)
    {
        // The first match wins: floor 1 is taken by its own case, so "<= 5" means 2 to 5. Keep the
        // cases in rising order.
        switch (level)
        {
            case 1:
                audio.PlayBurg1Bg();
                audio.PlayGradientVolume("newsroom", 0, 0.8f, 10, false);
                audio.PlayBattleBegin();
                break;
            case <= 5:
                audio.PlayBurg1Bg();
                break;
            case 6:
                // The fade starts from 0.8 because floor 1 brought "newsroom" up to that volume;
                // another value would make it jump.
                Cross(audio, audio.PlayIntothegrooveBg, "newsroom", 0.8f, "intothegroove", 30);
                break;
            case <= 10:
                audio.PlayIntothegrooveBg(true);
                break;
            case 11:
                audio.PlayLv11Begin();
                Cross(audio, audio.PlayLv11Bg, "intothegroove", 1, "LV10", 10);
                break;
            case <= 15:
                audio.PlayLv11Bg(true);
                break;
            case 16:
                audio.PlayLv20Begin();
                Cross(audio, _ => audio.PlayLv20Bg(true), "LV10", 1, "20bgm", 10);
                break;
            default:
                audio.PlayLv20Bg(true);
                break;
        }
    }

    private static void PlayHell(AudioManager audio, int level)
    {
        switch (level)
        {
            case <= 10:
                audio.PlayBarin();
                break;
            case 11:
                audio.PlayLv40Begin();
                Cross(audio, audio.PlayLv40Bg, "barin", 0.8f, "DC41", 30);
                break;
            case <= 20:
                audio.PlayLv40Bg(true);
                break;
            case 21:
                Cross(audio, audio.PlayDesertSound, "DC41", 0.8f, "Desertsound", 30);
                break;
            default:
                audio.PlayDesertSound(true);
                break;
        }
    }

    /// <summary>
    /// The hero comes from the floors above, whose track fades. Whoever comes from elsewhere hears the next one at once, and nothing
    /// of the place where he was.
    /// </summary>
    private static void Cross(AudioManager audio, Action<bool> play, string old, float oldVolume, string next, float seconds)
    {
        // Asked before anything is stopped or started, since the old track's source is the only
        // sign that he came from above.
        bool isFromAbove = audio.GetBgSourceByName(old) != null;
        if (isFromAbove) audio.StopBGWithout(old, next);
        // True plays the next track at once; false leaves it to the fade below. From floor 5 to 6,
        // "newsroom" sinks from 0.8 to 0 while "intothegroove" rises from 0 to 1, both in 30
        // seconds.
        play(!isFromAbove);
        if (!isFromAbove) return;
        audio.PlayGradientVolume(old, oldVolume, 0, seconds, true);
        audio.PlayGradientVolume(next, 0, 1, seconds, false);
    }
}
