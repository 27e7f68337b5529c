/*
 * Stores an atlas as one file, a header followed by the raw pixels of its pages, and turns such a
 * file back into sprites. Read parses the header at once but gives each texture only a function
 * that maps its page, so pixels are fetched when a texture asks for them. Keep does the same for
 * an atlas in memory, and both end in CreateSprites. The file names no fields, so the writing and
 * reading methods must agree on order and types.
 */
using System.IO.MemoryMappedFiles;
using System.Text;
using SkiaSharp;

namespace Gridhold.Engine;

/// <summary>Keeps drawn atlases on the disk. Their pixels are read straight from the file when they are first seen.</summary>
internal static class AtlasFile
{
    /// <summary>
    /// Read treats a file that starts with another number like a missing one, so a changed layout
    /// needs a new value here.
    /// </summary>
    private const int Version = 0x47484136;

    /// <summary>Says whether the disk has taken it.</summary>
    public static bool Write(string path, AtlasData atlas)
    {
        return SpareFile.Write(path, atlas.Pages.Sum(static page => page.Pixels.LongLength), Fill);

        void Fill(Stream file)
        {
            // The stream belongs to the caller: disposing the writer flushes it but leaves it
            // open.
            using var writer = new BinaryWriter(file, Encoding.UTF8, leaveOpen: true);
            writer.Write(Version);
            writer.Write(atlas.Entries.Length);
            foreach (AtlasEntry entry in atlas.Entries) Write(writer, entry);
            writer.Write(atlas.Pages.Length);
            foreach (AtlasPage page in atlas.Pages)
            {
                writer.Write(page.Width);
                writer.Write(page.Height);
            }
            // Pixels come last, after all the sizes, so Read can work out where each page lies
            // without reading any.
            foreach (AtlasPage page in atlas.Pages) writer.Write(page.Pixels);
        }
    }

    /// <summary>The sprites of a kept atlas, or none if there is no sound file.</summary>
    public static List<Sprite>? Read(string path)
    {
        if (!File.Exists(path)) return null;
        try
        {
            using var reader = new BinaryReader(File.OpenRead(path), Encoding.UTF8);
            if (reader.ReadInt32() != Version) return null;
            // Lists, as a damaged file may claim more than any memory holds.
            List<AtlasEntry> entries = [];
            for (int left = reader.ReadInt32(); left > 0; left--) entries.Add(ReadEntry(reader));
            List<(int Width, int Height)> sizes = [];
            for (int left = reader.ReadInt32(); left > 0; left--) sizes.Add((reader.ReadInt32(), reader.ReadInt32()));
            long start = reader.BaseStream.Position;
            // Nothing follows the pixels, so a file that was cut short or has grown shows in its
            // length.
            if (reader.BaseStream.Length != start + sizes.Sum(size => size.Width * size.Height * 4L)) return null;
            // Stays open as long as its textures: they come back to it, and another run of the game may delete it meanwhile.
            var file = new FileStream(path, FileMode.Open, FileAccess.Read, FileShare.ReadWrite | FileShare.Delete);
            var textures = new Texture[sizes.Count];
            for (int i = 0; i < sizes.Count; i++)
            {
                (int width, int height) = sizes[i];
                // A copy for each turn, as the function runs later and would otherwise see start
                // after it has moved on. With pages of 100 by 50 and 20 by 10, the second begins
                // 20,000 bytes after the first.
                long offset = start;
                textures[i] = new Texture(() => ReadPage(file, offset, width, height));
                start += width * height * 4L;
            }
            return CreateSprites(entries, textures);
        }
        catch (Exception exception)
        {
            // Whatever is wrong with it, it can be drawn anew.
            Log.Warning($"{Path.GetFileName(path)} can't be read: {exception.Message}");
            return null;
        }
    }

    /// <summary>The sprites of an atlas that stays in memory.</summary>
    public static List<Sprite> Keep(AtlasData atlas) => CreateSprites(atlas.Entries, Array.ConvertAll(atlas.Pages, static page =>
    {
        using SKData pixels = SKData.CreateCopy(page.Pixels);
        // The image holds its own reference to the data, so disposing pixels gives up only this
        // method's.
        return new Texture(SKImage.FromPixels(Info(page.Width, page.Height), pixels, page.Width * 4));
    }));

