/*
 * Puts marks on covers that hide traps or monsters, and opens the cells around a bomb. The public
 * methods choose a way to find the covers and a function that makes the mark; MarkLater hands both
 * to the hero as a coroutine, and Mark does the work after the delay. A finished mark goes into
 * the cover's clearObjs, and that list is also how Unmarked tells which covers are still free for
 * MarkSome.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

// What skills and hints reveal: after a moment, marks stand on the covers.
public sealed partial class HelpBehavior
{
    private const float MarkDelay = 0.3f;

    public static void ShowKeys(List<Monster> actorList)
    {
        foreach (var monster in actorList.Where(static one => one.Exists())) SkillFxManager.ShowMonsterKeyFx(monster);
    }

    /// <summary>
    /// The covers are gathered when the delay is over, so the marks follow the board as it stands
    /// then, not as it was at the call.
    /// </summary>
    public void ShowAllTrap() => MarkLater(static () => GridWork.GetGridListByBindType(MaskGridBindType.eTrap), SkillFxManager.ShowTrapWarming);

    /// <summary>So many traps that have no mark yet join the list; all of the list are marked.</summary>
    public void ShowTrap(int showCount, List<MaskGrid> showList) => MarkSome(MaskGridBindType.eTrap, showCount, showList, SkillFxManager.ShowTrapWarming);

    public void ShowTrap3x3(Vector2 origin) => MarkLater(() => Around(origin, MaskGridBindType.eTrap), SkillFxManager.ShowTrapWarming);

    /// <summary>
    /// A position without a cover gives null, which OfType drops before the kind is compared.
    /// </summary>
    public void ShowTraps(List<Vector2> originList) => MarkLater(
        () => [.. originList.Select(GridWork.FindMaskGrid).OfType<MaskGrid>().Where(static cover => cover.bindType == MaskGridBindType.eTrap)],
        SkillFxManager.ShowTrapWarming);

    /// <summary>
    /// The caller's list is used as it is, without a copy: what he adds or removes during the delay
    /// still counts.
    /// </summary>
    public void ShowTraps(List<MaskGrid> gridList) => MarkLater(() => gridList, SkillFxManager.ShowTrapWarming);

    public void ShowMonster3x3(Vector2 origin) => MarkLater(() => Around(origin, MaskGridBindType.eMonster), SkillFxManager.ShowSkeleton);

    public void ShowMonsters(List<MaskGrid> gridList) => MarkLater(() => gridList, SkillFxManager.ShowSkeleton);

    /// <summary>The same mark: it tells that something is there, not what.</summary>
    public void ShowProps(List<MaskGrid> gridList) => ShowMonsters(gridList);

    public void ShowMonster(int showCount, List<MaskGrid> showList) => MarkSome(MaskGridBindType.eMonster, showCount, showList, SkillFxManager.ShowSkeleton);

    /// <summary>Something of the kind lies below a cover that nobody has marked.</summary>
    public static bool IsAnyUnmarked(MaskGridBindType type) => Unmarked(type).Count > 0;

    /// <summary>A bomb opens the eight cells around it, one after the other.</summary>
    public static IEnumerator<Wait> ShowBombFx(float delay, Vector2 matrixPos, Vector2 localPos)
    {
        yield return Wait.Seconds(delay);
        SkillFxManager.BombExplosion(localPos);
        foreach (var (row, col) in GridWork.Neighbours((int)matrixPos.X, (int)matrixPos.Y))
        {
            // A neighbour without a cover is passed over, but its pause is kept.
            MaskGrid.GetMaskGrid(row, col)?.ForceTurnOver(false);
            yield return Wait.Seconds(0.025f);
        }
        // One event pass for the whole blast, after the last cell has been opened.
        GameData.EventWork();
    }

    /// <summary>
    /// Anything in clearObjs counts as a mark. FindAll makes a new list, so MarkSome may take
    /// covers out of it.
    /// </summary>
    private static List<MaskGrid> Unmarked(MaskGridBindType type) =>
        GridWork.GetGridListByBindType(type).FindAll(static cover => cover.clearObjs.Count == 0);

    private static List<MaskGrid> Around(Vector2 origin, MaskGridBindType type) => GridWork.Get8GridList(origin).FindAll(cover => cover.bindType == type);

    private void MarkSome(MaskGridBindType type, int showCount, List<MaskGrid> showList, Func<Vector2, SceneObject?> mark)
    {
        var hidden = Unmarked(type);
        // Ends when either runs out: with 3 wanted and 2 hidden, 2 join. With 0 wanted none joins,
        // but the covers already in the list are marked nevertheless.
        for (; showCount > 0 && hidden.Count > 0; showCount--)
        {
            var cover = Chance.Rules.Pick(hidden);
            // Taken out so that no cover is drawn twice.
            hidden.Remove(cover);
            showList.Add(cover);
        }
        MarkLater(() => showList, mark);
    }

    /// <summary>
    /// The hero carries the coroutine; without a hero nothing is marked.
    /// </summary>
    private static void MarkLater(Func<List<MaskGrid>> covers, Func<Vector2, SceneObject?> mark) => Hero.GetCurHero()?.Undertake(Mark(covers, mark));

    private static IEnumerator<Wait> Mark(Func<List<MaskGrid>> covers, Func<Vector2, SceneObject?> mark)
    {
        yield return Wait.Seconds(MarkDelay);
        // Checked after the wait, because a cover may have vanished or been switched off
        // meanwhile.
        foreach (var cover in covers().Where(static cover => cover.Exists() && cover.Owner.IsActive))
        {
            // When no mark is made the cover gets no entry, and so can still be drawn later.
            if (mark(cover.Owner.Position) is { } made) cover.clearObjs.Add(made);
        }
    }
}
