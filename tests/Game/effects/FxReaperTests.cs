using Gorvath.Engine;

namespace Gorvath.Tests;

public sealed class FxReaperTests : HudTest
{
    /// <summary>Some throw off sparks for as long as they are there, which must not be for ever: they lie on numbers and people.</summary>
    [Theory, InlineData("add_soul_to_amor", 0.7f), InlineData("ice_npc", 3)]
    public void An_effect_that_has_been_seen_goes(string name, float seconds)
    {
        SkillFxManager.ShowSoulArmorProtectFx2();
        SkillFxManager.ShowNPCIceFx(default, 1);
        World.Run(seconds - 0.1f);
        Assert.NotNull(Me.battleLayer3!.Child(name));
        World.Run(1.2f); // its last sparks fade
        Assert.Null(Me.battleLayer3!.Child(name));
    }
}
