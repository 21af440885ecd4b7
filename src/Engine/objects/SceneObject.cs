using System.Numerics;

namespace Gorvath.Engine;

/// <summary>A node of the scene: a name, a place, components and children. README.md tells when its hooks run.</summary>
public sealed class SceneObject : IMortal
{
    private readonly List<SceneObject> children = [];
    private readonly List<Component> components = [];
    private string name;
    private Vector2 position;
    private Vector2 scale = Vector2.One;
    private float rotation;
    private int layer;
    private bool isActive = true;
    private Matrix3x2 transform;
    private long placedAt = -1;
    private static long moves;

    /// <summary>A new object. Without a parent it stands at the root of the scene.</summary>
    public SceneObject(string name, SceneObject? parent = null, bool isActive = true)
    {
        this.name = name;
        this.isActive = isActive;
        if (parent is { IsGone: true }) throw new InvalidOperationException($"'{parent.name}' is gone and takes no child '{name}'");
        Parent = parent;
        IsLeaving = parent is { IsLeaving: true }; // never shown, and freed together with it
        if (parent is null) World.AddRoot(this);
        else
        {
            parent.children.Add(this);
            layer = parent.layer;
        }
        World.Build(this);
    }

    public SceneObject? Parent { get; private set; }
    public IReadOnlyList<SceneObject> Children => children;
    public IReadOnlyList<Component> Components => components;
    public bool IsGone { get; private set; }

    /// <summary>Destroyed in this frame, freed at its end.</summary>
    public bool IsLeaving { get; private set; }

    /// <summary>Part of a template whose tree does not stand yet.</summary>
    internal bool IsBuilding { get; set; }

    internal bool HasTasks { get; set; }

    /// <summary>Active, and so are all its parents.</summary>
    public bool IsShown { get; private set; }

    /// <summary>Stays when another scene is loaded. Only a root can: a child is moved there.</summary>
    public bool IsPersistent { get; private set; }

    /// <summary>Its own flag, whatever the parents are.</summary>
    public bool IsActive => isActive;

    public string Name
    {
        get => name;
        set
        {
            if (name == value) return;
            if (IsShown) World.Names.Remove(this);
            name = value;
            if (IsShown) World.Names.Add(this);
        }
    }

    /// <summary>In the parent's units, y upward.</summary>
    public Vector2 Position { get => position; set => Move(ref position, value); }
    public Vector2 Scale { get => scale; set => Move(ref scale, value); }

    /// <summary>Degrees, counter-clockwise.</summary>
    public float Rotation { get => rotation; set => Move(ref rotation, value); }

    /// <summary>Draws above all lower layers. What comes below it later takes it over.</summary>
    public int Layer
    {
        get => layer;
        set
        {
            if (layer == value) return;
            layer = value;
            if (IsShown) World.Invalidate();
        }
    }

    public SceneObject Root => Parent?.Root ?? this;

    /// <summary>How many objects are above it.</summary>
    private int Height => Parent is null ? 0 : Parent.Height + 1;

    /// <summary>From this object's units to those of the canvas.</summary>
    public Matrix3x2 Transform
    {
        get
        {
            if (placedAt == moves) return transform; // nothing has moved since, here or elsewhere
            placedAt = moves;
            return transform = Parent is null ? LocalTransform : LocalTransform * Parent.Transform;
        }
    }

    internal Matrix3x2 LocalTransform =>
        rotation == 0 && scale == Vector2.One
            ? Matrix3x2.CreateTranslation(position)
            : Matrix3x2.CreateScale(scale) * Matrix3x2.CreateRotation(rotation * MathF.PI / 180) * Matrix3x2.CreateTranslation(position);

    /// <summary>The place on the canvas.</summary>
    public Vector2 WorldPosition
    {
        get => Parent is null ? position : Vector2.Transform(position, Parent.Transform);
        set => Position = Parent is null ? value : Parent.ToLocal(value);
    }

    public Vector2 ToLocal(Vector2 onCanvas) =>
        Matrix3x2.Invert(Transform, out var inverse) ? Vector2.Transform(onCanvas, inverse) : Vector2.Zero;

    /// <summary>The first shown object of that name, or null. Hidden ones are not found.</summary>
    public static SceneObject? Find(string name) => World.Names.Find(name);

    public void SetActive(bool active)
    {
        if (isActive == active) return;
        isActive = active;
        Refresh();
    }

    public T Add<T>() where T : Component, new() => Add(new T());

    public T Add<T>(T component) where T : Component
    {
        component.Attach(this);
        components.Add(component);
        World.Build(component);
        return component;
    }

    /// <summary>The first component that is a <typeparamref name="T"/> (a class or an interface), or null.</summary>
    public T? Get<T>() where T : class
    {
        foreach (var component in components)
        {
            if (component is T wanted) return wanted;
        }
        return null;
    }

    public T Need<T>() where T : class =>
        Get<T>() ?? throw new InvalidOperationException($"'{name}' carries no {typeof(T).Name}");

    /// <summary>The same, here or below, parents before children; hidden objects included.</summary>
    public T? GetBelow<T>() where T : class => All<T>().FirstOrDefault();

    public T? GetAbove<T>() where T : class => Get<T>() ?? Parent?.GetAbove<T>();

    public IEnumerable<T> All<T>() where T : class
    {
        foreach (var component in components.ToArray())
        {
            if (component is T wanted) yield return wanted;
        }
        foreach (var child in children.ToArray())
        {
            foreach (var wanted in child.All<T>()) yield return wanted;
        }
    }

