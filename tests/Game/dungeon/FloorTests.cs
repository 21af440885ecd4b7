using Gorvath.Engine;

namespace Gorvath.Tests;

public sealed class FloorTests : DungeonTest
{
    [Fact]
    public void A_floor_stands()
    {
        Dungeon.Enter(1);
        Assert.NotEmpty(GameData.monsterList);
        Renderer.Save("/tmp/floor.png", 1366, 768);
    }
}
