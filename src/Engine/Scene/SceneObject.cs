namespace Gridhold.Engine;

/// <summary>
/// A node of the scene: a name, a place, children in drawing order and the components that make it something.
/// Y points up, rotations are degrees counter-clockwise. Objects of the interface also have a <see cref="Rect"/>; their
/// world positions are pixels of the virtual screen, from its lower left corner.
/// </summary>
public sealed partial class SceneObject
{
    private static int lastId;
    private readonly List<SceneObject> children = [];
    private readonly List<Component> components = [];
    private bool isActive;

    /// <summary>Creates an active object under <paramref name="parent"/>, or a root of the current scene.</summary>
    public SceneObject(string name, SceneObject? parent = null, bool active = true)
    {
        Name = name;
        Scene = parent?.Scene ?? Scene.Current;
        Parent = parent;
        isActive = active;
        (parent?.children ?? Scene.RootList).Add(this);
        ActiveInHierarchy = active && (parent?.ActiveInHierarchy ?? true);
    }

    /// <summary>Unique and stable for the object's life.</summary>
    public int Id { get; } = ++lastId;

    public string Name { get; set; }

    public Scene Scene { get; }

    /// <summary>Belongs to this object alone; children have their own.</summary>
    public int Layer
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            if (ReportsMoves) Scene.Space.OnMoved(this);
        }
    }

    public string Tag { get; set; } = "";

    public SceneObject? Parent { get; private set; }

    public IReadOnlyList<SceneObject> Children => children;

    // For walks in every frame: a foreach over the interfaces makes garbage.
    internal List<SceneObject> ChildList => children;

    internal List<Component> ComponentList => components;

    public IReadOnlyList<Component> Components => components;

    public bool IsDestroyed { get; private set; }

    /// <summary>Stays when the scene is cleared, until the program ends. Only for roots.</summary>
    public bool OutlivesScene { get; set; }

    /// <summary>Active itself and under active parents only.</summary>
    public bool ActiveInHierarchy { get; private set; }

    /// <summary>The object's own switch.</summary>
    public bool Active
    {
        get => isActive;
        set
        {
            if (isActive == value || IsDestroyed) return;
            isActive = value;
            RefreshActive();
        }
    }

    public int SiblingIndex
    {
        get => Siblings.IndexOf(this);
        set
        {
            List<SceneObject> siblings = Siblings;
            siblings.Remove(this);
            siblings.Insert(Math.Clamp(value, 0, siblings.Count), this);
            Rect?.MarkLayout();
        }
    }

    /// <summary>The names from the root down to this object, for the log.</summary>
    public string Path => Parent is null ? Name : $"{Parent.Path}/{Name}";

    /// <summary>How many parents there are above.</summary>
    internal int Depth => Parent is null ? 0 : Parent.Depth + 1;

    /// <summary>The group on this very object.</summary>
    internal SortingGroup? SortingGroup { get; set; }

    /// <summary>The body on this very object.</summary>
    internal Body? Body { get; set; }

    private List<SceneObject> Siblings => Parent?.children ?? Scene.RootList;

    public T AddComponent<T>() where T : Component, new() => (T)AddComponent(new T());

    public Component AddComponent(Component component)
    {
        component.Object = this;
        components.Add(component);
        component.Refresh();
        return component;
    }

    /// <summary>The first component of this class or interface on this object, or none.</summary>
    public T? GetComponent<T>() where T : class
    {
        foreach (Component component in components)
        {
            if (component is T found && !component.IsDestroyed) return found;
        }
        return null;
    }

    public T GetOrAddComponent<T>() where T : Component, new() => GetComponent<T>() ?? AddComponent<T>();

    /// <summary>All of a class or interface on this object and below it, parents first.</summary>
    public IReadOnlyList<T> GetComponentsInChildren<T>(bool includeInactive = false) where T : class
    {
        var found = new List<T>();
        Collect(found, includeInactive);
        return found;
    }

    public T? GetComponentInChildren<T>(bool includeInactive = false) where T : class
    {
        if (!includeInactive && !ActiveInHierarchy) return null;
        if (GetComponent<T>() is { } own) return own;
        foreach (SceneObject child in children)
        {
            if (child.GetComponentInChildren<T>(includeInactive) is { } found) return found;
        }
        return null;
    }

    /// <summary>The nearest one of a class or interface on this object or a parent.</summary>
    public T? GetComponentInParent<T>() where T : class => GetComponent<T>() ?? Parent?.GetComponentInParent<T>();

    /// <summary>Finds a child by name, or further down by a path such as "footer/bottom". Inactive ones count.</summary>
    public SceneObject? Find(string path) => Find(children, path);

    internal static SceneObject? Find(List<SceneObject> among, string path)
    {
        int slash = path.IndexOf('/', StringComparison.Ordinal);
        ReadOnlySpan<char> first = slash < 0 ? path : path.AsSpan(0, slash);
        foreach (SceneObject candidate in among)
        {
            if (first.SequenceEqual(candidate.Name)) return slash < 0 ? candidate : candidate.Find(path[(slash + 1)..]);
        }
        return null;
    }

    /// <summary>Moves the object under another parent, or to the roots.</summary>
    public void SetParent(SceneObject? parent, bool keepWorldPlace = false)
    {
        if (parent == Parent || IsDestroyed) return;
        for (SceneObject? above = parent; above is not null; above = above.Parent)
        {
            if (above == this) throw new InvalidOperationException($"{Path} can't be put under itself");
        }
        (Vector2 position, float rotation, Vector2 scale) = (Position, Rotation, LossyScale);
        SceneObject? before = Parent;
        Siblings.Remove(this);
        before?.Rect?.MarkLayout();
        Parent = parent;
        Siblings.Add(this);
        Rect?.ForgetSize();
        MarkMoved();
        if (keepWorldPlace)
        {
            Vector2 above = parent?.LossyScale ?? Vector2.One;
            LocalScale = new Vector2(scale.X / (above.X == 0 ? 1 : above.X), scale.Y / (above.Y == 0 ? 1 : above.Y));
            Rotation = rotation;
            Position = position;
        }
        Rect?.MarkLayout();
        RefreshActive();
    }

    /// <summary>
    /// Takes the object out of the scene. It counts as gone at once; <see cref="Component.OnDestroy"/> runs at the end
    /// of the frame.
    /// </summary>
    public void Destroy()
    {
        if (IsDestroyed) return;
        Siblings.Remove(this);
        Parent?.Rect?.MarkLayout();
        MarkDestroyed();
        Scene.Bury(this);
    }

    /// <summary>Destroys the object after some game time.</summary>
    public async void Destroy(float seconds)
    {
        await Delay.Game(seconds);
        Destroy();
    }

    public void DestroyChildren()
    {
        // What is destroyed keeps its children until it is buried, and they can't be destroyed twice.
        while (!IsDestroyed && children.Count > 0) children[^1].Destroy();
    }

    /// <summary>Removes one component and leaves the object.</summary>
    public void Remove(Component component)
    {
        if (!components.Remove(component)) return;
        component.MarkDestroyed();
        component.FinishDestroy();
    }

    public override string ToString() => Path;

    private void Collect<T>(List<T> found, bool includeInactive) where T : class
    {
        if (!includeInactive && !ActiveInHierarchy) return;
        foreach (Component component in components)
        {
            if (component is T wanted && !component.IsDestroyed) found.Add(wanted);
        }
        foreach (SceneObject child in children) child.Collect(found, includeInactive);
    }

    private void MarkDestroyed()
    {
        ActiveInHierarchy = false;
        for (int i = 0; i < components.Count; i++) components[i].MarkDestroyed();
        IsDestroyed = true;
        foreach (SceneObject child in children) child.MarkDestroyed();
    }

    internal void FinishDestroy()
    {
        foreach (Component component in components) component.FinishDestroy();
        foreach (SceneObject child in children) child.FinishDestroy();
    }

    private void RefreshActive()
    {
        bool active = isActive && !IsDestroyed && (Parent?.ActiveInHierarchy ?? true);
        if (active == ActiveInHierarchy) return;
        ActiveInHierarchy = active;
        // What is hidden leaves its room to others.
        (active ? this : Parent)?.Rect?.MarkLayout();
        // Hooks may add or remove components and children while we walk.
        for (int i = 0; i < components.Count && ActiveInHierarchy == active; i++) components[i].Refresh();
        for (int i = 0; i < children.Count && ActiveInHierarchy == active; i++) children[i].RefreshActive();
    }
}
