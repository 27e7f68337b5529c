/*
 * Collects coloured corners and the triangles between them, then copies them into Skia vertices.
 * The corner and colour lists grow together, so one index serves both.
 */
using SkiaSharp;

namespace Gridhold.Engine;

/// <summary>Corners and triangles of a <see cref="MeshGraphic"/>.</summary>
public sealed class UIMesh
{
    private readonly List<SKPoint> corners = [];
    private readonly List<SKColor> colors = [];
    private readonly List<ushort> indices = [];

    public int CornerCount => corners.Count;

    public void Clear()
    {
        corners.Clear();
        colors.Clear();
        indices.Clear();
    }

    public void AddCorner(Vector2 position, Rgba color)
    {
        corners.Add(new SKPoint(position.X, -position.Y));
        colors.Add(color.ToSkia());
    }

    /// <summary>
    /// Takes corner numbers, counted from 0 in the order of AddCorner; they must fit into 16 bits.
    /// </summary>
    public void AddTriangle(int a, int b, int c)
    {
        indices.Add((ushort)a);
        indices.Add((ushort)b);
        indices.Add((ushort)c);
    }

    /// <summary>
    /// Null without triangles, even if there are corners. Later changes to the lists don't reach
    /// the copy.
    /// </summary>
    internal SKVertices? ToVertices() =>
        indices.Count == 0 ? null : SKVertices.CreateCopy(SKVertexMode.Triangles, [.. corners], null, [.. colors], [.. indices]);
}
