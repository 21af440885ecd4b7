namespace Gorvath.Engine;

/// <summary>The one scene graph and its frame. README.md tells the order in which things happen.</summary>
public static class World
{
    private static readonly List<SceneObject> Built = [];
    private static readonly List<Component> Starting = [];
    private static readonly List<Component> Stepping = [];
    private static readonly List<Component> LateStepping = [];
    private static readonly List<IMortal> Leaving = [];
    private static int buildDepth;

    public static IReadOnlyList<SceneObject> Roots => RootList;

    /// <summary>Something visible has changed since the last drawing.</summary>
    public static bool IsDirty { get; private set; } = true;

    internal static List<SceneObject> RootList { get; } = [];
    internal static NameIndex Names { get; } = new();
    internal static TaskRunner Tasks { get; } = new();

    /// <summary>Asks for a new picture. Every visible change calls it; a frame without one is not drawn.</summary>
    public static void Invalidate()
    {
        IsDirty = true;
        Changes++;
    }

    /// <summary>Grows with every visible change, for whoever keeps something made from the scene.</summary>
    internal static long Changes { get; private set; }

    /// <summary>One frame of a sixtieth of a second. <paramref name="draw"/> runs only when something visible has changed.</summary>
    public static void Frame(Action? draw = null)
    {
        Clock.Advance();
        SoundMixer.Advance(Clock.StepSeconds);
        Input.Dispatch();
        StartAll();
        StepAll();
        Tasks.Advance();
        LateStepAll();
        if (draw != null && IsDirty)
        {
            IsDirty = false;
            draw();
        }
        FreeAll();
        Input.EndFrame();
        Preferences.Save();
        Scenes.Advance();
    }

    /// <summary>Runs frames until so many seconds of the clock have passed.</summary>
    public static void Run(float seconds)
    {
        for (int frames = (int)MathF.Round(seconds * Clock.StepsPerSecond); frames > 0; frames--) Frame();
    }

    /// <summary>Runs frames until the condition holds; false when it did not within the time.</summary>
    public static bool RunUntil(Func<bool> condition, float seconds = 60)
    {
        for (int frames = (int)(seconds * Clock.StepsPerSecond); frames > 0; frames--)
        {
            if (condition()) return true;
            Frame();
        }
        return condition();
    }

    /// <summary>Ends everything, persistent objects too, and puts clock and input back to their start.</summary>
    public static void Reset()
    {
        foreach (var root in RootList.ToArray()) root.Destroy();
        FreeAll();
        Tasks.Clear();
        Scenes.Clear();
        Clock.Reset();
        Input.Reset();
        App.Reset();
        SoundMixer.Reset();
        Invalidate();
    }

    /// <summary>
    /// Builds a tree as one: its components are created only when all of it stands. A tree that is built
    /// while another one is being built becomes part of that.
    /// </summary>
    internal static SceneObject BuildTree(Func<SceneObject> build)
    {
        SceneObject root = null!;
        BuildTrees(() => root = build());
        return root;
    }

    internal static void BuildTrees(Action build)
    {
        buildDepth++;
        try
        {
            build();
        }
        finally
        {
            if (--buildDepth == 0) FinishTrees();
        }
    }

    internal static void Build(SceneObject fresh)
    {
        if (buildDepth > 0)
        {
            fresh.IsBuilding = true;
            Built.Add(fresh);
        }
        else fresh.Refresh();
    }

    internal static void Build(Component fresh)
    {
        if (fresh.Owner.IsBuilding) return;
        fresh.Create();
        fresh.Refresh();
    }

    internal static void AddRoot(SceneObject root) => RootList.Add(root);

    /// <summary>A component has been switched on.</summary>
    internal static void Enter(Component component)
    {
        if (!component.IsStarted) Starting.Add(component);
        if (component.IsListed) return;
        component.IsListed = true;
        var hooks = Hooks.Of(component.GetType());
        if (hooks.HasStep) Stepping.Add(component);
        if (hooks.HasLateStep) LateStepping.Add(component);
    }

    internal static void FreeAtEnd(IMortal mortal) => Leaving.Add(mortal);

    private static void FinishTrees()
    {
        var objects = Built.ToArray();
        Built.Clear();
        foreach (var one in objects) one.IsBuilding = false;
        foreach (var one in objects) one.Refresh();
        foreach (var one in objects) one.CreateComponents();
        foreach (var one in objects) one.RefreshComponents();
    }

    /// <summary>Start hooks may show further objects: these start in the same frame.</summary>
    private static void StartAll()
    {
        for (int i = 0; i < Starting.Count; i++) Starting[i].Start();
        Starting.Clear();
    }

    /// <summary>Only those that stood there when the pass began; whoever comes meanwhile waits for the next frame.</summary>
    private static void StepAll()
    {
        for (int i = 0, count = Stepping.Count; i < count; i++) Stepping[i].Step();
    }

    private static void LateStepAll()
    {
        for (int i = 0, count = LateStepping.Count; i < count; i++) LateStepping[i].LateStep();
    }

    internal static void FreeAll()
    {
        for (int i = 0; i < Leaving.Count; i++)
        {
            if (Leaving[i] is SceneObject one) one.Free();
            else ((Component)Leaving[i]).Free();
        }
        Leaving.Clear();
        Stepping.RemoveAll(IsIdle);
        LateStepping.RemoveAll(IsIdle);
    }

    private static bool IsIdle(Component component)
    {
        if (component.IsOn) return false;
        component.IsListed = false;
        return true;
    }
}
