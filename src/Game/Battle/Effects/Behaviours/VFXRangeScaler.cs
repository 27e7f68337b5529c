/*
 * Scales its object from the start scale to scaleMultiplier times that over scaleTime, then
 * removes only itself and leaves the object at its new size.
 */
namespace Gridhold;

/// <summary>Lets an effect grow or shrink once, right after it was made.</summary>
public sealed class VFXRangeScaler : BattleBehaviour
{
    private float timer;
    private Vector2 startScale;

    public float scaleMultiplier { get; set; } = 1f;

    /// <summary>Seconds.</summary>
    public float scaleTime { get; set; } = 0.2f;

    public bool normalizeStartScale { get; set; } = true;

    public Ease easeType { get; set; } = Ease.InOutSine;

    public override void BattleUpdate()
    {
        timer += GameTime.Delta;
        float share = scaleTime > 0f ? timer / scaleTime : 1f;
        // With a multiplier of 3, an eased share of 0.5 gives twice the start scale, and a share
        // of 1 three times.
        Object.LocalScale = startScale * (((scaleMultiplier - 1f) * Easing.Evaluate(easeType, share)) + 1f);
        if (share >= 1f) Object.Remove(this);
    }

    protected override void OnCreate()
    {
        if (normalizeStartScale) Object.LocalScale = Vector2.One;
        // Read after the scale was normalized, as it is the base for each later step.
        startScale = Object.LocalScale;
    }
}
