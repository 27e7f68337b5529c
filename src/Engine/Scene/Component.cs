using System.Collections;

namespace Gridhold.Engine;

/// <summary>
/// A part of a scene object. <see cref="OnCreate"/> runs before <c>AddComponent</c> or <c>Instantiate</c> returns if the
/// object is active in the hierarchy, otherwise when it first becomes so; <see cref="OnEnable"/> follows at once;
/// <see cref="OnStart"/> runs once, before the first update.
/// </summary>
public abstract class Component
{
    private List<Routine>? routines;
    private bool isEnabled = true;
    private bool lacksUpdate;
    private bool lacksFixedUpdate;
    private bool lacksLateUpdate;

    public SceneObject Object { get; internal set; } = null!;

    /// <summary>True once <see cref="OnCreate"/> has run.</summary>
    public bool IsCreated { get; private set; }

    /// <summary>True once <see cref="OnStart"/> has run.</summary>
    public bool IsStarted { get; private set; }

    public bool IsDestroyed { get; private set; }

    /// <summary>Lower orders are updated first.</summary>
    public virtual int UpdateOrder => 0;

    /// <summary>A component that is switched off gets no updates.</summary>
    public bool Enabled
    {
        get => isEnabled;
        set
        {
            if (isEnabled == value) return;
            isEnabled = value;
            // It may be switched off before it joins an object.
            if (Object is not null) Refresh();
        }
    }

    /// <summary>Enabled, on an object that is active in the hierarchy.</summary>
    public bool IsActiveAndEnabled => isEnabled && !IsDestroyed && Object.ActiveInHierarchy;

    protected internal virtual void OnCreate() { }

    protected internal virtual void OnEnable() { }

    protected internal virtual void OnStart() { }

    // Most components lack most of these, and a battle has thousands. The first call tells; there is no second one. So an
    // override mustn't call these.
    protected internal virtual void OnUpdate() => lacksUpdate = true;

    protected internal virtual void OnFixedUpdate() => lacksFixedUpdate = true;

    protected internal virtual void OnLateUpdate() => lacksLateUpdate = true;

    protected internal virtual void OnDisable() { }

    protected internal virtual void OnDestroy() { }

    public T AddComponent<T>() where T : Component, new() => Object.AddComponent<T>();

    public T? GetComponent<T>() where T : class => Object.GetComponent<T>();

    /// <summary>Starts stepped work; its first step runs at once.</summary>
    public Routine StartRoutine(IEnumerator work)
    {
        var routine = new Routine(work);
        if (!Object.ActiveInHierarchy)
        {
            Log.Error($"{GetType().Name}: a routine can't start on the inactive object {Object.Path}");
            routine.Stop();
            return routine;
        }
        Guard(_ => routine.Update(), nameof(StartRoutine));
        if (routine.IsRunning) (routines ??= []).Add(routine);
        return routine;
    }

    public void StopAllRoutines()
    {
        if (routines is null) return;
        foreach (Routine routine in routines) routine.Stop();
        routines.Clear();
    }

    internal void Refresh()
    {
        bool active = Object.ActiveInHierarchy && !IsDestroyed;
        if (active && !IsCreated)
        {
            IsCreated = true;
            Guard(static component => component.OnCreate(), nameof(OnCreate));
        }
        bool run = active && isEnabled && !IsDestroyed && Object.ActiveInHierarchy;
        if (run == IsRunning) return;
        IsRunning = run;
        if (run)
        {
            Object.Scene.Register(this);
            Guard(static component => component.OnEnable(), nameof(OnEnable));
        }
        else
        {
            Object.Scene.HasLeavers = true;
            Guard(static component => component.OnDisable(), nameof(OnDisable));
            if (!active) StopAllRoutines();
        }
    }

    /// <summary>Active and enabled, as far as its hooks were told.</summary>
    internal bool IsRunning { get; private set; }

    /// <summary>The scene's list of running components holds it.</summary>
    internal bool IsInLoop { get; set; }

    internal bool WantsUpdate => IsRunning && (!lacksUpdate || !IsStarted || routines is { Count: > 0 });

    internal bool WantsFixedUpdate => IsRunning && (!lacksFixedUpdate || !IsStarted);

    internal bool WantsLateUpdate => IsRunning && !lacksLateUpdate && IsStarted;

    internal void Update()
    {
        if (!IsStarted) Start();
        if (IsRunning) OnUpdate();
        if (routines is null || routines.Count == 0) return;
        for (int i = 0; i < routines.Count; i++) routines[i].Update();
        routines.RemoveAll(static routine => !routine.IsRunning);
    }

    internal void Start()
    {
        IsStarted = true;
        OnStart();
    }

    internal void MarkDestroyed()
    {
        if (IsDestroyed) return;
        if (IsRunning)
        {
            IsRunning = false;
            Object.Scene.HasLeavers = true;
            Guard(static component => component.OnDisable(), nameof(OnDisable));
        }
        IsDestroyed = true;
        StopAllRoutines();
    }

    internal void FinishDestroy()
    {
        if (IsCreated) Guard(static component => component.OnDestroy(), nameof(OnDestroy));
    }

    /// <summary>A fault in one component is logged and leaves the others alone.</summary>
    private void Guard(Action<Component> hook, string name)
    {
        try
        {
            hook(this);
        }
        catch (Exception exception)
        {
            Log.Exception(exception, $"{GetType().Name}.{name} on {Object.Path}");
        }
    }
}
