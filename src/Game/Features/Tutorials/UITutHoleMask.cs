namespace Gridhold;

/// <summary>
/// Darkens the whole screen but for a rounded hole over one object, which shrinks onto it. Touches get through the hole
/// only.
/// </summary>
public sealed class UITutHoleMask : MeshGraphic, IRaycastFilter
{
    private const float StartScale = 20f;
    private const float QuarterTurn = MathF.PI / 2f;

    public float Radius { get; set; } = 10f;

    public int TriangleNum { get; set; } = 6;

    public float animationTime { get; set; } = 0.5f;

    private SceneObject? target;
    private float scale = 1f;
    private (Vector2 LeftBottom, Vector2 RightTop) inner;
    private Tween shrinking;

    /// <param name="radius">The part of the hole's width that its corners take: 10 for a tenth.</param>
    public void SetTarget(SceneObject target, float radius)
    {
        this.target = target;
        Radius = radius;
        shrinking.Kill();
        scale = StartScale;
        shrinking = Tween.Value(StartScale, 1f, animationTime, value => scale = value).SetRealTime();
        Object.Active = true;
        RefreshView();
    }

    public void StopMask()
    {
        Close();
        Object.Active = false;
    }

    /// <summary>Between two steps nothing is seen of it, but no touch gets through: the next button may still be on its way.</summary>
    public void Close()
    {
        target = null;
        shrinking.Kill();
        RefreshView();
    }

    /// <summary>With no hole the shade takes every touch. While the hole still shrinks, only its last size lets any through.</summary>
    public bool IsRaycastLocationValid(Vector2 position)
    {
        if (!Alive(target)) return true;
        Vector2 point = Object.ToLocal(position);
        Vector2 middle = (inner.LeftBottom + inner.RightTop) / 2f;
        Vector2 half = (inner.RightTop - middle) / scale;
        return MathF.Abs(point.X - middle.X) > half.X || MathF.Abs(point.Y - middle.Y) > half.Y;
    }

    protected override void OnLateUpdate()
    {
        if (Alive(target)) RefreshView();
    }

    protected override void Build(UIMesh mesh)
    {
        RectLayout outer = Object.Rect!;
        (Vector2 min, Vector2 max) = (outer.Min, outer.Max);
        if (!Alive(target)) return;
        (Vector2 low, Vector2 high) = inner;
        foreach ((Vector2 a, Vector2 b) in (ReadOnlySpan<(Vector2, Vector2)>)[(min, max), (low, high)])
        {
            mesh.AddCorner(a, Color);
            mesh.AddCorner(new Vector2(a.X, b.Y), Color);
            mesh.AddCorner(b, Color);
            mesh.AddCorner(new Vector2(b.X, a.Y), Color);
        }
        // The frame between the two rectangles.
        foreach ((int a, int b, int c) in (ReadOnlySpan<(int, int, int)>)[(0, 1, 4), (1, 4, 5), (1, 5, 2), (2, 5, 6), (2, 6, 3), (6, 3, 7), (4, 7, 3), (0, 4, 3)])
        {
            mesh.AddTriangle(a, b, c);
        }
        float radius = CornerRadius(high.X - low.X, high.Y - low.Y);
        AddCornerFan(mesh, low, low + new Vector2(radius, radius), 2f * QuarterTurn, radius);
        AddCornerFan(mesh, new Vector2(low.X, high.Y), new Vector2(low.X + radius, high.Y - radius), QuarterTurn, radius);
        AddCornerFan(mesh, high, high - new Vector2(radius, radius), 0f, radius);
        AddCornerFan(mesh, new Vector2(high.X, low.Y), new Vector2(high.X - radius, low.Y + radius), 3f * QuarterTurn, radius);
    }

    /// <summary>What lies between the corner of the hole and its curve.</summary>
    private void AddCornerFan(UIMesh mesh, Vector2 corner, Vector2 middle, float angle, float radius)
    {
        int first = mesh.CornerCount;
        mesh.AddCorner(corner, Color);
        mesh.AddCorner(middle + (radius * new Vector2(MathF.Cos(angle), MathF.Sin(angle))), Color);
        for (int i = 1; i <= TriangleNum; i++)
        {
            angle += QuarterTurn / TriangleNum;
            mesh.AddCorner(middle + (radius * new Vector2(MathF.Cos(angle), MathF.Sin(angle))), Color);
            mesh.AddTriangle(first, first + i, first + i + 1);
        }
    }

    private float CornerRadius(float width, float height)
    {
        Radius = Math.Max(0f, Radius);
        TriangleNum = Math.Max(1, TriangleNum);
        return Radius == 0f ? width / 2f : Math.Min(width / 2f, width / Radius);
    }

    /// <summary>The hole follows its object, which may still be on its way.</summary>
    private void RefreshView()
    {
        if (Alive(target))
        {
            RectLayout rect = target.Rect!;
            Vector2 middle = Object.ToLocal(rect.WorldCenter);
            Vector2 half = Vector2.Abs(Object.ToLocal(target.ToWorld(rect.Max)) - middle) * scale;
            inner = (middle - half, middle + half);
        }
        MarkChanged();
    }
}