    private static List<Sprite> CreateSprites(IReadOnlyList<AtlasEntry> entries, Texture[] pages)
    {
        var sprites = new List<Sprite>(entries.Count);
        foreach ((ArtPicture picture, int page, SKRect source, SKRect visible) in entries)
        {
            var sprite = new Sprite(picture.Address, picture.Size)
            {
                PixelsPerUnit = picture.PixelsPerUnit,
                Pivot = picture.Pivot,
                Border = picture.Border,
                IsSeamless = picture.IsSeamless,
            };
            // Sprites on the same page share its texture. A page number outside the array throws,
            // which Read answers with null.
            sprite.Place(pages[page], source, visible);
            sprites.Add(sprite);
        }
        return sprites;
    }

    private static unsafe SKImage ReadPage(FileStream file, long offset, int width, int height)
    {
        // The file is mapped, not read: what the graphics processor has taken costs no memory here.
        int length = width * height * 4;
        // The stream stays open because other pages, and later calls for this one, map it again.
        // The view stays valid after the map is disposed.
        using var map = MemoryMappedFile.CreateFromFile(file, null, 0, MemoryMappedFileAccess.Read, HandleInheritability.None, leaveOpen: true);
        MemoryMappedViewAccessor view = map.CreateViewAccessor(offset, length, MemoryMappedFileAccess.Read);
        byte* start = null;
        // The system may start a view before the wanted offset; the pointer is to that start, so
        // PointerOffset is added below.
        view.SafeMemoryMappedViewHandle.AcquirePointer(ref start);
        using SKData pixels = SKData.Create((nint)(start + view.PointerOffset), length, (_, _) =>
        {
            // Runs once the last reference to the data is gone, so the view lives as long as the
            // image needs it.
            view.SafeMemoryMappedViewHandle.ReleasePointer();
            view.Dispose();
        });
        return SKImage.FromPixels(Info(width, height), pixels, width * 4);
    }

    private static SKImageInfo Info(int width, int height) => new(width, height, SKColorType.Rgba8888, SKAlphaType.Premul);

    private static void Write(BinaryWriter writer, AtlasEntry entry)
    {
        ArtPicture picture = entry.Picture;
        SpriteBorder border = picture.Border;
        writer.Write(picture.Address);
        // ReadEntry picks these 17 floats by index. Borders go left, bottom, right, top, but
        // rectangles left, top, right, bottom.
        ReadOnlySpan<float> numbers =
        [
            picture.Size.X, picture.Size.Y, picture.PixelsPerUnit, picture.Pivot.X, picture.Pivot.Y,
            border.Left, border.Bottom, border.Right, border.Top,
            entry.Source.Left, entry.Source.Top, entry.Source.Right, entry.Source.Bottom,
            entry.Visible.Left, entry.Visible.Top, entry.Visible.Right, entry.Visible.Bottom,
        ];
        foreach (float number in numbers) writer.Write(number);
        writer.Write(picture.IsSeamless);
        writer.Write(entry.Page);
    }

    private static AtlasEntry ReadEntry(BinaryReader reader)
    {
        string address = reader.ReadString();
        Span<float> n = stackalloc float[17];
        foreach (ref float number in n) number = reader.ReadSingle();
        // Initializers run in written order: the flag is read after the floats and before the page
        // number, as Write put them.
        var picture = new ArtPicture(address, "", new Vector2(n[0], n[1]))
        {
            PixelsPerUnit = n[2],
            Pivot = new Vector2(n[3], n[4]),
            Border = new SpriteBorder(n[5], n[6], n[7], n[8]),
            IsSeamless = reader.ReadBoolean(),
        };
        return new AtlasEntry(picture, reader.ReadInt32(), new SKRect(n[9], n[10], n[11], n[12]), new SKRect(n[13], n[14], n[15], n[16]));
    }
}