    /// <summary>A child by name or by a path such as "panel/title", shown or hidden; null when there is none.</summary>
    public SceneObject? Child(string path)
    {
        int slash = path.IndexOf('/');
        string first = slash < 0 ? path : path[..slash];
        foreach (var child in children)
        {
            if (child.name != first) continue;
            var found = slash < 0 ? child : child.Child(path[(slash + 1)..]);
            if (found != null) return found;
        }
        return null;
    }

    /// <summary>The nearest object of that name at any depth below, shown or hidden.</summary>
    public SceneObject? Below(string wanted)
    {
        foreach (var child in children)
        {
            if (child.name == wanted) return child;
        }
        foreach (var child in children)
        {
            if (child.Below(wanted) is { } found) return found;
        }
        return null;
    }

    /// <summary>Moves it under another parent (null: the root). Position, scale and rotation count from there.</summary>
    public void SetParent(SceneObject? parent)
    {
        if (parent == Parent || IsLeaving) return;
        if (parent is { IsLeaving: true })
        {
            Destroy();
            return;
        }
        for (var above = parent; above != null; above = above.Parent)
        {
            if (above == this) throw new InvalidOperationException($"'{name}' can't be its own parent");
        }
        Unlink();
        TakeLayer(Parent?.layer ?? 0, parent?.layer ?? 0);
        Parent = parent;
        moves++;
        if (parent is null) World.AddRoot(this);
        else parent.children.Add(this);
        World.Invalidate();
        Refresh();
    }

    /// <summary>Puts it before all its siblings (drawn first), or behind them.</summary>
    public void MoveAmongSiblings(bool first)
    {
        var siblings = Parent?.children ?? World.RootList;
        siblings.Remove(this);
        siblings.Insert(first ? 0 : siblings.Count, this);
        World.Invalidate();
    }

    public void KeepAcrossScenes()
    {
        if (Parent != null)
        {
            var place = WorldPosition;
            SetParent(null);
            Position = place;
        }
        IsPersistent = true;
    }

    /// <summary>Runs an iterator as a timed task of this object; its first step runs at once.</summary>
    public TimedTask Run(IEnumerator<Wait> steps, [System.Runtime.CompilerServices.CallerArgumentExpression(nameof(steps))] string name = "") =>
        World.Tasks.Run(this, steps, name);

    /// <summary>Stops the tasks that were started from the iterator method of that name.</summary>
    public void StopTask(string name) => World.Tasks.Stop(this, name);

    public void StopTasks() => World.Tasks.Stop(this, null);

    /// <summary>Takes it out of the scene now; it answers until the end of the frame, then it is gone.</summary>
    public void Destroy()
    {
        if (IsLeaving) return;
        MarkLeaving();
        Refresh();
        Unlink();
        Parent = null;
        moves++;
        World.FreeAtEnd(this);
    }

    /// <summary>Destroys it after some seconds of game time, even if it is hidden by then.</summary>
    public void DestroyAfter(float seconds) => World.Tasks.DestroyLater(this, seconds);

    /// <summary>Destroys all children; the object stays.</summary>
    public void Clear()
    {
        foreach (var child in children.ToArray()) child.Destroy();
    }

    public override string ToString() => Parent is null ? name : $"{Parent}/{name}";

    /// <summary>In the order of the tree: parents before children, siblings as they stand.</summary>
    internal bool ComesAfter(SceneObject other)
    {
        var (one, two) = (this, other);
        int below = Height - other.Height;
        for (int i = below; i > 0; i--) one = one.Parent!;
        for (int i = below; i < 0; i++) two = two.Parent!;
        if (one == two) return below > 0;
        while (one.Parent != two.Parent) (one, two) = (one.Parent!, two.Parent!);
        foreach (var sibling in one.Parent?.children ?? World.RootList)
        {
            if (sibling == one || sibling == two) return sibling == two;
        }
        return false;
    }

    internal void Drop(Component component) => components.Remove(component);

    internal void CreateComponents()
    {
        for (int i = 0; i < components.Count; i++) components[i].Create();
    }

    internal void RefreshComponents()
    {
        foreach (var component in components.ToArray()) component.Refresh();
    }

    /// <summary>Brings this tree in line with the active flags, parents first.</summary>
    internal void Refresh()
    {
        bool shouldShow = isActive && !IsLeaving && !IsBuilding && (Parent is null || Parent.IsShown);
        if (shouldShow != IsShown)
        {
            IsShown = shouldShow;
            World.Invalidate();
            if (shouldShow) World.Names.Add(this);
            else
            {
                World.Names.Remove(this);
                World.Tasks.Stop(this, null);
            }
            foreach (var component in components.ToArray())
            {
                component.Refresh();
                if (IsShown != shouldShow) return; // a hook turned it round, and has done the rest
            }
        }
        foreach (var child in children.ToArray())
        {
            if (child.Parent == this && child.IsShown != (child.isActive && IsShown)) child.Refresh();
        }
    }

    internal void Free()
    {
        foreach (var child in children) child.Free();
        foreach (var component in components) component.Free();
        IsGone = true;
    }

    /// <summary>What has a layer of its own keeps it, with all below.</summary>
    private void TakeLayer(int old, int now)
    {
        if (layer != old || old == now) return;
        layer = now;
        foreach (var child in children) child.TakeLayer(old, now);
    }

    private void MarkLeaving()
    {
        IsLeaving = true;
        foreach (var child in children) child.MarkLeaving();
    }

    private void Unlink()
    {
        if (Parent is null) World.RootList.Remove(this);
        else Parent.children.Remove(this);
    }

    private void Move<T>(ref T field, T value) where T : IEquatable<T>
    {
        if (field.Equals(value)) return;
        field = value;
        moves++;
        if (IsShown) World.Invalidate();
    }
}
