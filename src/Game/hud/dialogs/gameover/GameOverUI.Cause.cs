/*
 * Turns the cause of the hero's death into what the left card shows, an achievement where there is
 * one, and a report over the network. TellCause picks by cause: ShowKiller for a picture with a
 * name, ShowText for a sentence in its place. A cause without a case does nothing.
 */
namespace Gorvath;

// What killed the hero.
public sealed partial class GameOverUI
{
    private void TellCause()
    {
        var cause = GameData.GetHeroDieType();
        switch (cause)
        {
            case HeroDieType.eMonsterAttack:
                ShowKiller();
                // An affix not listed gives null, and Unlock then does nothing.
                Unlock(GameData.GetMonsterExtraAffix() switch
                {
                    ActorBuffState.eExplode => AchType.eACH55,
                    ActorBuffState.eEliteHp2Atk => AchType.eACH45,
                    _ => null,
                });
                Report("Monster", GameData.GetHeroDieByMonsterId());
                break;
            // All four kinds look alike on the card and are reported by the trap's id; a plain
            // eTrap earns no achievement.
            case HeroDieType.eTrap or HeroDieType.eTrapSpike or HeroDieType.eTrapVenom or HeroDieType.eTrapBomb:
                ShowKiller();
                Unlock(cause switch
                {
                    HeroDieType.eTrapVenom => AchType.eACH26,
                    HeroDieType.eTrapSpike => AchType.eACH31,
                    HeroDieType.eTrapBomb => AchType.eACH63,
                    _ => null,
                });
                Report("Trap", GameData.GetHeroDieByTrapId());
                break;
            case HeroDieType.eLuckyCoin:
                ShowKiller();
                Unlock(AchType.eACH59);
                // Under "Event" the number tells the cause: 1 is an event, 2 the lucky coin, 3 a
                // god and 4 the drop mode. A new cause needs a number of its own.
                Report("Event", 2);
                break;
            case HeroDieType.eDropMode:
                ShowText("at_hero_die_by_drop_mode");
                Unlock(AchType.eACH30);
                Report("Event", 4);
                break;
            case HeroDieType.eGod:
                ShowText("at_hero_die_by_god");
                Unlock(AchType.eACH43);
                Report("Event", 3);
                break;
            case HeroDieType.eEvent:
                ShowText("at_hero_die_by_event");
                Report("Event", 1);
                break;
            // Shows its sentence, but neither unlocks nor reports anything.
            case HeroDieType.eSelf:
                ShowText("at_hero_die_by_self");
                break;
        }
    }

    private void ShowKiller()
    {
        killYouObj.SetActive(true);
        // A missing or empty sprite name falls back to the default picture, so the card isn't left
        // blank.
        monsterSprite.SpriteName = GameData.GetHeroDieSpriteName() is { Length: > 0 } known ? known : "default_monster";
        killerLabel.Text = GameData.GetHeroDieName();
        killerLabel.Owner.Parent!.SetActive(killerLabel.Text != ""); // with what is written above it
    }

    /// <summary>
    /// The name of what killed him goes into the text where it has a {0}; a text without one is
    /// shown as it is.
    /// </summary>
    private void ShowText(string key)
    {
        killYouTextLabel.Owner.SetActive(true);
        killYouTextLabel.Text = string.Format(Localization.Get(key), GameData.GetHeroDieName());
    }

    private static void Unlock(AchType? achievement)
    {
        if (achievement is { } one) SteamWork.UnlockAchievement(one);
    }

    /// <summary>
    /// Does nothing without a network instance. If there is no hero, his id is sent as empty text.
    /// </summary>
    private static void Report(string type, int id) =>
        NetWork.GetInstance()?.PostHeroDieData($"{Hero.GetCurHero()?.id}", $"{GameData.GetCurrentLevel()}", $"{(int)GameData.gameMode}", type, $"{id}");
}
