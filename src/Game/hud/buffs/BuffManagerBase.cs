/*
 * Keeps how often the hero has each state and matches the icons and effects to it. setBuff and
 * setDeBuff store the count first, then let SetFx and SetIcon make or destroy what is seen, and at
 * last lay the icons out again. The icons read their numbers back from here through BuffIcon and
 * DebuffIcon. Clear empties it all when the game data is reset.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>
/// Shows the hero's states: a count, an icon beside his portrait, and for some an effect on it. A debuff that is set here is
/// also given to him, and taken when its count is 0.
/// </summary>
public sealed class BuffManagerBase : Singleton<BuffManagerBase>
{
    /// <summary>
    /// StateIcons works out its columns and its scale from these two values as well, so a change
    /// here moves both the grid and the room it takes.
    /// </summary>
    internal const int IconsInColumn = 3;
    internal static readonly Vector2 IconStep = new(20, 18);

    /// <summary>
    /// The place is an offset from GameMacro.HeroPosition. A state without a row here gets no
    /// effect, though it may still have an icon.
    /// </summary>
    private static readonly Dictionary<ActorBuffState, (string Name, Vector2 Place)> BuffFx = new()
    {
        [ActorBuffState.ePhysicalImmune] = ("skill_block", new(0, -5)),
        [ActorBuffState.eDodgeCall] = ("skill_dodge", new(1, -5)),
        [ActorBuffState.eDmg2Hp] = ("skill_mxj", new(1, -5)),
        [ActorBuffState.eSacrifice] = ("skill_xxg_Bats", new(-25, 9)),
        [ActorBuffState.eReflect] = ("skill_reflection", new(1, -5)),
    };

    private static readonly Dictionary<ActorDebuffState, (string Name, Vector2 Place)> DebuffFx = new()
    {
        [ActorDebuffState.ePoison] = ("zhongdu_hero", new(2, -5)),
        [ActorDebuffState.eBleed] = ("hurt_hero", Vector2.Zero),
    };

    /// <summary>
    /// Subscribes once, when the type is first used; the instance is looked up at each reset and
    /// not captured.
    /// </summary>
    static BuffManagerBase() => GameData.onResetAllData += static () => GetInstance().Clear();

    /// <summary>
    /// The setters keep no entry for a count of 0, so a missing key and 0 mean the same to the
    /// getters.
    /// </summary>
    public readonly Dictionary<ActorBuffState, int> buffCountMap = [];
    public readonly Dictionary<ActorDebuffState, int> deBuffCountMap = [];

    /// <summary>
    /// An entry can outlast its object, which is why SetFx asks Exists() and not just for the key.
    /// </summary>
    private readonly Dictionary<ActorBuffState, SceneObject> buffMap = [];
    private readonly Dictionary<ActorDebuffState, SceneObject> deBuffMap = [];

    // In the order in which they came.
    private readonly List<BuffDebuffIconMono> buffIcons = [], deBuffIcons = [];

    /// <summary>Shows it only; whether he has it is the caller's concern.</summary>
    public void setBuff(ActorBuffState state, int count)
    {
        if (count == 0) buffCountMap.Remove(state);
        else buffCountMap[state] = count;
        SetFx(buffMap, state, count != 0, BuffFx);
        string? sprite = BuffIcon.GetBuffSpriteNameByType(state);
        SetIcon(buffIcons, icon => icon.buffType == state, count, sprite, $"{state}", static hero => hero.buffGrid, icon => icon.buffType = state);
        RefreshBuffIconPosition();
    }

    /// <summary>
    /// The count is stored before the hero is told, so whatever asks for it from within
    /// AddDebuffState or RemoveDebuffState gets the new one. Any count other than 0 gives him the
    /// debuff, also when he has it already.
    /// </summary>
    public void setDeBuff(ActorDebuffState state, int count)
    {
        if (count == 0) deBuffCountMap.Remove(state);
        else deBuffCountMap[state] = count;
        var hero = Hero.GetCurHero();
        if (count != 0) hero?.AddDebuffState(state, true);
        SetFx(deBuffMap, state, count != 0, DebuffFx);
        if (count == 0) hero?.RemoveDebuffState(state);
        string? sprite = DebuffIcon.GetDebuffSpriteNameByType(state);
        SetIcon(deBuffIcons, icon => icon.debuffType == state, count, sprite, $"{state}", static hero => hero.debuffGrid,
            icon => (icon.isDebuff, icon.debuffType) = (true, state));
        RefreshDeBuffIconPosition();
        // Asks the hero himself and not the map, and only after this change has reached him. The
        // fourth of these states to arrive completes the set, whichever it is.
        if (hero != null && hero.IsHasDebuffState(ActorDebuffState.eWeaken) && hero.IsHasDebuffState(ActorDebuffState.eEtch)
            && hero.IsHasDebuffState(ActorDebuffState.eCurse) && hero.IsHasDebuffState(ActorDebuffState.ePoison)) SteamWork.UnlockAchievement(AchType.eACH81);
    }

    public int GetBuffCount(ActorBuffState state) => buffCountMap.GetValueOrDefault(state);

    public int GetDebuffCount(ActorDebuffState state) => deBuffCountMap.GetValueOrDefault(state);

    /// <summary>The run is over.</summary>
    public void Clear()
    {
        // Concat reads the collections only while the loop runs, so they must not be cleared
        // before it. The debuffs that the hero carries himself are not taken from him here.
        foreach (var one in buffMap.Values.Concat(deBuffMap.Values).Concat(buffIcons.Concat(deBuffIcons).Select(static icon => icon.Owner))) one.Destroy();
        buffMap.Clear();
        deBuffMap.Clear();
        buffIcons.Clear();
        deBuffIcons.Clear();
        buffCountMap.Clear();
        deBuffCountMap.Clear();
    }

    /// <summary>Columns of three; buffs go on to the left, debuffs to the right.</summary>
    public void RefreshBuffIconPosition() => Arrange(buffIcons, -IconStep.X);

    public void RefreshDeBuffIconPosition() => Arrange(deBuffIcons, IconStep.X);

    private static void Arrange(List<BuffDebuffIconMono> icons, float columnStep)
    {
        // The division is one of whole numbers: icon 4 stands in column 1, row 1, which is (20,
        // 18) for a debuff and (-20, 18) for a buff.
        for (int i = 0; i < icons.Count; i++) icons[i].Owner.Position = new Vector2(i / IconsInColumn * columnStep, i % IconsInColumn * IconStep.Y);
    }

    private static void SetFx<T>(Dictionary<T, SceneObject> shown, T state, bool isOn, Dictionary<T, (string Name, Vector2 Place)> looks) where T : notnull
    {
        // Makes an effect only when no living one is there, so a rising count doesn't stack them;
        // one destroyed from elsewhere is replaced and its entry overwritten.
        if (isOn && !shown.GetValueOrDefault(state).Exists() && looks.TryGetValue(state, out var look) && Hero.GetCurHero() is { } hero)
        {
            var made = Templates.Instantiate(GameData.GetFxWZXPrefabPath(look.Name), hero.battleLayer3);
            made.Position = GameMacro.HeroPosition + look.Place;
            shown[state] = made;
        }
        if (!isOn && shown.Remove(state, out var gone)) gone.Destroy();
    }

    private static void SetIcon(
        List<BuffDebuffIconMono> icons, Predicate<BuffDebuffIconMono> isSame, int count, string? sprite, string name,
        Func<Hero, SceneObject> row, Action<BuffDebuffIconMono> fill)
    {
        // Destroyed icons go first; otherwise Find could return one, and no new icon would be
        // built in its stead.
        icons.RemoveAll(static icon => !icon.Exists());
        var icon = icons.Find(isSame);
        if (count == 0 && icon != null)
        {
            icons.Remove(icon);
            icon.Owner.Destroy();
        }
        // An icon that is already there stays as it is and keeps its place in the order, as it
        // fetches its count itself.
        if (count == 0 || icon != null || string.IsNullOrEmpty(sprite) || Hero.GetCurHero() is not { } hero) return;
        icon = BuffDebuffIconMono.Build(row(hero), sprite, name);
        // The state must be written before the next call, since isSame finds the icon by it.
        fill(icon);
        icons.Add(icon);
    }
}
