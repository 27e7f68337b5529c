/*
 * Keeps the triangles that a subclass builds and draws them with the groups' alpha. Draw calls
 * Build again only when Version has moved on; otherwise the finished vertices are reused.
 */
using SkiaSharp;

namespace Gridhold.Engine;

/// <summary>A graphic that builds its own triangles.</summary>
public abstract class MeshGraphic : Graphic
{
    private readonly UIMesh mesh = new();
    private readonly SKPaint paint = new() { IsAntialias = true };
    private SKVertices? vertices;
    /// <summary>
    /// Below the first Version, so the first Draw builds.
    /// </summary>
    private int built = -1;

    protected internal override float Overhang => 10000f;

    /// <summary>Fills the mesh, in the object's own coordinates. Runs after each <see cref="Graphic.MarkChanged"/>.</summary>
    protected abstract void Build(UIMesh mesh);

    protected internal override void Draw(SKCanvas canvas, float alpha)
    {
        if (built != Version)
        {
            // Noted before Build runs, so a change marked during Build leads to another build in
            // the next Draw.
            built = Version;
            mesh.Clear();
            Build(mesh);
            vertices?.Dispose();
            vertices = mesh.ToVertices();
        }
        if (vertices is null) return;
        paint.Color = SKColors.White.WithAlpha((byte)(Math.Clamp(alpha, 0f, 1f) * 255f));
        // Dst takes the colours from the vertices; the white paint only adds its alpha.
        canvas.DrawVertices(vertices, SKBlendMode.Dst, paint);
    }

    protected internal override void OnDestroy()
    {
        vertices?.Dispose();
        paint.Dispose();
    }
}
