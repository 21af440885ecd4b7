/*
 * Presses real keys on a dungeon floor to see that they reach the hero only while the question
 * whether to leave is not open.
 */
using Gorvath.Engine;

namespace Gorvath.Tests;

using Key = global::Gorvath.Engine.Key;

public sealed class HotKeyTests : DungeonTest
{
    [Fact]
    public void Keys_work_for_the_hero_but_not_behind_the_question_whether_to_leave()
    {
        Dungeon.Enter(1);
        var hero = Hero.GetCurHero()!;
        Hand.Press(Key.Tab);
        Assert.True(hero.isUsingBackupEquip);
        Hand.Press(Key.Escape); // nothing is open: whoever presses it wants out
        // Would swap the equipment back if it came through.
        Hand.Press(Key.Tab);
        Assert.True(hero.isUsingBackupEquip);
        Assert.True(QVXPanel.GetPanel<CommonTooltipExitGamePanel>(CommonTooltip.exitGamePanel)!.Owner.IsShown);
    }
}
