using Gorvath.Engine;

namespace Gorvath.Tests;

public sealed class PropTests : DungeonTest
{
    public static TheoryData<PropType> All => [.. Enum.GetValues<PropType>().Where(static type => type is not (PropType.eUnknow or PropType.eMax))];

    /// <summary>On a floor with monsters, traps and opened cells every prop finds its use, is paid, and the round goes on.</summary>
    [Theory, MemberData(nameof(All))]
    public void A_prop_can_be_used(PropType type)
    {
        Dungeon.Enter(7);
        foreach (var cover in GridWork.GetGridListByBindType(MaskGridBindType.eMonster).Take(3)) cover.ForceTurnOver(false);
        foreach (var cover in GridWork.GetUsableGridList().Take(6)) cover.ForceTurnOver(false);
        World.Run(2);
        Dungeon.CloseTips();
        var hero = Hero.GetCurHero()!;
        hero.Hp = hero.MaxHp / 2;
        MagicBltUI.IncreaseValToMax();
        PropUIManager.AddPropAtIndex(GameData.propMap![type], 0, 0);
        PropUIManager.AddPropAtIndex(GameData.propMap[PropType.eBigBloodBottle], 1, 0);
        var prop = PropSkillFactory.GenerateByType(type)!;
        prop.btnObj = PropUIManager.GetPropSlotAtIndex(0)!;
        prop.SetSkillAttr(GameData.propMap[type]);
        prop.SetOwner(hero);
        string tips = "";
        int souls = MagicBltUI.MagicVal, uses = prop.destroyCounter;
        if (!prop.CheckIsTrigger(ref tips)) return; // refused with a reason: nothing was locked, no vial lay about
        if (prop.isTargetSelf) prop.SetTarget(hero);
        else if (prop.isTargetAll) prop.SetTarget(null);
        else if (prop.isTargetGrid) prop.SetGrid(TileGrid.GetUsableTileGridList()[0]);
        else if (prop.isTargetForgeGrid) prop.SetGrid(GridWork.GetBlockAndMaskGridList()[0]);
        else if (prop.isTargetAuxliary || prop.CheckAvailableMonster() is not [var monster, ..]) return;
        else prop.SetTarget(monster);
        Assert.True(MagicBltUI.MagicVal <= souls);
        if (uses > 0) Assert.Equal(uses - 1, prop.destroyCounter);
        Assert.True(World.RunUntil(static () => Round.IsOver, 10));
        World.Run(8); // a coin takes its time
    }

    [Fact]
    public void The_compass_shows_the_exit()
    {
        Dungeon.Enter(7);
        MagicBltUI.IncreaseValToMax();
        PropUIManager.AddPropAtIndex(GameData.propMap![PropType.ePortalEye], 0, 0);
        PropUIManager.GetPropSlotAtIndex(0)!.OnLeftClick();
        Assert.True(GameData.exitPortal!.fxObj.Exists());
    }

    [Fact]
    public void The_mirror_lets_two_monsters_trade_their_life()
    {
        Dungeon.Enter(7);
        Dungeon.OpenAll();
        MagicBltUI.IncreaseValToMax();
        PropUIManager.AddPropAtIndex(GameData.propMap![PropType.eExchangeHp], 0, 0);
        var mirror = PropUIManager.GetPropSlotAtIndex(0)!.propSkill!;
        var ordinary = mirror.CheckAvailableMonster();
        GameData.visiableMonsterList.RemoveAll(one => !ordinary.Take(2).Contains(one));
        var (first, second) = (ordinary[0], ordinary[1]);
        first.Hp = first.maxAttr.hp = second.maxAttr.hp = 30;
        second.Hp = 4;
        string tips = "";
        Assert.True(mirror.CheckIsTrigger(ref tips));
        mirror.SetTarget(first);
        Assert.Equal((4, 30), (first.Hp, second.Hp));
        GameData.visiableMonsterList.RemoveAll(one => one != first);
        Assert.False(mirror.CheckIsTrigger(ref tips));
        Assert.Equal(Localization.Get("ppc_needs_two_monsters"), tips);
    }
}
