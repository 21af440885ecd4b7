using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>
/// The two rows of icons, good states and bad ones beside each other. They begin at its place and go to the right; the more
/// columns there are, the smaller they become, so that all stay free of portrait, armor and frame.
/// </summary>
public sealed class StateIcons : Component
{
    private const float WideRoom = 82, NarrowRoom = 101; // the passive skill stands beside them there

    public SceneObject Buffs => field ??= Owner.AddNode("buff_grid");

    public SceneObject Debuffs => field ??= Owner.AddNode("debuff_grid");

    protected override void OnStep()
    {
        int good = Columns(Buffs), bad = Columns(Debuffs);
        float step = BuffManagerBase.IconStep.X, room = GameData.IsIOS169 ? WideRoom : NarrowRoom;
        float scale = MathF.Min(1, room / MathF.Max((good + bad) * step, 1));
        Buffs.Scale = Debuffs.Scale = new Vector2(scale);
        Buffs.Position = new Vector2((good - 0.5f) * step * scale, 0); // its columns go to the left
        Debuffs.Position = new Vector2((good + 0.5f) * step * scale, 0);
    }

    private static int Columns(SceneObject row) => (row.Children.Count + BuffManagerBase.IconsInColumn - 1) / BuffManagerBase.IconsInColumn;
}
