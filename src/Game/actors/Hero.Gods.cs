/*
 * Handles the hero's bond with a god and the prayers that carry him down a floor. OnPrayBtnClick
 * checks the place and asks for consent; the answer returns to OnHintButtonClick, which pays,
 * counts the prayer and changes the level. Sati2God takes or changes the god. GodAttribute.curGod
 * is the shared state, and PrayCounts drives the price.
 */
namespace Gorvath;

// Gods: whom he worships, and prayers.
public sealed partial class Hero : IHintTarget
{
    private const int PrayerFactor = 10;

    public readonly List<AffixSkillBase> godBuffSkillList = [], godLearnedSkillList = [], godDebuffSkillList = [];

    /// <summary>Prayers of this run; each costs more than the last.</summary>
    public int PrayCounts { get; set; }

    /// <summary>
    /// The offset of 2 skips 0 and the first 1 of the sequence, so prices run 10, 20, 30, 50, 80.
    /// </summary>
    private int PrayerPrice => GetFibonacciSequence(PrayCounts + 2) * PrayerFactor;

    public static int GetFibonacciSequence(int index)
    {
        // Index 0 or less gives 0; 1 and 2 give 1, and 5 gives 5.
        var (one, next) = (0, 1);
        for (; index > 0; index--) (one, next) = (next, one + next);
        return one;
    }

    public void OnPrayBtnClick()
    {
        if (GodAttribute.curGod is not { } god || GameData.GetCurrentLevel() <= 0) return;
        // A boss battle forbids prayer to every god; outside the main scene eGodOfEvil is still
        // let through.
        if (GameData.isBossBattle || GameData.curSceneType != SceneType.eMain && god.type != GodType.eGodOfEvil)
        {
            AudioManager.GetInstance()?.PlayWrong();
            Toast(GameData.isBossBattle ? "at_already_max_floor" : "at_pray_not_here");
            return;
        }
        // This god only shows a tip, so no question follows and nothing is paid.
        if (god.type == GodType.eGodOfEvil) CommonTooltip.Instance?.ShowToast(GodAttribute.GetPrayTips(god.type, 0), 3, false);
        else CommonTooltip.Instance?.Ask($"{GodAttribute.GetPrayTips(god.type, PrayerPrice)}\n{Localization.Get("at_pray_leaves")}", this, isLoss: true);
    }

    /// <summary>The answer to the prayer's price: 0 pays.</summary>
    public void OnHintButtonClick(int index)
    {
        if (index != 0 || GodAttribute.curGod is not { } god) return;
        if (CommonTooltip.GetInstance() is { loading.isShowingLoading: true }) return; // he is on his way already
        // The price is read before PrayCounts grows, so he pays what he was asked. A refusal
        // neither counts nor moves him.
        if (!god.Pray(PrayerPrice))
        {
            AudioManager.GetInstance()?.PlayWrong();
            Toast("at_pray_god_not_enough_resource");
            return;
        }
        PrayCounts++;
        GorvathScene.GotoLevel(GameData.GetCurrentLevel() + 1);
        AudioManager.GetInstance()?.PlayPrayGod();
    }

    /// <param name="isInGame">At a statue in the dungeon; elsewhere the god asks more.</param>
    public void Sati2God(GodAttribute? godAttr, bool isInGame)
    {
        if (godAttr is null || godAttr.isBetrayal) return;
        // Leaving a god takes the buffs in godBuffSkillList but not the learned ones or debuffs.
        // Worshipping the same god again skips both branches.
        if (GodAttribute.curGod is { } before && before.type != godAttr.type)
        {
            RemoveGodBuff();
            before.Betrayal();
        }
        else if (GodAttribute.curGod is null && !isInGame) godAttr.ExtraDebuff();
        godAttr.Sati(true);
    }

    public void RemoveGodBuff() => ClearAffixList(godBuffSkillList);

    public void RemoveLearnedGodBuff() => ClearAffixList(godLearnedSkillList);

    public void RemoveGodDebuff() => ClearAffixList(godDebuffSkillList);

    private static void Toast(string key) => CommonTooltip.Instance?.ShowToast(Localization.Get(key), 3, false);
}
