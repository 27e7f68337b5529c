/*
 * Moves its object up and down around the local position it had when enabled, by a sine wave plus
 * noise, both shifted by a seed drawn at that moment.
 */
namespace Gridhold;

/// <summary>Lets a body hover: a slow wave with a little unrest in it.</summary>
public sealed class PawnFloating : Component
{
    public float floatFreq = 1f;
    public float floatHeight = 2f;
    public float floatPhase;
    public float noiseScale = 0.2f;
    public float noiseFreq = 0.5f;
    private float timer;
    private float seed;
    private Vector2 initPos;

    protected override void OnEnable()
    {
        seed = Rng.Looks.Range(-1, 1);
        floatPhase = 0f;
        initPos = Object.LocalPosition;
    }

    protected override void OnUpdate()
    {
        timer += GameTime.Delta * MathF.PI * floatFreq;
        float spot = noiseFreq * ((float)GameTime.Now + seed);
        // Stretches noise from 0..1 to -1..1 before scaling: 0.75 becomes 0.5 and, at a scale of
        // 0.2, 0.1.
        float unrest = noiseScale * ((2f * Noise.At(spot, spot)) - 1f);
        float wave = MathF.Sin(floatPhase + timer + (seed * MathF.PI));
        Object.LocalPosition = initPos + new Vector2(0f, floatHeight * (unrest + wave));
    }
}
