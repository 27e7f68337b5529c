/*
 * Draws a sprite, or a plain colour without one, into the object's rectangle in the way its type
 * asks for. The setters go through Set, which raises Version when a value really changes. Draw
 * first settles the colour and the area, then either fills the area itself or hands the picture to
 * SpriteDrawing, FillShapes or the canvas. Its paints come from ImagePaints and are shared, so
 * each is used before the next is asked for.
 */
using SkiaSharp;

namespace Gridhold.Engine;

/// <summary>A picture that fills the object's rectangle; without a sprite, its colour does.</summary>
public class Image : Graphic
{
    private Sprite? sprite;
    private ImageType type;
    private FillMethod fillMethod;
    /// <summary>
    /// Starts full, so that switching the type to Filled hides nothing until an amount is set.
    /// </summary>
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

    /// <summary>Keeps the picture's proportions, as large as fits.</summary>
    public bool PreserveAspect { get => preserveAspect; set => Set(ref preserveAspect, value); }

    /// <summary>Moves a tiled picture within its rectangle, in shares of the picture.</summary>
    public Vector2 TextureOffset { get => textureOffset; set => Set(ref textureOffset, value); }

    /// <summary>
    /// A render texture can get new content while the sprite reference, and so Version, stays the
    /// same.
    /// </summary>
    internal override bool IsLive => sprite is RenderTexture;

    /// <summary>Gives the rectangle the picture's own size.</summary>
    public void SetNativeSize()
    {
        if (sprite is not null) Object.AddRect().Size = sprite.Size;
    }

    protected internal override void Draw(SKCanvas canvas, float alpha)
    {
        Rgba shown = Color.WithAlpha(Color.A * alpha);
        // Stops before any paint is touched when nothing would be seen, be it through the groups'
        // alpha or an empty fill.
        if (shown.A <= 0f || (type == ImageType.Filled && fillAmount <= 0f)) return;
        SKRect area = Area;
        if (sprite is null)
        {
            SKPaint plain = ImagePaints.Plain(shown);
            // A full fill takes the plain rectangle too, so the pie and the strip only deal with
            // shares between 0 and 1.
            if (type != ImageType.Filled || fillAmount >= 1f) canvas.DrawRect(area, plain);
            else if (fillMethod == FillMethod.Radial360) FillShapes.DrawPie(canvas, area, Share, plain);
            else canvas.DrawRect(FillShapes.Part(area, fillMethod, fillAmount, fillFromEnd), plain);
            return;
        }
        // A sprite whose picture is missing draws nothing; it does not fall back to the plain
        // colour.
        if (sprite.Image is not { } picture) return;
        if (preserveAspect) area = Fit(area, sprite.Size);
        SKPaint paint = ImagePaints.Tinted(shown);
        switch (type)
        {
            // Without a border there is nothing to slice, and the sprite is stretched by the
            // default case.
            case ImageType.Sliced when !sprite.Border.IsEmpty:
                SpriteDrawing.Slices(canvas, picture, sprite, area, paint);
                break;
            case ImageType.Tiled:
                SpriteDrawing.Tiles(canvas, picture, sprite, area, textureOffset, paint);
                break;
            // The slice is clipped rather than cut from the source, as a pie is no rectangle. Save
            // and Restore keep the clip from reaching whatever is drawn next.
            case ImageType.Filled when fillAmount < 1f && fillMethod == FillMethod.Radial360:
                canvas.Save();
                FillShapes.ClipPie(canvas, area, Share);
                canvas.DrawImage(picture, sprite.Source, area, ImagePaints.Sampling, paint);
                canvas.Restore();
                break;
            case ImageType.Filled when fillAmount < 1f:
                // Source and target lose the same share on the same side, so the picture is
                // uncovered and not squeezed: at 0.25, a quarter of the picture lands on a quarter
                // of the area.
                SKRect source = FillShapes.Part(sprite.Source, fillMethod, fillAmount, fillFromEnd);
                canvas.DrawImage(picture, source, FillShapes.Part(area, fillMethod, fillAmount, fillFromEnd), ImagePaints.Sampling, paint);
                break;
            default:
                canvas.DrawImage(picture, sprite.Source, area, ImagePaints.Sampling, paint);
                break;
        }
    }

    /// <summary>
    /// The sign carries the direction: 0.25 from the end becomes -0.25, a sweep of -90 degrees.
    /// </summary>
    private float Share => fillFromEnd ? -fillAmount : fillAmount;

    private static SKRect Fit(SKRect area, Vector2 size)
    {
        // The tighter side decides: a 50 by 50 picture in 200 by 100 gets min(4, 2) = 2, so it is
        // 100 by 100 with 50 free on the left and right.
        float scale = Math.Min(area.Width / size.X, area.Height / size.Y);
        (float width, float height) = (size.X * scale, size.Y * scale);
        return SKRect.Create(area.MidX - (width / 2f), area.MidY - (height / 2f), width, height);
    }
}
