/*
 * Copies its wave settings to the sprite in every update, so a value changed while running shows
 * at once.
 */
namespace Gridhold;

/// <summary>Sends a wave through the sprite of a tentacle.</summary>
public sealed class UnitTentaclesView : Component
{
    public float JiggleFreq = 8f;
    public float JiggleStrength = 0.05f;
    public float JiggleSpeed = -0.2f;
    public float JiggleMin;
    public float JiggleMax = 0.6f;
    public float JigglePhase;
    private SpriteRenderer sprite = null!;

    /// <summary>
    /// The sprite must sit on the same object, since OnUpdate uses it without a null check.
    /// </summary>
    protected override void OnStart() => sprite = GetComponent<SpriteRenderer>()!;

    protected override void OnUpdate()
    {
        sprite.Jiggle = new Jiggle(JiggleFreq, JiggleStrength, JiggleSpeed, JiggleMin, JiggleMax);
        sprite.Phase = JigglePhase;
    }
}
