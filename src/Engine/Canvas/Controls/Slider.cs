/*
 * Keeps a number between two ends and turns pointer positions into it. Pointer handlers pass
 * through Follow, which sets NormalizedValue, then Value, then SetWithoutNotify, where the number
 * is limited and the handle and fill are moved. Only the Value setter raises OnChanged, so new
 * ends can shift the number silently.
 */
namespace Gridhold.Engine;

/// <summary>A value between two ends, set by dragging a handle along the object's width.</summary>
public sealed class Slider : Control, IPointerDown, IDragBegin, IDrag, IDragEnd
{
    private float value;
    private float min;
    private float max = 1f;

    /// <summary>Placed at the value by its horizontal anchors.</summary>
    [Authored(Optional = true)]
    public SceneObject? Handle { get; set; }

    /// <summary>Stretched up to the value by its right anchor.</summary>
    [Authored(Optional = true)]
    public SceneObject? Fill { get; set; }

    /// <summary>Allows whole numbers only.</summary>
    public bool WholeNumbers { get; set; }

    public UIEvent<float> OnChanged { get; set; } = new();

    public float Min { get => min; set { min = value; SetWithoutNotify(this.value); } }

    public float Max { get => max; set { max = value; SetWithoutNotify(this.value); } }

    public float Value
    {
        get => value;
        set
        {
            float before = this.value;
            SetWithoutNotify(value);
            // Compared after limiting, so dragging on beyond an end raises nothing.
            if (this.value != before) OnChanged.Invoke(this.value);
        }
    }

    public float NormalizedValue
    {
        // An empty or reversed range gives 0 instead of dividing by zero.
        get => max <= min ? 0f : (value - min) / (max - min);
        // Here value is the share: 0.25 between 10 and 20 gives 12.5.
        set => Value = min + (value * (max - min));
    }

    public void SetWithoutNotify(float newValue)
    {
        if (WholeNumbers) newValue = MathF.Round(newValue);
        // Math.Clamp throws if its ends are reversed, as they can be between setting Min and Max;
        // with min 5 and max 1 the result is 5.
        value = Math.Clamp(newValue, min, Math.Max(min, max));
        float share = NormalizedValue;
        if (Handle?.Rect is { } handle)
        {
            handle.AnchorMin = new Vector2(share, handle.AnchorMin.Y);
            handle.AnchorMax = new Vector2(share, handle.AnchorMax.Y);
        }
        if (Fill?.Rect is { } fill) fill.AnchorMax = new Vector2(share, fill.AnchorMax.Y);
    }

    void IPointerDown.OnPointerDown(PointerEvent pointer) => Follow(pointer);

    void IDragBegin.OnDragBegin(PointerEvent pointer) => Follow(pointer);

    void IDrag.OnDrag(PointerEvent pointer) => Follow(pointer);

    void IDragEnd.OnDragEnd(PointerEvent pointer) => Follow(pointer);

    protected internal override void OnCreate()
    {
        base.OnCreate();
        // Places handle and fill for the starting value without telling listeners.
        SetWithoutNotify(value);
    }

    private void Follow(PointerEvent pointer)
    {
        if (!CanAct) return;
        RectLayout rect = Object.Rect!;
        // The width counts as at least 1, so an object without width causes no division by zero.
        NormalizedValue = Math.Clamp((Object.ToLocal(pointer.Position).X - rect.Min.X) / Math.Max(1f, rect.Width), 0f, 1f);
    }
}
