using Gorvath.Engine;

namespace Gorvath.Tests;

/// <summary>A hero on a floor, used through what stands beside the board.</summary>
public abstract class HudTest : DungeonTest
{
    protected HudTest() => Enter();

    protected static Hero Me => Hero.GetCurHero()!;

    protected static string Toast => CommonTooltip.Instance!.toast is { Owner.IsShown: true } toast ? toast.label.Text : "";

    protected static void Click(SceneObject target, int button = Input.LeftButton) => Hand.Click(target.WorldPosition, button);

    protected static void Press(global::Gorvath.Engine.Key key) => Hand.Press(key);

    /// <summary>The page takes the form that the window has when it is made.</summary>
    protected static void Resize(int width, int height = 768)
    {
        Screen.Resize(width, height);
        Enter();
    }

    /// <summary>One that hid below a cover.</summary>
    protected static Monster Meet()
    {
        var cover = GridWork.GetGridListByBindType(MaskGridBindType.eMonster)[0];
        var monster = cover.bindObject!.Need<Monster>();
        cover.ForceTurnOver(false);
        World.RunUntil(() => monster.Owner.IsShown && Round.IsAtRest);
        Dungeon.CloseTips();
        return monster;
    }

    private static void Enter()
    {
        Loading.QuitAll();
        Dungeon.Enter(3);
        Dungeon.CloseTips();
    }
}
