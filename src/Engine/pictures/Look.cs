using System.Numerics;

namespace Gorvath.Engine;

/// <summary>How a picture is drawn, at any size.</summary>
public abstract class Look
{
    /// <summary>In canvas units.</summary>
    public virtual Vector2 Size => new(Screen.CanvasWidth, Screen.CanvasHeight);

    /// <summary>How far shadows and glows reach beyond the size.</summary>
    public virtual float Overhang => 0;

    /// <summary>Nothing in it has an edge: a large one is a stretched small one.</summary>
    public virtual bool IsSoft => false;

    /// <summary>Draws around the origin. The size may differ from <see cref="Size"/> where a frame is stretched.</summary>
    public abstract void Draw(Painter painter, Vector2 size);
}
