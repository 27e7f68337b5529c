/*
 * Reads and writes one property of a scene object as a Vector4, so that different kinds of
 * property can be handled alike. The constructor looks up the component that carries the property,
 * TakeRest stores the present state as the base, Absolute turns a key into a value against that
 * base, and Show writes a value back to the part. TakeRest has to run before the first Show, or a
 * value already animated would be taken for the rest. Value and Stamp are only held here for the
 * caller.
 */
namespace Gridhold.Engine;

/// <summary>One property of one part of an animated object, with the value it rests at.</summary>
internal sealed class MotionSlot(SceneObject part, MotionProperty property)
{
    /// <summary>
    /// Looked up once, so a component added to the part later isn't noticed. Null for place, scale,
    /// turn, size and activity, which are read from the part itself.
    /// </summary>
    private readonly Component? component = Carrier(part, property);
    /// <summary>
    /// A sprite doesn't fit in a Vector4, so it is kept here and Rest holds -1 in its stead.
    /// </summary>
    private Sprite? restSprite;

    public SceneObject Part { get; } = part;

    public MotionProperty Property { get; } = property;

    /// <summary>
    /// Absolute adds position and rotation keys to this and multiplies scale and alpha keys by it:
    /// a rest X of 10 and a key of 3 give 13, a rest alpha of 0.5 and a key of 0.5 give 0.25.
    /// </summary>
    public Vector4 Rest { get; private set; }

    /// <summary>Whether a clip has moved it yet. Until then the part is the game's to place.</summary>
    public bool IsUsed { get; private set; }

    /// <summary>What is shown next.</summary>
    public Vector4 Value { get; set; }

    /// <summary>The evaluation that last set <see cref="Value"/>.</summary>
    public int Stamp { get; set; }

    /// <summary>Whether the part has what the track changes.</summary>
    public static bool Fits(SceneObject part, MotionProperty property) => property switch
    {
        MotionProperty.Size => part.Rect is not null,
        MotionProperty.Color or MotionProperty.Alpha or MotionProperty.Fill or MotionProperty.Sprite => Carrier(part, property) is not null,
        _ => true,
    };

    /// <summary>
    /// Size needs a Rect and Fill an Image, or this throws; Fits tells beforehand.
    /// </summary>
    public void TakeRest()
    {
        IsUsed = true;
        restSprite = component switch { Image image => image.Sprite, SpriteRenderer renderer => renderer.Sprite, _ => null };
        // Single numbers fill all four components, of which Show reads only X.
        Rest = Property switch
        {
            MotionProperty.Pos => new Vector4(Part.Rect?.AnchoredPosition ?? Part.LocalPosition, 0f, 0f),
            MotionProperty.Scale => new Vector4(Part.LocalScale, 0f, 0f),
            MotionProperty.Rotation => new Vector4(Part.LocalRotation),
            MotionProperty.Size => new Vector4(Part.Rect!.SizeDelta, 0f, 0f),
            MotionProperty.Color => (Vector4)Color,
            MotionProperty.Alpha => new Vector4((component as CanvasGroup)?.Alpha ?? Color.A),
            MotionProperty.Fill => new Vector4(((Image)component!).FillAmount),
            MotionProperty.Active => new Vector4(Part.Active ? 1f : 0f),
            _ => new Vector4(-1f),
        };
    }

    /// <summary>The value that a key's number comes to on this part.</summary>
    public Vector4 Absolute(Vector4 key) => Property switch
    {
        MotionProperty.Pos or MotionProperty.Rotation => Rest + key,
        MotionProperty.Scale or MotionProperty.Alpha => Rest * key,
        _ => key,
    };

    /// <summary>
    /// Must choose the same carrier as TakeRest for each property, or the rest would be written to
    /// another place than it came from. The sprites are used only by the Sprite property.
    /// </summary>
    public void Show(Vector4 value, Sprite?[] sprites)
    {
        switch (Property)
        {
            case MotionProperty.Pos when Part.Rect is { } rect:
                rect.AnchoredPosition = new Vector2(value.X, value.Y);
                break;
            case MotionProperty.Pos:
                Part.LocalPosition = new Vector2(value.X, value.Y);
                break;
            case MotionProperty.Scale:
                Part.LocalScale = new Vector2(value.X, value.Y);
                break;
            case MotionProperty.Rotation:
                Part.LocalRotation = value.X;
                break;
            case MotionProperty.Size:
                Part.Rect!.SizeDelta = new Vector2(value.X, value.Y);
                break;
            case MotionProperty.Color:
                Color = (Rgba)value;
                break;
            // The group comes first, as in Carrier; without one, the alpha goes into the colour
            // and leaves its other channels as they are at this moment.
            case MotionProperty.Alpha when component is CanvasGroup group:
                group.Alpha = value.X;
                break;
            case MotionProperty.Alpha:
                Color = Color.WithAlpha(value.X);
                break;
            case MotionProperty.Fill:
                ((Image)component!).FillAmount = value.X;
                break;
            case MotionProperty.Active:
                // Values between keys switch at the middle: 0.5 is still off, 0.51 is on.
                Part.Active = value.X > 0.5f;
                break;
            default:
                // Below zero means the rest sprite. Otherwise the fraction is cut off, so 2.7
                // picks index 2, and an index past the end throws.
                Sprite? sprite = value.X < 0f ? restSprite : sprites[(int)value.X];
                if (component is Image image) image.Sprite = sprite;
                else ((SpriteRenderer)component!).Sprite = sprite;
                break;
        }
    }

    /// <summary>
    /// Without a painted component it reads as white, and setting it does nothing.
    /// </summary>
    private Rgba Color
    {
        get => component switch { Graphic graphic => graphic.Color, WorldRenderer renderer => renderer.Color, _ => Rgba.White };
        set
        {
            if (component is Graphic graphic) graphic.Color = value;
            else if (component is WorldRenderer renderer) renderer.Color = value;
        }
    }

    /// <summary>
    /// Also answers Fits, so a null for one of the four properties listed here means that the part
    /// can't be animated that way.
    /// </summary>
    private static Component? Carrier(SceneObject part, MotionProperty property) => property switch
    {
        MotionProperty.Alpha => part.GetComponent<CanvasGroup>() ?? Painted(part),
        MotionProperty.Color => Painted(part),
        MotionProperty.Fill => part.GetComponent<Image>(),
        MotionProperty.Sprite => part.GetComponent<Image>() ?? (Component?)part.GetComponent<SpriteRenderer>(),
        _ => null,
    };

    private static Component? Painted(SceneObject part) => part.GetComponent<Graphic>() ?? (Component?)part.GetComponent<WorldRenderer>();
}
