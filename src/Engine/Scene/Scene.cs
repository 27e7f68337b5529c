namespace Gridhold.Engine;

/// <summary>The objects that live together, and the order in which they are called.</summary>
public sealed class Scene
{
    private readonly List<Component> running = [];
    private readonly List<Component> arrived = [];
    private readonly List<SceneObject> dead = [];

    /// <summary>The scene that new root objects join.</summary>
    public static Scene Current { get; internal set; } = new();

    public IReadOnlyList<SceneObject> Roots => RootList;

    /// <summary>The scene is only looked at any more: no component is updated, and no tween goes on.</summary>
    public bool IsStill { get; set; }

    internal Drawables Drawables { get; } = new();

    internal List<SceneObject> RootList { get; } = [];

    internal PhysicsSpace Space { get; } = new();

    /// <summary>A component has stopped running since the last pass.</summary>
    internal bool HasLeavers { get; set; }

    /// <summary>Finds a root by name, or an object below it by a path such as "page/footer". Inactive ones count.</summary>
    public SceneObject? Find(string path) => SceneObject.Find(RootList, path);

    /// <summary>All components of a class or interface on active objects.</summary>
    public IEnumerable<T> FindAll<T>(bool includeInactive = false) where T : class =>
        RootList.ToArray().SelectMany(root => root.GetComponentsInChildren<T>(includeInactive));

    /// <summary>Destroys every root that doesn't outlive the scene, those that <paramref name="keep"/> names excepted.</summary>
    public void Clear(Func<SceneObject, bool>? keep = null)
    {
        foreach (SceneObject root in RootList.ToArray())
        {
            if (!root.OutlivesScene && keep?.Invoke(root) != true) root.Destroy();
        }
    }

    /// <summary>Destroys everything, because the program ends.</summary>
    internal void End()
    {
        foreach (SceneObject root in RootList.ToArray()) root.Destroy();
    }

    internal void Register(Component component) => arrived.Add(component);

    internal void Bury(SceneObject sceneObject) => dead.Add(sceneObject);

    internal void Update()
    {
        Arrange();
        foreach (Component component in running)
        {
            if (component.WantsUpdate) Call(component, Phase.Update);
        }
    }

    internal void FixedUpdate()
    {
        Arrange();
        foreach (Component component in running)
        {
            if (component.WantsFixedUpdate) Call(component, Phase.Fixed);
        }
    }

    internal void LateUpdate()
    {
        foreach (Component component in running)
        {
            if (component.WantsLateUpdate) Call(component, Phase.Late);
        }
    }

    /// <summary>Ends the frame: what was destroyed gets its last call.</summary>
    internal void BuryDead()
    {
        for (int i = 0; i < dead.Count; i++) dead[i].FinishDestroy();
        dead.Clear();
    }

    /// <summary>Takes in what was enabled since the last pass, so that nothing changes while a pass walks the list.</summary>
    private void Arrange()
    {
        if (HasLeavers) running.RemoveAll(static component => !(component.IsInLoop = component.IsRunning));
        HasLeavers = false;
        if (arrived.Count == 0) return;
        foreach (Component component in arrived)
        {
            if (!component.IsRunning || component.IsInLoop) continue;
            component.IsInLoop = true;
            int at = running.Count;
            while (at > 0 && running[at - 1].UpdateOrder > component.UpdateOrder) at--;
            running.Insert(at, component);
        }
        arrived.Clear();
    }

    private static void Call(Component component, Phase phase)
    {
        try
        {
            switch (phase)
            {
                case Phase.Update:
                    component.Update();
                    break;
                case Phase.Fixed:
                    if (!component.IsStarted) component.Start();
                    if (component.IsRunning) component.OnFixedUpdate();
                    break;
                default:
                    component.OnLateUpdate();
                    break;
            }
        }
        catch (Exception exception)
        {
            Log.Exception(exception, $"{component.GetType().Name}, {phase} on {component.Object.Path}");
        }
    }

    private enum Phase
    {
        Update,
        Fixed,
        Late,
    }
}
