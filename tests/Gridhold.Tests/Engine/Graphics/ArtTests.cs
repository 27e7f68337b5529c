/*
 * Small SVG and XML files are written as content, fetched through Sprites.Find and checked by
 * their properties or by the colour of drawn pixels. The tests cover variants and palettes, root
 * attributes, the cache of drawn pictures on disk, and faults in the source files. A test first
 * writes its files with Author, then calls Find, which draws the picture and leaves a file in the
 * cache folder. The constructor points the static cache folder at a fresh temporary one, so tests
 * can count the files in it.
 */
namespace Gridhold.Tests;

public sealed class ArtTests : WorldTest
{
    private readonly string cacheBefore = Sprites.CacheFolder;
    private readonly string cache = Directory.CreateTempSubdirectory("art").FullName;

    public ArtTests()
    {
        Sprites.CacheFolder = cache;
        Author("styles/colors.xml", """<styles><color name="gold" value="#FFFF00"/></styles>""");
        Author("art/palettes.xml", """<palettes><palette name="iron" main="#0000FF"/><palette name="zreep" main="#FF0000"/></palettes>""");
    }

    public override void Dispose()
    {
        // Density and CacheFolder are static and would carry over into other tests. One test here
        // sets the density to 0.5.
        Sprites.Density = 1f;
        Sprites.CacheFolder = cacheBefore;
        base.Dispose();
        Directory.Delete(cache, true);
    }

    [Fact]
    public void One_file_gives_each_variant_its_palette_parts_and_details()
    {
        // data-tone is the part's default for $tone, used when the place that includes the part
        // gives no tone of its own.
        Author("art/parts/plate.svg", """<svg data-tone="$gold"><rect width="100" height="50" fill="$tone"/></svg>""");
        // In data-variants "iron" alone gives body_iron with the palette iron, while "2:zreep"
        // gives body_2 with the palette zreep. The second plate is drawn in variant 2 only.
        Author("art/units/body.svg", """
            <svg width="100" height="100" data-variants="iron 2:zreep">
              <rect width="100" height="100" fill="$main"/>
              <part name="plate"/>
              <part name="plate" y="50" tone="$main-100" only="2"/>
            </svg>
            """);
        Assert.Equal(["body_2", "body_iron"], Sprites.Addresses);
        // A picture with variants cannot be found under its bare name.
        Assert.Null(Sprites.Find("body"));
        Show(Sprites.Find("body_iron")!, -2, 0);
        Show(Sprites.Find("body_2")!, 2, 0);
        // The point 0.3 above the middle lies on the upper plate, gold by default. Below the
        // middle, body_iron has no plate and shows the blue main colour.
        Assert.Equal(("#FFFF00", "#0000FF"), (ColorAt(-2, 0.3f), ColorAt(-2, -0.3f)));
        // The lower plate of body_2 overrides the tone with $main-100, so it shows a shade made
        // from zreep's main colour and not gold.
        Assert.Equal(("#FFFF00", "#150B2E"), (ColorAt(2, 0.3f), ColorAt(2, -0.3f)));
    }

    [Fact]
    public void The_root_element_says_how_a_picture_is_used()
    {
        Author("art/tile.svg", """<svg width="40" height="20" data-ppu="20" data-pivot="0 1" data-border="4 8" data-seamless="true"/>""");
        Sprite tile = Sprites.Find("tile")!;
        // 40 by 20 pixels at 20 per unit make 2 by 1 units. The two border numbers are repeated
        // for the opposite sides: 4, 8, 4, 8.
        Assert.Equal((new Vector2(2, 1), new Vector2(0, 1), new SpriteBorder(4, 8, 4, 8), true), (tile.WorldSize, tile.Pivot, tile.Border, tile.IsSeamless));
        // Density changes how many pixels are really drawn, not the size the sprite reports: 40
        // wide at half density takes 20 pixels.
        Sprites.Density = 0.5f;
        Assert.Equal((new Vector2(40, 20), 20f), (tile.Size, tile.Source.Width));
    }

