
namespace Gorvath.Engine;

/// <summary>
/// Draws all widgets below its object as one sheet. Of sheets with one depth the one shown last lies on top;
/// a panel inside another lies above it.
/// </summary>
public sealed class Panel : Component
{
    private static int lastOpened;

    private int depth;
    private float alpha = 1;
    private Box? clip;

    public int Depth { get => depth; set => Change(ref depth, value); }
    public float Alpha { get => alpha; set => Change(ref alpha, value); }

    /// <summary>Widgets are cut off outside this box (units of the object); none by default.</summary>
    public Box? Clip
    {
        get => clip;
        set
        {
            clip = value;
            World.Invalidate();
        }
    }

    internal int OpenedAs { get; private set; }

    protected override void OnEnabled() => BringToFront();

    public void BringToFront()
    {
        OpenedAs = ++lastOpened;
        World.Invalidate();
    }

    private void Change<T>(ref T field, T value) where T : IEquatable<T>
    {
        if (field.Equals(value)) return;
        field = value;
        World.Invalidate();
    }
}
