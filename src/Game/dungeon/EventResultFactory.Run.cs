using Gorvath.Engine;

namespace Gorvath;

// What changes the floor, the run, and what comes after it.
public static partial class EventResultFactory
{
    /// <summary>Counts the conversations of which nothing came. <see cref="GorvathScene.CheckConds"/> asks whether they are many.</summary>
    internal const string NothingKey = "NothingHappenedCounts";

    /// <summary>A hero gets better for good, from his next run on.</summary>
    /// <param name="step">The hero as its target; an attribute and the points as its value.</param>
    public static void PlusForever(DialogueStep step)
    {
        if (step.value.Split(' ') is [var attribute, var points]) PlusHeroAttr(Enum.Parse<HeroType>(step.target), attribute, int.Parse(points, null));
    }

    public static void PlusHeroAttr(HeroType heroType, string attribute, int points)
    {
        if (heroType == HeroType.eUnknow || HeroAttrClonePlus.GetPlusByHeroType(heroType) is not { } row) return;
        switch (attribute)
        {
            case "eHp": row.hp += points; break;
            case "eMp": row.magic += points; break;
            case "eStrength": row.strength += points; break;
            case "eDex": row.dex += points; break;
            case "eIntelligence": row.intelligence += points; break;
            case "eStamina": row.stamina += points; break;
        }
        row.UpdateDataByType();
    }

    private static void ChangeRun(Hero hero, QuestEventResultType type, int n)
    {
        switch (type)
        {
            case QuestEventResultType.eGoNextLevel: GorvathScene.GotoLevel(GameData.GetCurrentLevel() + 1); break;
            case QuestEventResultType.eMarkAllMonster:
                HelpBehavior.GetInstance()?.ShowMonsters(GridWork.GetGridListByBindType(MaskGridBindType.eMonster));
                break;
            case QuestEventResultType.eMarkAllTrap: HelpBehavior.GetInstance()?.ShowAllTrap(); break;
            case QuestEventResultType.eSatiGod: hero.Sati2God(GameData.godMap?.GetValueOrDefault((GodType)n), true); break;
            case QuestEventResultType.eBetrayalGod:
                hero.RemoveGodBuff();
                GodAttribute.curGod?.Betrayal();
                break;
            case QuestEventResultType.eBetrayalGodWithOutDebuff: GodAttribute.curGod?.BetrayalByNoDebuff(); break;
            case QuestEventResultType.eGiveRandomTattoo: hero.Sati2God(GodAttribute.curGod, true); break;
            case QuestEventResultType.eNothingHappened: Preferences.SetInt(NothingKey, Preferences.GetInt(NothingKey, 0) + 1); break;
            case QuestEventResultType.eBanRemoteAttack: Monster.BanRemoteMonsterAttack((MonsterType)n); break;
            case QuestEventResultType.eDeposit:
                if (n != 0) ArenaScene.PayDeposit(n);
                HelpBehavior.EntryArena(SubSceneEntry.curEntry);
                break;
            // He goes by himself, past monsters that are still alive: things that are his may lie there, and nobody comes back.
            case QuestEventResultType.eLeaveSubScene when GameData.curSceneType == SceneType.eSubCommon: SubScene.isCompleted = true; break;
            case QuestEventResultType.eGameOver: GameOverUI.EndWonRun(); break;
        }
    }
}
