using Gorvath.Engine;

namespace Gorvath;

// What the hero has learned in this run.
public sealed partial class SkillUI
{
    private static readonly Dictionary<SkillType, SkillBase> skillMap = [];

    /// <summary>Null outside a run.</summary>
    private static List<SkillUI?>? btnList;

    static SkillUI()
    {
        GameData.onClearByLevel += ClearSkillRound;
        GameData.onResetAllData += Uninit;
    }

    private static IEnumerable<SkillUI> Slots => (btnList ?? []).OfType<SkillUI>().Where(static slot => slot.Exists());

    /// <summary>What he has cast, and still works, also if he has forgotten it since.</summary>
    private static IEnumerable<SkillBase> Running =>
        Hero.GetCurHero()?.autoworkList.OfType<SkillBase>().Where(static one => one is { isRoot: true, isSetReleaseState: true }) ?? [];

    private static IEnumerable<SkillUI> Filled => Slots.Where(static slot => slot.skill != null);

    /// <summary>Finds the places on the page and empties them.</summary>
    public static void InitSkillUI()
    {
        if (btnList is null || btnList.Exists(static slot => !slot.Exists()))
            btnList = [.. Enumerable.Range(1, GameMacro.skillSlotNum).Select(static n => SceneObject.Find($"skill_{n}")?.Get<SkillUI>())];
        for (int i = 0; i < btnList.Count; i++)
        {
            if (btnList[i] is not { } slot) continue;
            slot.ShowEmpty();
            slot.skill = null;
            slot.skillIndex = i;
        }
        UnLockSlotByHeroLevel();
    }

    /// <summary>The skill with which the hero begins.</summary>
    public static void CheckDefaultSkill()
    {
        if (Hero.GetCurHero()?.skillList.FirstOrDefault() is not HeroSkillAttribute first || GetSkillAtIndex(0) is not { } slot) return;
        if (first.IsCanBeLearned()) Learn(slot, first);
    }

    /// <summary>Without a free place nothing happens: ask <see cref="GetUsableSlot"/> first.</summary>
    /// <param name="isForce">Whatever his attributes are.</param>
    /// <param name="place">Where it shall stand; where that is taken or closed, the first free place serves.</param>
    public static void LearnSkill(HeroSkillAttribute? skillAttr, bool isForce, int place = -1)
    {
        var wanted = GetSkillAtIndex(place) is { UnLock: true, skill: null } own ? own : GetUsableSlot();
        if (skillAttr is { skillType: not SkillType.eUnknow } && wanted is { } slot && (isForce || skillAttr.IsCanBeLearned())) Learn(slot, skillAttr);
        if (GetLearnedSkillCount() > 1) GameData.SetCondState(QuestEventCondType.eLearnedManySkill, true);
    }

    /// <summary>One that he has forgotten and that still runs goes on here.</summary>
    public static void InitSkill(SkillUI? slot, HeroSkillAttribute attr)
    {
        var running = Running.FirstOrDefault(one => one.attr is HeroSkillAttribute row && row.skillType == attr.skillType);
        if (slot is null || (running ?? HeroSkillFactory.GenerateByType(attr.skillType)) is not { } made) return;
        slot.skill = made;
        (made.skillIndex, made.attr, made.owner, made.isRoot, made.skillUI) = (slot.skillIndex, attr, Hero.GetCurHero(), true, slot);
        slot.disableSprite.Owner.SetActive(SkillPanel.mInstance.OrNone() is { } panel && !panel.IsSkillEnable());
        var button = slot.imageButton;
        (button.HoverSprite, button.PressedSprite, button.DisabledSprite) = (attr.HoverSprite, attr.HoverSprite, attr.DisableSprite);
        button.NormalSprite = attr.NormalSprite;
        button.IsUsable = true;
        slot.SetCount(made.currentRound, made.maxRound);
        skillMap.TryAdd(attr.skillType, made);
    }

    /// <summary>Forgets the skill of a place.</summary>
    public static void ResetSlot(int index)
    {
        if (GetSkillAtIndex(index) is not { } slot) return;
        slot.ShowEmpty();
        if (slot.skill is not { } forgotten) return;
        skillMap.Remove(slot.Type);
        forgotten.Forget();
        forgotten.skillUI = null; // it may still run
        slot.skill = null;
        slot.SetCount(0, 1);
        slot.disableSprite.Owner.SetActive(false);
        if (GetLearnedSkillCount() < 2) GameData.SetCondState(QuestEventCondType.eLearnedManySkill, false);
    }

    public static void LoseRandomSkill(int num)
    {
        var filled = Filled.ToList();
        for (; num > 0 && filled.Count > 0; num--)
        {
            var lost = Chance.Rules.Pick(filled);
            filled.Remove(lost);
            ResetSlot(lost.skillIndex);
        }
    }

    public static void LoseAllSkill() => LoseRandomSkill(GameMacro.skillSlotNum);

    /// <summary>The first open place without a skill.</summary>
    public static SkillUI? GetUsableSlot() => Slots.FirstOrDefault(static slot => slot.UnLock && slot.skill is null);

    public static SkillUI? GetSkillAtIndex(int index) => Slots.ElementAtOrDefault(index);

    /// <summary>Null for a closed or empty place.</summary>
    public static SkillUI? GetUseableSkillAtIndex(int index) => GetSkillAtIndex(index) is { UnLock: true, skill: not null } slot ? slot : null;

    public static int GetLearnedSkillCount() => skillMap.Count;

    public static bool IsSkillLearned(SkillType type) => skillMap.ContainsKey(type);

    public static void UnLockSlotByHeroLevel()
    {
        int open = Hero.GetCurHero()?.GetSkillSlotUnLockNum() ?? 0;
        foreach (var slot in Slots) slot.UnLock = slot.skillIndex < open;
    }

    public static void ClearSkillRound()
    {
        foreach (var one in skillMap.Values) one.ResetRound();
    }

    public static void UnInitSkill()
    {
        foreach (var one in skillMap.Values.Union(Running).ToArray()) one.UnInit();
    }

    /// <summary>The places of the skills that a saved run has again.</summary>
    public static IEnumerable<SkillUI> Learned => Filled.Where(static slot => slot.Owner.IsActive && slot.skill!.attr is HeroSkillAttribute);

    public static List<SkillType> GetTypesList() => [.. Learned.Select(static slot => slot.Type)];

    public static IEnumerable<string> GetNames() => skillMap.Values.Select(static skill => skill.attr.skillName);

    /// <summary>The run is left.</summary>
    public static void Uninit()
    {
        btnList = null;
        skillMap.Clear();
        currentSkill = null;
        currentType = SkillType.eUnknow;
    }

    private static void Learn(SkillUI slot, HeroSkillAttribute attr)
    {
        InitSkill(slot, attr);
        if (Hero.GetCurHero()?.skillReleaseStateList is not { } casts) return;
        while (casts.Count <= slot.skillIndex) casts.Add(SkillReleaseState.eIdle); // one for each place, those before it included
    }

    private void ShowEmpty()
    {
        (imageButton.HoverSprite, imageButton.PressedSprite, imageButton.DisabledSprite) = (EmptySprite, EmptySprite, EmptySprite);
        imageButton.NormalSprite = EmptySprite;
        imageButton.IsUsable = false;
    }
}
