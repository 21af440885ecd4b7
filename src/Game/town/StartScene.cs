/*
 * Shows two logos in turn and then loads the next scene. Build creates both sets of logos hidden,
 * and the language decides which set is played. OnStarted runs ShowLogos, which fades a logo in,
 * waits for Steam, adds the caption, prepares the coming scene and moves on.
 * GameData.hasCartoonShowed picks that scene: the game logo if the cartoon was shown before, else
 * the cartoon.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>The first scene: one logo after the other.</summary>
public sealed class StartScene : Component
{
    public const string LevelName = "start";

    /// <summary>Seconds for which a logo stays fully shown.</summary>
    private const float stayDuration = 1;

    public required AlphaTween[] logos;

    /// <summary>For those who don't want to meet skulls.</summary>
    public required AlphaTween[] hexieLogos;

    /// <summary>Hidden from the beginning.</summary>
    public SceneObject? hexieObj;

    private AlphaTween[] Shown => GameData.CheckCurrentLanguage(LanguageType.eChsHexie) ? hexieLogos : logos;

    public static void Build()
    {
        var root = new SceneObject("start_scene");
        root.Add(new StartScene
        {
            logos = [Logo(root, "logo_01"), Logo(root, "logo_02")],
            hexieLogos = [Logo(root, "logo_hexie_01"), Logo(root, "logo_hexie_02")],
        });
    }

    protected override void OnCreated()
    {
        GameData.ChangeUIControlType(UIControlType.eMouse);
        hexieObj?.SetActive(false);
        foreach (var logo in Shown) logo.Owner.SetActive(false);
    }

    protected override void OnStarted() => Run(ShowLogos());

    private static AlphaTween Logo(SceneObject root, string picture)
    {
        var logo = root.AddSprite(picture, 0, 14).Owner;
        logo.SetActive(false);
        return logo.Add(new AlphaTween { Duration = 0.6f });
    }

    /// <summary>
    /// True also when there is no SteamWork instance; just an instance that has not booted yet
    /// holds the logos back.
    /// </summary>
    private static bool IsBooted() => SteamWork.GetInstance() is not { isBooted: false };

    /// <summary>Comes after its logo: the texts are not read any earlier.</summary>
    private static void AddCaption(SceneObject logo, string key)
    {
        var caption = logo.AddText(key, TextKind.Heading, 0, -102);
        caption.Style = caption.Style with { Size = 11, Tracking = 1 };
        caption.Owner.Add(new AlphaTween { Duration = 0.5f, PlaysAtOnce = true }).Reset();
    }

    private IEnumerator<Wait> ShowLogos()
    {
        // Taken once, so a change of language during the waits can't swap the set halfway.
        var shown = Shown;
        for (int i = 0; i < shown.Length; i++)
        {
            var logo = shown[i];
            logo.Owner.SetActive(true);
            logo.PlayForward();
            yield return Wait.Seconds(logo.Duration);
            yield return Wait.Until(IsBooted);
            AddCaption(logo.Owner, "cm_logo_" + (i + 1));
            if (GameData.hasCartoonShowed) GameLogoScene.Prepare();
            else CartoonScene.Prepare();
            yield return Wait.Seconds(stayDuration);
            // The last logo is not faded out but stays until the next scene loads. Without waiting
            // for Steam, two logos take 0.6 + 1 + 0.6 + 0.6 + 1 = 3.8 seconds.
            if (i == shown.Length - 1) break;
            logo.PlayReverse();
            yield return Wait.Seconds(logo.Duration);
        }
        GameScenes.Load(GameData.hasCartoonShowed ? GameData.GetGameLogoLevelName() : GameData.GetCartoonLevelName());
    }
}
