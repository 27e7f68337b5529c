namespace Gridhold.Engine;

/// <summary>Works out sizes and places. What changed is done once at the end of each update, or at once on request.</summary>
public static class UILayout
{
    private static readonly List<SceneObject> waiting = [];
    private static readonly List<SceneObject> due = [];
    private static bool isArranging;

    /// <summary>Lays out everything on and below an object now.</summary>
    public static void ForceRebuild(SceneObject root)
    {
        if (root.Rect is null || !root.ActiveInHierarchy) return;
        bool outer = isArranging;
        isArranging = true;
        bool isPlaced = root.Parent?.GetComponent<LayoutGroup>() is { Enabled: true } && TakesPart(root);
        Arrange(root, 0, isPlaced);
        Arrange(root, 1, isPlaced);
        isArranging = outer;
    }

    /// <summary>Lays out everything that waits for the end of the update.</summary>
    public static void Update()
    {
        if (waiting.Count == 0) return;
        due.Clear();
        foreach (SceneObject changed in waiting)
        {
            changed.Rect!.IsWaiting = false;
            if (!changed.ActiveInHierarchy) continue;
            SceneObject top = Top(changed);
            if (top.Rect!.IsWaiting) continue;
            top.Rect.IsWaiting = true;
            due.Add(top);
        }
        waiting.Clear();
        due.Sort(static (a, b) => a.Depth != b.Depth ? a.Depth.CompareTo(b.Depth) : a.Id.CompareTo(b.Id));
        foreach (SceneObject root in due)
        {
            // One above may have been through here already.
            if (root.Rect!.IsWaiting) ForceRebuild(root);
            root.Rect.IsWaiting = false;
        }
    }

    internal static void Mark(SceneObject changed)
    {
        if (isArranging || changed.Rect is not { IsWaiting: false } rect) return;
        rect.IsWaiting = true;
        waiting.Add(changed);
    }

    /// <summary>A text or picture changed, which matters where something takes its size from it.</summary>
    internal static void MarkContent(Graphic graphic)
    {
        if (graphic.Object?.Rect is { } rect && graphic.Object.GetComponent<SizeToContent>() is not null) rect.MarkLayout();
    }

    internal static void Reset()
    {
        waiting.Clear();
        isArranging = false;
    }

    /// <summary>The size an object wants along one axis (0 across, 1 up) from whoever lays it out.</summary>
    internal static float Wanted(SceneObject sceneObject, int axis)
    {
        float? preferred = null;
        float min = 0f;
        if (sceneObject.GetComponent<LayoutElement>() is { Enabled: true } element)
        {
            preferred = axis == 0 ? element.PreferredWidth : element.PreferredHeight;
            min = (axis == 0 ? element.MinWidth : element.MinHeight) ?? 0f;
        }
        preferred ??= sceneObject.GetComponent<SizeToContent>()?.Wanted(axis) ?? sceneObject.GetComponent<AspectRatio>()?.Wanted(axis);
        return Math.Max(min, preferred ?? sceneObject.Rect!.Size[axis]);
    }

    /// <summary>Whether an object has its place among its parent's laid out children.</summary>
    internal static bool TakesPart(SceneObject child) =>
        child.Active && !child.IsDestroyed && child.Rect is not null && child.GetComponent<LayoutElement>() is not { Enabled: true, Ignore: true };

    /// <param name="sceneObject">Is laid out with all below it.</param>
    /// <param name="axis">0 across, 1 up.</param>
    /// <param name="isPlaced">A group above has given the object its size already, heeding what it wanted.</param>
    private static void Arrange(SceneObject sceneObject, int axis, bool isPlaced)
    {
        if (sceneObject.Rect is not { } rect || !sceneObject.Active) return;
        if (axis == 1) rect.IsWaiting = false;
        LayoutGroup? group = null;
        foreach (Component component in sceneObject.ComponentList)
        {
            if (!component.Enabled) continue;
            switch (component)
            {
                case SizeToContent fit when !isPlaced && fit.Wanted(axis) is { } size:
                    SetSize(rect, axis, size);
                    break;
                case AspectRatio ratio when !isPlaced:
                    ratio.Apply(axis);
                    break;
                case LayoutGroup found:
                    group = found;
                    break;
            }
        }
        group?.Arrange(axis);
        List<SceneObject> children = sceneObject.ChildList;
        for (int i = 0; i < children.Count; i++) Arrange(children[i], axis, group is not null && TakesPart(children[i]));
        if (axis == 1) sceneObject.GetComponent<ScrollView>()?.Settle();
    }

    internal static void SetSize(RectLayout rect, int axis, float size)
    {
        Vector2 both = rect.Size;
        if (Math.Abs(both[axis] - size) < 0.01f) return;
        both[axis] = size;
        rect.Size = both;
    }

    /// <summary>The highest object whose layout the change may reach.</summary>
    private static SceneObject Top(SceneObject changed)
    {
        SceneObject top = changed;
        while (top.Parent is { Rect: not null } parent)
        {
            bool fits = parent.GetComponent<SizeToContent>() is not null;
            if (!fits && parent.GetComponent<LayoutGroup>() is null) break;
            top = parent;
        }
        return top;
    }
}
