using Gorvath.Engine;

namespace Gorvath;

/// <summary>Marks a window with words that the player reads while it is shown: messages keep off it.</summary>
public sealed class BeingRead : Component
{
    private static readonly List<BeingRead> Open = [];

    /// <summary>Around all such windows; null when there is none.</summary>
    public static Box? Place
    {
        get
        {
            var places = Open.Select(static one => one.Owner.Need<Widget>().CanvasBounds).ToList();
            return places.Count == 0 ? null : places.Aggregate(static (all, one) => all.Union(one));
        }
    }

    protected override void OnEnabled() => Open.Add(this);

    protected override void OnDisabled() => Open.Remove(this);
}
