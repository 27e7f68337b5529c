using SkiaSharp;

namespace Gridhold.Engine;

/// <summary>A drawn atlas as it is kept on the disk.</summary>
internal sealed record AtlasData(AtlasEntry[] Entries, AtlasPage[] Pages);

/// <summary>A picture, where it lies, and the part of that which isn't clear.</summary>
internal sealed record AtlasEntry(ArtPicture Picture, int Page, SKRect Source, SKRect Visible);

/// <summary>Pixels, four bytes each, colours multiplied by their opacity.</summary>
internal sealed record AtlasPage(int Width, int Height, byte[] Pixels);
