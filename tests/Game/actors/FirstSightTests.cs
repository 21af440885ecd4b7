using Gorvath.Engine;

namespace Gorvath.Tests;

public sealed class FirstSightTests : DungeonTest
{
    /// <summary>It opens when a kind is first seen. By then the monster has its powers.</summary>
    [Fact]
    public void The_first_sheet_tells_the_numbers_that_hold()
    {
        Dungeon.Enter(12);
        Dungeon.CloseTips();
        var cell = GameData.maskList[0].Owner.Position;
        var told = new HashSet<string>();
        foreach (int id in GameData.monsterBaseMap!.Keys.Where(static id => !MonsterDatabase.CheckInMonsterBook(id)).ToArray())
        {
            var monster = MonsterFactory.GenerateMonsterInst(id, cell);
            if (!World.RunUntil(static () => CommonTooltipPanelBase.currentPanel is CommonTooltipMonster, 2)) continue; // a boss has a greeting of its own
            string resistance = ((CommonTooltipMonster)CommonTooltipPanelBase.currentPanel!).regisitLabel.Text;
            Assert.Equal($"{monster.finalAttr.extAttr.resistRate:0%}", resistance);
            told.Add(resistance);
            Dungeon.CloseTips();
            monster.Owner.Destroy();
            World.Frame();
        }
        Assert.True(told.Count > 1, string.Join(' ', told));
    }

    /// <summary>The window is one and the same, and the book marks all of them: also who has fallen before his card could open.</summary>
    [Fact]
    public void Of_three_new_kinds_that_come_at_once_each_introduces_itself()
    {
        Dungeon.Enter(12);
        Dungeon.CloseTips();
        int[] kinds = [.. GameData.monsterBaseMap!.Keys.Where(static id => !MonsterDatabase.CheckInMonsterBook(id)).Take(3)];
        var met = kinds.Select(static (id, i) => MonsterFactory.GenerateMonsterInst(id, GameData.maskList[i].Owner.Position)).ToList();
        BackpackInit.Show(BackpackType.eBackpack);
        World.Run(2);
        Assert.Null(CommonTooltipPanelBase.currentPanel);
        met[1].Owner.Destroy();
        BackpackInit.CloseIfOpen();
        World.Run(0.5f);
        var told = new List<Monster>();
        while (CommonTooltipPanelBase.currentPanel is CommonTooltipMonster card)
        {
            told.Add(card.MonsterAttr!);
            card.UnShow();
        }
        Assert.Equal(met, told);
    }
}
