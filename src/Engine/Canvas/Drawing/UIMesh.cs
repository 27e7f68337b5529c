namespace Gridhold.Engine;

/// <summary>Corners and triangles of a <see cref="MeshGraphic"/>.</summary>
public sealed class UIMesh
{
    internal List<Vector2> Corners { get; } = [];

    internal List<Rgba> Colors { get; } = [];

    internal List<int> Indices { get; } = [];

    public int CornerCount => Corners.Count;

    public void Clear()
    {
        Corners.Clear();
        Colors.Clear();
        Indices.Clear();
    }

    public void AddCorner(Vector2 position, Rgba color)
    {
        Corners.Add(position);
        Colors.Add(color);
    }

    public void AddTriangle(int a, int b, int c)
    {
        Indices.Add(a);
        Indices.Add(b);
        Indices.Add(c);
    }
}
