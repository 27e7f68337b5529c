namespace Gridhold;

/// <summary>A straight line over the interface, slim at its ends.</summary>
public sealed class UILineRenderer : MeshGraphic
{
    /// <summary>Where along the line its width changes, and the share of the thickness to each side.</summary>
    private static readonly (float At, float Width)[] outline = [(0f, 0.3f), (0.25f, 0.5f), (0.75f, 0.5f), (1f, 0.3f)];

    public float thickness = 50f;

    private Vector2 startPoint;
    private Vector2 endPoint;

    public UILineRenderer()
    {
        RaycastTarget = false;
        Color = new Rgba(0.25f, 0.9f, 1f, 0.9f);
    }

    /// <summary>Takes places on the screen.</summary>
    public void SetPoints(Vector2 start, Vector2 end)
    {
        if (start == startPoint && end == endPoint) return;
        (startPoint, endPoint) = (start, end);
        MarkChanged();
    }

    protected override void Build(UIMesh mesh)
    {
        Vector2 way = endPoint - startPoint;
        float length = way.Length();
        Vector2 side = length > 1e-5f ? new Vector2(-way.Y, way.X) / length * thickness : Vector2.Zero;
        for (int i = 0; i < outline.Length; i++)
        {
            Vector2 middle = startPoint + (way * outline[i].At);
            mesh.AddCorner(Object.ToLocal(middle + (side * outline[i].Width)), Color);
            mesh.AddCorner(Object.ToLocal(middle - (side * outline[i].Width)), Color);
            if (i == 0) continue;
            int corner = i * 2;
            mesh.AddTriangle(corner - 2, corner - 1, corner);
            mesh.AddTriangle(corner - 1, corner + 1, corner);
        }
    }
}
