using Gorvath.Engine;

namespace Gorvath;

/// <summary>The way from the floor to a side level and back. The floor waits as it was left.</summary>
public static class SideView
{
    /// <summary>
    /// All is over that the hero has begun on this board: a turn, a prop that he aims or that is at work, a look into a box, a talk. What he
    /// takes out of a box frees a cell of the board that is shown.
    /// </summary>
    public static bool IsHeroFree => HasHeroTime && Round.IsOver && Hero.GetCurHero() is { IsBusy: false };

    /// <summary>Nothing waits for what the player does: what he has begun ends by itself.</summary>
    public static bool HasHeroTime => EventDispatcher.IsQuiet && !EventDialogueUI.IsTalking && !TreasureBoxMainGame.isOpeningBox
        && !GameData.IsDirectionLayerActiving() && Hero.GetCurHero() is { state: not ActorState.eDied };

    /// <summary>False when there is no floor; then nothing has changed.</summary>
    /// <param name="template">The root of the side level, made when the hero first enters it.</param>
    public static bool Enter(SceneType type, string template)
    {
        if (GorvathScene.GetInstance() is not { } floor) return false;
        GameData.curScene = floor.Owner;
        floor.Owner.SetActive(false);
        if (GameData.IsSceneExist(type)) GameData.FindScene(type).scene?.SetActive(true);
        else GameData.AddScene(type, Templates.Instantiate(GameData.GetRootPrefabPath(template)));
        GameData.ChangeScene(type);
        SubSceneManager.Keep();
        InfoShowFactory.Recall();
        return true;
    }

    /// <summary>Whoever or whatever takes him out, the gate is shut behind him.</summary>
    public static void Leave()
    {
        if (GameData.curSceneType is not (SceneType.eSubCommon or SceneType.eSubArena or SceneType.eSubCarnival)) return;
        Hero.GetCurHero()?.StopDeeds(); // he may have been carried out
        GameData.curScene?.SetActive(false);
        GameData.ChangeScene(SceneType.eMain);
        InfoShowFactory.Recall();
        GameData.curScene?.SetActive(true);
        SubSceneEntry.curEntry.OrNone()?.PlayClose();
    }
}
