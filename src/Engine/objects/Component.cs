namespace Gorvath.Engine;

/// <summary>
/// A piece of behaviour on a scene object. Override the hooks that it needs; a hook that nobody overrides costs nothing.
/// When each of them runs stands in README.md.
/// </summary>
public abstract class Component : IMortal
{
    private bool isSwitchedOn = true;
    private bool isCreated;
    private bool isOn;

    /// <summary>The object that carries this component. It stays readable after the end of both.</summary>
    public SceneObject Owner { get; private set; } = null!;

    public bool IsGone { get; private set; }
    internal bool IsLeaving { get; private set; }
    internal bool IsStarted { get; private set; }

    /// <summary>Stands in the lists of the frame, which drop it at the end of a frame once it is off.</summary>
    internal bool IsListed { get; set; }

    /// <summary>Its own switch. A component works while this is on and its object is shown.</summary>
    public bool Enabled
    {
        get => isSwitchedOn;
        set
        {
            if (isSwitchedOn == value) return;
            isSwitchedOn = value;
            Refresh();
        }
    }

    /// <summary>Switched on, and its object is shown.</summary>
    public bool IsOn => isOn;

    public string Name => Owner.Name;

    /// <summary>Runs inside the instantiation, once the whole tree of the template stands; for hidden objects too.</summary>
    protected virtual void OnCreated() { }
    protected virtual void OnEnabled() { }

    /// <summary>Runs once, before the first frame in which the object is shown, never inside the call that shows it.</summary>
    protected virtual void OnStarted() { }
    protected virtual void OnStep() { }
    protected virtual void OnLateStep() { }
    protected virtual void OnDisabled() { }

    /// <summary>Runs at the end of the frame in which the object or the component was destroyed.</summary>
    protected virtual void OnDestroyed() { }

    public TimedTask Run(IEnumerator<Wait> steps, [System.Runtime.CompilerServices.CallerArgumentExpression(nameof(steps))] string name = "") =>
        Owner.Run(steps, name);

    public void StopTask(string name) => Owner.StopTask(name);

    public T? Get<T>() where T : class => Owner.Get<T>();

    /// <summary>Takes this one component off its object; the object stays.</summary>
    public void Remove()
    {
        if (IsLeaving) return;
        Leave();
        Owner.Drop(this);
        World.FreeAtEnd(this);
    }

    internal void Attach(SceneObject owner) => Owner = owner;

    internal void Create()
    {
        if (isCreated || IsLeaving) return;
        isCreated = true;
        Call(Hook.Created);
    }

    /// <summary>Brings the hooks in line with the switch and the object. Hooks may change both again while this runs.</summary>
    internal void Refresh()
    {
        bool shouldBeOn = isSwitchedOn && !IsLeaving && isCreated && Owner.IsShown;
        if (shouldBeOn == isOn) return;
        isOn = shouldBeOn;
        if (this is Widget or Panel) World.Invalidate();
        if (shouldBeOn)
        {
            World.Enter(this);
            Call(Hook.Enabled);
        }
        else
        {
            Call(Hook.Disabled);
        }
    }

    internal void Start()
    {
        if (IsStarted || !isOn) return;
        IsStarted = true;
        if (this is Widget) World.Invalidate(); // from now on it is drawn
        Call(Hook.Started);
    }

    internal void Step()
    {
        if (isOn && IsStarted) Call(Hook.Step);
    }

    internal void LateStep()
    {
        if (isOn && IsStarted) Call(Hook.LateStep);
    }

    internal void Leave()
    {
        IsLeaving = true;
        Refresh();
    }

    internal void Free()
    {
        if (IsGone) return;
        if (isCreated) Call(Hook.Destroyed);
        IsGone = true;
    }

    /// <summary>A hook that fails is told in the log and harms nobody else.</summary>
    private void Call(Hook hook)
    {
        try
        {
            switch (hook)
            {
                case Hook.Created: OnCreated(); break;
                case Hook.Enabled: OnEnabled(); break;
                case Hook.Started: OnStarted(); break;
                case Hook.Step: OnStep(); break;
                case Hook.LateStep: OnLateStep(); break;
                case Hook.Disabled: OnDisabled(); break;
                case Hook.Destroyed: OnDestroyed(); break;
            }
        }
        catch (Exception e)
        {
            Log.Error($"{GetType().Name}.On{hook} of '{Owner}'", e);
        }
    }

    private enum Hook { Created, Enabled, Started, Step, LateStep, Disabled, Destroyed }
}
