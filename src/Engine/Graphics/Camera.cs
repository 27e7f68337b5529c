namespace Gridhold.Engine;

/// <summary>Shows the world around its object on the screen or in a texture.</summary>
public sealed class Camera : Component
{
    /// <summary>The camera that draws the world on the screen.</summary>
    public static Camera? Main { get; private set; }

    /// <summary>Half the height of the view, in world units.</summary>
    public float OrthographicSize { get; set; } = 15f;

    /// <summary>The layers it shows.</summary>
    public int CullingMask { get; set; } = -1;

    /// <summary>Where it draws; without one, on the screen.</summary>
    public RenderTexture? Target { get; set; }

    /// <summary>Lower ones draw first.</summary>
    public int Depth { get; set; }

    /// <summary>What shows where nothing is drawn; none leaves what is there.</summary>
    public Rgba? Background { get; set; }

    /// <summary>The part of the world in view.</summary>
    public Bounds View
    {
        get
        {
            Vector2 pixels = Target?.Size ?? Screen.Size;
            return Bounds.Around(Object.Position, new Vector2(pixels.X / pixels.Y, 1f) * (OrthographicSize * 2f));
        }
    }

    /// <summary>From the world to pixels of the virtual screen.</summary>
    public Vector2 WorldToScreen(Vector2 point)
    {
        Vector2 pixels = Target?.Size ?? Screen.Size;
        return ((point - Object.Position) * (pixels.Y / (OrthographicSize * 2f))) + (pixels / 2f);
    }

    public Vector2 ScreenToWorld(Vector2 point)
    {
        Vector2 pixels = Target?.Size ?? Screen.Size;
        return ((point - (pixels / 2f)) * (OrthographicSize * 2f / pixels.Y)) + Object.Position;
    }

    internal static bool Sees(WorldRenderer renderer) =>
        Main is { } main && (main.CullingMask & Layers.Mask(renderer.Object.Layer)) != 0 && main.View.Overlaps(renderer.Bounds);

    protected internal override void OnEnable()
    {
        if (Target is null && !Lifetime.Alive(Main)) Main = this;
    }

    protected internal override void OnDisable()
    {
        if (Main == this) Main = null;
    }
}
