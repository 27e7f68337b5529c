namespace Gridhold;

/// <summary>
/// Darkens the whole screen but for a hole with soft edges around one object, which shrinks onto it. Touches get through
/// over the object only.
/// </summary>
public sealed class UITutHoleMask : MeshGraphic, IRaycastFilter, IPointerClick
{
    private const float StartScale = 20f;
    private const float QuarterTurn = MathF.PI / 2f;

    /// <summary>Light around the object, for what sticks out of it.</summary>
    private const float Margin = 18f;

    /// <summary>The width in which the shade comes up.</summary>
    private const float Softness = 34f;

    private const float MinCorner = 44f;
    private const float Far = 100_000f;

    public float Radius { get; set; } = 10f;

    public int TriangleNum { get; set; } = 8;

    public float animationTime { get; set; } = 0.5f;

    private SceneObject? target;
    private float scale = 1f;
    private (Vector2 LeftBottom, Vector2 RightTop) inner;
    private Tween shrinking;

    /// <summary>A touch beside the hole is answered: it closes in on its object once more.</summary>
    public void OnPointerClick(PointerEvent pointer)
    {
        if (Alive(target)) SetTarget(target, Radius);
    }

    /// <param name="radius">The part of the hole's width that its corners take: 10 for a tenth, 0 for a round hole.</param>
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
        if (!Alive(target)) return;
        RectLayout outer = Object.Rect!;
        Vector2 margin = new(Margin);
        (Vector2 low, Vector2 high) = (inner.LeftBottom - margin, inner.RightTop + margin);
        float radius = CornerRadius(high - low);
        Radius = Math.Max(0f, Radius);
        TriangleNum = Math.Max(1, TriangleNum);
        int turns = 4 * (TriangleNum + 1);
        for (int i = 0; i <= turns; i++)
        {
            // Each corner of the hole is a quarter turn about its own middle.
            int quarter = i % turns / (TriangleNum + 1);
            float angle = (quarter + (i % turns % (TriangleNum + 1) / (float)TriangleNum)) * QuarterTurn;
            Vector2 direction = new(MathF.Cos(angle), MathF.Sin(angle));
            Vector2 middle = new(quarter is 0 or 3 ? high.X - radius : low.X + radius, quarter < 2 ? high.Y - radius : low.Y + radius);
            mesh.AddCorner(Inside(middle + (direction * radius)), Color.WithAlpha(0f));
            mesh.AddCorner(Inside(middle + (direction * (radius + Softness))), Color);
            mesh.AddCorner(Inside(middle + (direction * Far)), Color);
            if (i == 0) continue;
            int corner = mesh.CornerCount - 3;
            for (int ring = 0; ring < 2; ring++)
            {
                mesh.AddTriangle(corner + ring, corner + ring + 1, corner + ring - 3);
                mesh.AddTriangle(corner + ring + 1, corner + ring - 3, corner + ring - 2);
            }
        }

        Vector2 Inside(Vector2 point) => Vector2.Clamp(point, outer.Min, outer.Max);
    }

    /// <summary>With a radius of 0 the hole is round, and large enough to hold the corners of a square picture's glow.</summary>
    private float CornerRadius(Vector2 size)
    {
        float half = Math.Min(size.X, size.Y) / 2f;
        return Radius <= 0f ? half : Math.Min(half, Math.Max(size.X / Radius, MinCorner));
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
