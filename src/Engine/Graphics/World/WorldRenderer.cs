namespace Gridhold.Engine;

/// <summary>Something seen in the world through cameras.</summary>
public abstract class WorldRenderer : Component
{
    public Rgba Color { get; set; } = Rgba.White;

    public SortingLayer SortingLayer { get; set; }

    /// <summary>Within the layer, higher is nearer.</summary>
    public int Order { get; set; }

    /// <summary>The space it takes up in the world.</summary>
    public abstract Bounds Bounds { get; }

    /// <summary>Whether a camera sees it.</summary>
    public bool IsVisible => IsActiveAndEnabled && Camera.AnySees(this);

    /// <summary>What its triangles come from; those of one texture are drawn together.</summary>
    internal virtual Texture? Picture => null;

    /// <summary>Rises with each one enabled, so that among equals the newer lies above.</summary>
    internal long Number { get; set; }

    internal int Slot { get; set; } = -1;

    /// <summary>Adds its triangles to the batch.</summary>
    /// <param name="batch">Collects them.</param>
    /// <param name="view">From the world to the canvas.</param>
    internal abstract void Draw(SpriteBatch batch, in Matrix3x2 view);

    protected internal override void OnEnable()
    {
        // On an interface object it belongs to the canvas.
        if (Object.Rect is null) Object.Scene.Drawables.Add(this);
        else Object.GetOrAddComponent<RendererGraphic>();
    }

    protected internal override void OnDisable()
    {
        if (Slot >= 0) Object.Scene.Drawables.Remove(this);
    }

    /// <summary>From the object's coordinates to the canvas.</summary>
    protected Matrix3x2 Place(in Matrix3x2 view)
    {
        Matrix3x2 world = Object.World;
        world.Translation -= Object.Lag;
        return world * view;
    }

    /// <summary>How many canvas units a unit of the world measures.</summary>
    protected static float Scale(in Matrix3x2 view) => new Vector2(view.M11, view.M12).Length();
}
