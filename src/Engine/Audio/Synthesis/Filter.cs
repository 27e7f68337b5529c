/*
 * Filters a stream one sample at a time and carries its state from one Next to the next, so each
 * stream needs an instance of its own. Tune comes first: until then scale is 0 and Next gives
 * silence.
 */
namespace Gridhold.Engine;

/// <summary>A state variable filter, which stays stable while its cut-off moves quickly.</summary>
internal struct Filter(FilterKind kind, float resonance)
{
    private readonly float damping = 2f - (1.96f * Math.Clamp(resonance, 0f, 1f));
    private float first;
    private float second;
    private float gain;
    private float scale;

    public void Tune(float cutoff)
    {
        // The tangent shoots up towards half the sample rate, so the share stops at 0.47.
        gain = MathF.Tan(MathF.PI * Math.Clamp(cutoff / Wave.Rate, 0.0003f, 0.47f));
        scale = 1f / (1f + (gain * (gain + damping)));
    }

    public float Next(float input)
    {
        float high = (input - ((gain + damping) * first) - second) * scale;
        float band = (gain * high) + first;
        float low = (gain * band) + second;
        first = (gain * high) + band;
        second = (gain * band) + low;
        // A raw band peaks at 1 / damping; the factor brings that peak back to 1 at any resonance.
        return kind switch
        {
            FilterKind.Low => low,
            FilterKind.High => high,
            _ => band * damping,
        };
    }
}
