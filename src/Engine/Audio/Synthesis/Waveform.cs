/*
 * Chooses the formula by which Oscillator.Next makes each sample.
 */
namespace Gridhold.Engine;

internal enum Waveform
{
    Sine,
    Triangle,
    Saw,
    Pulse,
    Noise,

    /// <summary>A plucked string.</summary>
    Pluck,
}
