namespace Gridhold.Engine;

/// <summary>One voice of a sound: a waveform, how its pitch, colour and loudness run, and how it repeats. content/sound/README.md tells each value.</summary>
internal sealed record Layer(Waveform Wave)
{
    public float Start { get; set; }

    /// <summary>In Hz; a note that is played takes its place.</summary>
    public Glide Pitch { get; set; } = Glide.Constant(440f);

    /// <summary>In semitones, on top of the pitch.</summary>
    public Glide Tune { get; set; } = Glide.Constant(0f);

    /// <summary>Semitones by which a borrowed layer is moved as a whole.</summary>
    public float Shift { get; set; }

    public Glide Volume { get; set; } = Glide.Constant(1f);

    public float Attack { get; set; } = 0.003f;

    public float Decay { get; set; } = 0.2f;

    /// <summary>The share that stays after the decay for as long as the sound is held.</summary>
    public float Sustain { get; set; }

    public float Hold { get; set; }

    public float Release { get; set; } = 0.05f;

    /// <summary>The share of a pulse that is up.</summary>
    public Glide Width { get; set; } = Glide.Constant(0.5f);

    public (float Rate, float Semitones) Vibrato { get; set; }

    public (float Rate, float Depth) Tremolo { get; set; }

    /// <summary>Another sine bends the phase: its pitch as a factor, and how far it bends.</summary>
    public (float Ratio, Glide Depth)? Bend { get; set; }

    public (FilterKind Kind, Glide Cutoff)? Filter { get; set; }

    /// <summary>0 is even, towards 1 the filter rings at its cut-off.</summary>
    public float Resonance { get; set; } = 0.1f;

    public float Drive { get; set; }

    /// <summary>Several players a little out of tune, spread from left to right.</summary>
    public (int Count, float Cents) Choir { get; set; } = (1, 0f);

    /// <summary>From -1, left, to 1, right.</summary>
    public float Pan { get; set; }

    public (int Count, float Interval, float Semitones, float Fade) Repeat { get; set; } = (1, 0f, 0f, 1f);

    /// <summary>How long one sounding lasts when held for some seconds.</summary>
    public float LengthOf(float hold) => Sustain > 0f ? Math.Max(hold, Attack) + Release : Attack + Decay;

    /// <summary>When the last repetition has died away.</summary>
    public float End => Start + ((Repeat.Count - 1) * Repeat.Interval) + LengthOf(Hold);
}
