using SkiaSharp;

namespace Gridhold.Engine;

/// <summary>
/// A sheet of the interface. Roots that carry one are drawn over the world, lower <see cref="Order"/> first. Within a
/// canvas parents are drawn before children and children in their order; a nested canvas may override that.
/// </summary>
public sealed class Canvas : Component
{
    private static readonly List<Canvas> all = [];
    private readonly CanvasItems items = new();

    /// <summary>Among root canvases, and among nested ones that <see cref="Override"/> their place.</summary>
    public int Order { get; set; }

    /// <summary>A nested canvas leaves its place among its siblings and is drawn, and hit, by its <see cref="Order"/>.</summary>
    public bool Override { get; set; }

    /// <summary>A nested canvas that keeps its place is part of the one above.</summary>
    internal bool IsOwnSheet => Override || Object.Parent?.GetComponentInParent<Canvas>() is null;

    internal CanvasItems Items => items;

    /// <summary>Draws in pixels of the virtual screen, y down.</summary>
    public void Draw(SKCanvas canvas)
    {
        items.Gather(Object);
        items.Draw(canvas, 0, items.Items.Length);
    }

    /// <summary>All canvases that are drawn on their own, from back to front.</summary>
    internal static void CollectSheets(List<Canvas> sheets)
    {
        sheets.Clear();
        foreach (Canvas canvas in all)
        {
            if (!canvas.IsOwnSheet || canvas.Object.Scene != Scene.Current) continue;
            int at = sheets.Count;
            while (at > 0 && IsBefore(canvas, sheets[at - 1])) at--;
            sheets.Insert(at, canvas);
        }
    }

    protected internal override void OnEnable() => all.Add(this);

    protected internal override void OnDisable() => all.Remove(this);

    protected internal override void OnCreate()
    {
        bool isNew = Object.Rect is null;
        RectLayout rect = Object.AddRect();
        if (isNew) rect.Stretch();
    }

    /// <summary>Equal orders keep that of the hierarchy.</summary>
    private static bool IsBefore(Canvas a, Canvas b) => a.Order != b.Order ? a.Order < b.Order : Compare(a.Object, b.Object) < 0;

    private static int Compare(SceneObject a, SceneObject b)
    {
        (int depthA, int depthB) = (a.Depth, b.Depth);
        for (int i = depthA; i > depthB; i--) a = a.Parent!;
        for (int i = depthB; i > depthA; i--) b = b.Parent!;
        if (a == b) return depthA.CompareTo(depthB);
        while (a.Parent != b.Parent) (a, b) = (a.Parent!, b.Parent!);
        return a.SiblingIndex.CompareTo(b.SiblingIndex);
    }
}
