/*
 * Draws each picture into its own pixel buffer, has the packer find places for the buffers' sizes,
 * then copies them onto the pages. Drawing runs in parallel, while packing and copying run on the
 * calling thread. Buffers, places and entries all share the index of the picture they belong to,
 * so that order must be kept.
 */
using System.Runtime.InteropServices;
using SkiaSharp;
using Svg.Skia;

namespace Gridhold.Engine;

/// <summary>Draws pictures and puts them together on pages.</summary>
internal static class AtlasBaker
{
    /// <param name="pictures">What goes into the atlas.</param>
    /// <param name="density">Drawn pixels for one pixel of the virtual screen.</param>
    public static AtlasData Bake(IReadOnlyList<ArtPicture> pictures, float density)
    {
        var drawn = new Drawn[pictures.Count];
        // Each run writes only its own slot, so no lock is needed.
        Parallel.For(0, pictures.Count, i => drawn[i] = Draw(pictures[i], density));
        var packer = new AtlasPacker();
        (int Page, int X, int Y)[] places = packer.Pack(Array.ConvertAll(drawn, picture => (picture.Info.Width, picture.Info.Height)));
        // Pages can be made only after packing, when their sizes are known. New arrays are zero,
        // which is clear.
        AtlasPage[] pages = [.. packer.Pages.Select(page => new AtlasPage(page.Width, page.Height, new byte[page.Width * page.Height * 4]))];
        var entries = new AtlasEntry[pictures.Count];
        for (int i = 0; i < pictures.Count; i++)
        {
            (int page, int x, int y) = places[i];
            Drawn picture = drawn[i];
            Copy(picture, pages[page], x, y, pictures[i].IsSeamless);
            SKRect visible = FindVisible(picture);
            visible.Offset(x, y);
            // The source keeps the exact size: a width of 10.5 takes 11 pixels on the page but is
            // shown as 10.5. The SVG text is dropped, as the pixels replace it.
            entries[i] = new AtlasEntry(pictures[i] with { Svg = "" }, page, SKRect.Create(x, y, picture.Size.X, picture.Size.Y), visible);
        }
        return new AtlasData(entries, pages);
    }

    private static Drawn Draw(ArtPicture picture, float density)
    {
        // A picture too large for a page at this density is drawn coarser, with its proportions
        // kept and room left for padding on both sides.
        float scale = MathF.Min(density, (Texture.MaxSide - (2 * AtlasPacker.Padding)) / MathF.Max(picture.Size.X, picture.Size.Y));
        Vector2 size = picture.Size * scale;
        // Seams show where a tile ends within a pixel.
        if (picture.IsSeamless) size = new Vector2(MathF.Max(1f, MathF.Round(size.X)), MathF.Max(1f, MathF.Round(size.Y)));
        // Premultiplied colours make a fully clear pixel four zero bytes, which FindVisible relies
        // on.
        var info = new SKImageInfo((int)MathF.Ceiling(size.X), (int)MathF.Ceiling(size.Y), SKColorType.Rgba8888, SKAlphaType.Premul);
        var pixels = new byte[info.BytesSize];
        // Skia writes through a plain address, so the array must not move until the surface is
        // disposed, which happens before Free.
        GCHandle held = GCHandle.Alloc(pixels, GCHandleType.Pinned);
        try
        {
            using SKSurface surface = SKSurface.Create(info, held.AddrOfPinnedObject(), info.RowBytes);
            using SKSvg? svg = SKSvg.CreateFromSvg(picture.Svg);
            // The axes scale apart, since rounding may change the proportions: 10.4 by 20.6
            // becomes 10 by 21.
            surface.Canvas.Scale(size.X / picture.Size.X, size.Y / picture.Size.Y);
            if (svg?.Picture is { } drawing) surface.Canvas.DrawPicture(drawing);
            else Log.Error($"The picture {picture.Address} can't be drawn");
            surface.Flush();
        }
        finally
        {
            held.Free();
        }
        return new Drawn(info, size, pixels);
    }

    /// <summary>The smallest rectangle around everything that isn't clear.</summary>
    private static SKRect FindVisible(in Drawn picture)
    {
        // One uint is one pixel, so a single comparison covers all four channels.
        ReadOnlySpan<uint> pixels = MemoryMarshal.Cast<byte, uint>(picture.Pixels);
        (int left, int top, int right, int bottom) = (picture.Info.Width, picture.Info.Height, 0, 0);
        for (int y = 0; y < picture.Info.Height; y++)
        {
            ReadOnlySpan<uint> row = pixels.Slice(y * picture.Info.Width, picture.Info.Width);
            int first = row.IndexOfAnyExcept(0u);
            if (first < 0) continue;
            left = Math.Min(left, first);
            right = Math.Max(right, row.LastIndexOfAnyExcept(0u) + 1);
            top = Math.Min(top, y);
            // Rows run downwards, so the last one with content sets the bottom. Right and bottom
            // lie one past the content: a lone pixel at 3, 5 gives 3, 5, 4, 6.
            bottom = y + 1;
        }
        return bottom == 0 ? SKRect.Empty : new SKRect(left, top, right, bottom);
    }

    /// <summary>
    /// The pixels are overwritten, not blended. With spread, the padding around the place must be
    /// free and within the page.
    /// </summary>
    private static void Copy(in Drawn picture, AtlasPage page, int x, int y, bool spread)
    {
        // A seamless picture repeats its edge pixels around itself, where others stay clear.
        int margin = spread ? AtlasPacker.Padding : 0;
        ReadOnlySpan<uint> from = MemoryMarshal.Cast<byte, uint>(picture.Pixels);
        Span<uint> to = MemoryMarshal.Cast<byte, uint>(page.Pixels.AsSpan());
        (int width, int height) = (picture.Info.Width, picture.Info.Height);
        for (int row = -margin; row < height + margin; row++)
        {
            // Rows above and below the picture take its first or last row, and with the fills
            // below the corners get the corner pixels.
            ReadOnlySpan<uint> source = from.Slice(Math.Clamp(row, 0, height - 1) * width, width);
            Span<uint> target = to.Slice(((y + row) * page.Width) + x - margin, width + (2 * margin));
            source.CopyTo(target[margin..]);
            target[..margin].Fill(source[0]);
            target[(width + margin)..].Fill(source[^1]);
        }
    }

    /// <summary>
    /// Info holds the buffer's whole pixels, Size the exact size before rounding up.
    /// </summary>
    private readonly record struct Drawn(SKImageInfo Info, Vector2 Size, byte[] Pixels);
}
