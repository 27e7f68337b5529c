namespace Gridhold;

/// <summary>Lets a tiled picture drift.</summary>
public sealed class ScrollingImage : Component
{
    /// <summary>Pictures a second.</summary>
    public float x;

    public float y;

    /// <summary>It adorns a page, and rests when nobody is playing.</summary>
    public bool rests;

    private Image img = null!;

    protected override void OnCreate() => img = GetComponent<Image>()!;

    protected override void OnUpdate() => img.TextureOffset += new Vector2(x, y) * (GameTime.Delta * (rests ? Liveliness.Now : 1f));
}
