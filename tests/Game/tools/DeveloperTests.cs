using Gorvath.Engine;

namespace Gorvath.Tests;

using Key = global::Gorvath.Engine.Key;

/// <summary>Shortcuts and notes for developers.</summary>
public sealed class DeveloperTests : WholeGameTest
{
    [Theory]
    [InlineData(BuildType.eRelease, false)]
    [InlineData(BuildType.ePlayer, false)]
    [InlineData(BuildType.eTesting, true)]
    public void Only_developers_have_the_keys(BuildType build, bool isOn)
    {
        Begin(GameData.GetMainLevelName());
        GameScenes.Load(GameData.GetGorvathShopLevelName());
        World.Run(0.2f);
        GorvathScene.GotoLevel(1);
        Assert.True(Reaches(GameData.GetGorvathLevelName()));
        MorvaneConfig.GetInstance().buildType = build;
        int gold = GameData.userProperty!.goldCoins;
        Press(Key.F3);
        Assert.Equal(isOn ? gold + 1000 : gold, GameData.userProperty.goldCoins);
        Press(Key.F1);
        Assert.Equal(isOn, Sees("Verify Affix"));
        Press(Key.F2);
        Assert.Equal(isOn, Sees("Close"));
        if (isOn) Click("Close");
        Assert.False(Sees("Close"));
        int stones = Stones();
        Press(Key.A); // beside the keys of the skills
        Assert.Equal(isOn, Stones() < stones);
        Press(Key.Left);
        Assert.Equal(isOn, CommonTooltip.Instance!.loading.isShowingLoading);
    }

    private static int Stones() => GameData.starList!.Sum(static kind => kind.starNums);

    [Fact]
    public void A_hero_can_be_noted_down_with_his_things()
    {
        DebugInfo.xmlData = null;
        var first = DebugInfo.Load();
        Assert.Equal((1, 45), (first.level, first.exp));
        DebugInfo.UpdateEquip([new EquipAttribute { name = "a sword", maxATK = 7 }, null]);
        DebugInfo.UpdateEquip([]); // keeps them
        Assert.Equal(("a sword", 7), DebugInfo.Load().equipList is [{ } sword, null] ? (sword.name, sword.maxATK) : default);
    }
}
