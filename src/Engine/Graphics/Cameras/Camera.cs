namespace Gridhold.Engine;

/// <summary>Shows the world around its object on the screen or in a texture.</summary>
public sealed class Camera : Component
{
    /// <summary>The camera that draws the world on the screen.</summary>
    public static Camera? Main
    {
        get
        {
            foreach (Camera camera in Scene.Current.Drawables.Cameras)
            {
                if (camera.Target is null) return camera;
            }
            return null;
        }
    }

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
    public Bounds View => Bounds.Around(Object.Position, Pixels * (OrthographicSize * 2f / Pixels.Y));

    private Vector2 Pixels => Target?.Size ?? Screen.Size;

    /// <summary>From the world to pixels of the virtual screen.</summary>
    public Vector2 WorldToScreen(Vector2 point) =>
        ((point - Object.Position) * (Pixels.Y / (OrthographicSize * 2f))) + (Pixels / 2f);

    public Vector2 ScreenToWorld(Vector2 point) =>
        ((point - (Pixels / 2f)) * (OrthographicSize * 2f / Pixels.Y)) + Object.Position;

    /// <summary>Makes this camera show what another shows.</summary>
    public void CopyFrom(Camera other)
    {
        OrthographicSize = other.OrthographicSize;
        CullingMask = other.CullingMask;
        Depth = other.Depth;
        Background = other.Background;
    }

    internal static bool AnySees(WorldRenderer renderer)
    {
        Bounds bounds = renderer.Bounds;
        foreach (Camera camera in renderer.Object.Scene.Drawables.Cameras)
        {
            if (camera.Shows(renderer.Object.Layer) && camera.View.Overlaps(bounds)) return true;
        }
        return false;
    }

    internal bool Shows(int layer) => (CullingMask & Layers.Mask(layer)) != 0;

    /// <summary>From the world to a canvas with the origin in the upper left corner and y down.</summary>
    internal Matrix3x2 ToCanvas()
    {
        float scale = Pixels.Y / (OrthographicSize * 2f);
        Vector2 center = Object.Position;
        return new Matrix3x2(scale, 0, 0, -scale, (Pixels.X / 2f) - (center.X * scale), (Pixels.Y / 2f) + (center.Y * scale));
    }

    protected internal override void OnEnable() => Object.Scene.Drawables.Cameras.Add(this);

    protected internal override void OnDisable() => Object.Scene.Drawables.Cameras.Remove(this);
}
