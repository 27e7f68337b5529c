/*
 * Gives template tests components to build and inspect: authored members take a template's parts,
 * public members its values, and handlers and hooks leave a trace that a test can read back.
 */
#pragma warning disable CS0649 // Templates fill the fields.
namespace Gridhold.Tests;

public enum TestMode
{
    First,
    Second,
}

public sealed class TestPage : Component
{
    public TestMode mode;
    public Vector2 place;

    [Authored] private readonly Button btnPlay = null!;
    [Authored] private readonly Label title = null!;
    [Authored(Optional = true)] private readonly List<Image> stars = [];

    public Rgba Tint { get; set; }

    public List<string> Calls { get; } = [];

    public Button PlayButton => btnPlay;

    public Label Title => title;

    public List<Image> Stars => stars;

    public bool WasBoundAtCreation { get; private set; }

    /// <summary>
    /// Evaluated once in the hook, so it tells whether the button and at least one star were there
    /// by then; what is bound later doesn't change it.
    /// </summary>
    protected override void OnCreate() => WasBoundAtCreation = btnPlay is not null && stars.Count > 0;

    private void OnPlay() => Calls.Add("play");

    private void OnTab(int index) => Calls.Add($"tab {index}");
}

public sealed class TestRow : Component
{
    [Authored] public Label Text { get; private set; } = null!;

    [Authored(Optional = true)] public Label? Title { get; private set; }

    public Label? Page => Title;
}

public sealed class TestHook : Component
{
    public static List<string> Created { get; } = [];

    protected override void OnCreate()
    {
        SceneObject root = Object;
        while (root.Parent is not null) root = root.Parent;
        // Counts the root and its direct children: below a root with two children the entry is the
        // object's name and 3. Deeper descendants don't add to it.
        Created.Add($"{Object.Name} {1 + root.Children.Count}");
    }
}