    [Fact]
    public void Drawn_pictures_are_kept_until_a_file_changes()
    {
        Author("art/units/body.svg", """<svg width="100" height="100" data-palette="iron"><rect width="100" height="100" fill="$main"/></svg>""");
        Sprites.Find("body");
        string kept = Assert.Single(Directory.GetFiles(cache));
        DateTime drawn = File.GetLastWriteTimeUtc(kept);
        // Setting the root again, even to the same folder, stands for a new start of the game. The
        // unchanged write time then shows that the kept file was used and not drawn again.
        Content.Root = Content.Root;
        Show(Sprites.Find("body")!, 0, 0);
        Assert.Equal(("#0000FF", drawn), (ColorAt(0, 0), File.GetLastWriteTimeUtc(kept)));

        // Only the palette changes, not the picture, yet the kept file must be replaced. Single
        // also proves that the old file is gone, and NotEqual that the new one has another name.
        Author("art/palettes.xml", """<palettes><palette name="iron" main="#00FF00"/></palettes>""");
        Show(Sprites.Find("body")!, 0, 0);
        Assert.Equal("#00FF00", ColorAt(0, 0));
        Assert.NotEqual(kept, Assert.Single(Directory.GetFiles(cache)));
    }

    [Fact]
    public void Pictures_outlive_the_deletion_of_their_cache()
    {
        Author("art/units/body.svg", """<svg width="100" height="100"><rect width="100" height="100" fill="#0000FF"/></svg>""");
        Sprite body = Sprites.Find("body")!;
        // The file goes after the sprite was found but before it is first drawn, so drawing must
        // not depend on the file still being in the folder.
        File.Delete(Assert.Single(Directory.GetFiles(cache)));
        Show(body, 0, 0);
        Assert.Equal("#0000FF", ColorAt(0, 0));
    }

    /// <summary>
    /// Each entry spoils the open file in one way: one byte cut off the end, the first four bytes
    /// zeroed, or the number at byte 4 made huge, negative or zero.
    /// </summary>
    public static TheoryData<Action<FileStream>> Damages => new()
    {
        static file => file.SetLength(file.Length - 1),
        static file => file.Write([0, 0, 0, 0]),
        // So many sprites or pages no file has.
        static file => Overwrite(file, 4, int.MaxValue),
        static file => Overwrite(file, 4, -5),
        static file => Overwrite(file, 4, 0),
    };

    /// <summary>
    /// The cases are delegates, which xUnit cannot serialise, so they are listed when the test runs
    /// and not at discovery.
    /// </summary>
    [Theory]
    [MemberData(nameof(Damages), DisableDiscoveryEnumeration = true)]
    public void A_damaged_cache_is_drawn_anew(Action<FileStream> damage)
    {
        Author("art/units/body.svg", """<svg width="100" height="100"><rect width="100" height="100" fill="$gold"/></svg>""");
        Sprites.Find("body");
        // The using covers just this statement, so the damage is written and the file closed
        // before the next Find.
        using (var kept = new FileStream(Directory.GetFiles(cache)[0], FileMode.Open, FileAccess.Write, FileShare.ReadWrite)) damage(kept);
        // The first round meets the damage and must draw anew; the second must cope with what the
        // first left in the cache.
        for (int start = 0; start < 2; start++)
        {
            Content.Root = Content.Root;
            Show(Sprites.Find("body")!, 0, 0);
            Assert.Equal("#FFFF00", ColorAt(0, 0));
        }
    }

    private static void Overwrite(FileStream file, long at, int number)
    {
        file.Position = at;
        file.Write(BitConverter.GetBytes(number));
    }

    /// <summary>
    /// The number in brackets is the line in the file at fault. A bad colour inside a part is
    /// blamed on the part's file, a missing part on the file that asks for it. The first case
    /// includes a good part before the fault, so the count must return to the outer file.
    /// </summary>
    [Theory]
    [InlineData("<svg width='10' height='10'>\n<part name='good'/>\n<rect fill='$nothing'/></svg>", "units/broken.svg(3): $nothing is no colour")]
    [InlineData("<svg width='10' height='10'>\n<part name='bad'/></svg>", "parts/bad.svg(2): $nothing is no colour")]
    [InlineData("<svg width='10' height='10'>\n<part name='nothing'/></svg>", "units/broken.svg(2): There is no part nothing")]
    [InlineData("""<svg width="10" height="10" data-palette="nothing"/>""", "There is no palette nothing")]
    [InlineData("""<svg height="10"/>""", "needs a width")]
    [InlineData("""<svg width="10" height="10">""", "not closed")]
    public void A_faulty_picture_is_named_and_leaves_the_others_alone(string svg, string fault)
    {
        Author("art/units/broken.svg", svg);
        // A sound picture beside the broken one must still be found.
        Author("art/units/sound.svg", """<svg width="10" height="10"/>""");
        Author("art/parts/good.svg", "<svg><g/></svg>");
        Author("art/parts/bad.svg", "<svg>\n<rect fill='$nothing'/></svg>");
        ExpectError(fault);
        Assert.Null(Sprites.Find("broken"));
        Assert.NotNull(Sprites.Find("sound"));
    }
}
