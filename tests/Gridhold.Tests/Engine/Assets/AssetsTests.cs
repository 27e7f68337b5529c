/*
 * Checks how assets are read from a content folder, queued against a time budget and unloaded.
 * Each test writes its files with Author, loads them through Assets.Load and looks at the handles
 * it gets back. Assets.Budget is static, so Dispose lifts the limit again.
 */
namespace Gridhold.Tests;

public sealed class AssetsTests : ContentTest
{
    public override void Dispose()
    {
        Assets.Budget = double.PositiveInfinity;
        base.Dispose();
    }

    [Fact]
    public void Data_assets_keep_what_fits_and_tell_the_rest()
    {
        Author("data/sheet.json", """
            {
              "count": 3, "mode": "Second", "names": ["a", "b"],
              "wrong": 1,
              "size": "wide",
              "last": 2.5, "place": "1,2", "tint": "#FF0000"
            }
            """);
        ExpectError("content/data/sheet.json(3): Could not find member 'wrong'");
        ExpectError("content/data/sheet.json(4): Could not convert string to double: wide");
        Sheet sheet = Assets.Load<Sheet>("sheet").Result!;
        Assert.Equal((3, TestMode.Second, 2.5f, 0f), (sheet.count, sheet.mode, sheet.last, sheet.size));
        Assert.Equal(["a", "b"], sheet.names);
        Assert.Equal((new Vector2(1, 2), new Rgba(1, 0, 0)), (sheet.place, sheet.tint));
    }

    [Fact]
    public void Loads_beyond_the_budget_complete_later_in_order_and_cached_ones_at_once()
    {
        foreach (string name in (string[])["a", "b", "c"]) Author($"maps/{name}.json", name);
        LoadHandle<TextAsset> first = Assets.Load<TextAsset>("a");
        Assert.Equal("a", first.Result!.Text);
        // With nothing left to spend, b and c stay queued, while a is served from the cache at
        // once.
        Assets.Budget = 0;
        LoadHandle<TextAsset> second = Assets.Load<TextAsset>("b");
        LoadHandle<TextAsset> third = Assets.Load<TextAsset>("c");
        Assert.Same(first.Result, Assets.Load<TextAsset>("a").Result);
        Assert.Equal((LoadStatus.None, LoadStatus.None), (second.Status, third.Status));
        // Waiting finishes c out of turn; b, which was asked for earlier, must remain queued.
        third.Wait();
        Assert.False(second.IsDone);
        Assert.Equal("c", Await(third.Task)!.Text);
        LoadHandle<TextAsset> missing = Assets.Load<TextAsset>("nothing");
        Assets.Budget = 1;
        Tick();
        Assert.True(second.IsDone);
        // A missing file ends as a failed load whose task gives null, not as an exception.
        Assert.Equal((LoadStatus.Failed, true), (missing.Status, Await(missing.Task) is null));
    }

    [Fact]
    public void Only_what_nobody_holds_is_unloaded()
    {
        Author("maps/a.json", "a");
        Author("maps/b.json", "b");
        LoadHandle<TextAsset> held = Assets.Load<TextAsset>("a");
        LoadHandle<TextAsset> released = Assets.Load<TextAsset>("b");
        (TextAsset a, TextAsset b) = (held.Result!, released.Result!);
        released.Release();
        // Releasing the same handle again must do no harm. Afterwards a, still held, is the same
        // object, and b is read anew.
        released.Release();
        Assets.UnloadUnused();
        Assert.Same(a, Assets.Load<TextAsset>("a").Result);
        Assert.NotSame(b, Assets.Load<TextAsset>("b").Result);
    }

    /// <summary>
    /// The field names are the keys of the JSON above, and the types try the conversions: an enum
    /// by name, "1,2" to a vector, "#FF0000" to a colour.
    /// </summary>
    public sealed class Sheet
    {
        public int count;
        public TestMode mode;
        public List<string> names = [];
        public float size;
        public float last;
        public Vector2 place;
        public Rgba tint;
    }
}
