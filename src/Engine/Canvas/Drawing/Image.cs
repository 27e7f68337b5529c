namespace Gridhold.Engine;

/// <summary>A picture that fills the object's rectangle.</summary>
public class Image : Graphic
{
    private Sprite? sprite;
    private ImageType type;
    private FillMethod fillMethod;
    private float fillAmount = 1f;
    private bool fillFromEnd;
    private bool preserveAspect;
    private Vector2 textureOffset;

    public Sprite? Sprite { get => sprite; set => Set(ref sprite, value); }

    public ImageType Type { get => type; set => Set(ref type, value); }

    public FillMethod FillMethod { get => fillMethod; set => Set(ref fillMethod, value); }

    /// <summary>The share shown by <see cref="ImageType.Filled"/>, from 0 to 1.</summary>
    public float FillAmount { get => fillAmount; set => Set(ref fillAmount, Math.Clamp(value, 0f, 1f)); }

    /// <summary>Fills from the right, from the top or counter-clockwise.</summary>
    public bool FillFromEnd { get => fillFromEnd; set => Set(ref fillFromEnd, value); }

    public bool PreserveAspect { get => preserveAspect; set => Set(ref preserveAspect, value); }

    /// <summary>Moves a tiled picture within its rectangle, in shares of the picture.</summary>
    public Vector2 TextureOffset { get => textureOffset; set => Set(ref textureOffset, value); }

    /// <summary>Gives the rectangle the picture's own size.</summary>
    public void SetNativeSize()
    {
        if (sprite is not null) Object.AddRect().Size = sprite.Size;
    }
}
