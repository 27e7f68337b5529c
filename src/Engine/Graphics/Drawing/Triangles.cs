using System.Runtime.InteropServices;
using SkiaSharp;

namespace Gridhold.Engine;

/// <summary>
/// Hands triangles to the drawing library. Its own call takes whole arrays and leaves garbage each time; the native one
/// below it takes any part of an array.
/// </summary>
internal static unsafe partial class Triangles
{
    private const string Library = "libSkiaSharp";

    public static void Draw(
        SKCanvas canvas,
        SKPaint paint,
        ReadOnlySpan<Vector2> points,
        ReadOnlySpan<Vector2> texels,
        ReadOnlySpan<uint> colors,
        ReadOnlySpan<ushort> indices)
    {
        fixed (Vector2* point = points, texel = texels)
        fixed (uint* color = colors)
        fixed (ushort* index = indices)
        {
            nint vertices = Copy((int)SKVertexMode.Triangles, points.Length, point, texel, color, indices.Length, index);
            DrawVertices(canvas.Handle, vertices, (int)SKBlendMode.Modulate, paint.Handle);
            Release(vertices);
        }
    }

    [LibraryImport(Library, EntryPoint = "sk_vertices_make_copy")]
    private static partial nint Copy(int mode, int count, Vector2* points, Vector2* texels, uint* colors, int indexCount, ushort* indices);

    [LibraryImport(Library, EntryPoint = "sk_canvas_draw_vertices")]
    private static partial void DrawVertices(nint canvas, nint vertices, int blendMode, nint paint);

    [LibraryImport(Library, EntryPoint = "sk_vertices_unref")]
    private static partial void Release(nint vertices);
}
