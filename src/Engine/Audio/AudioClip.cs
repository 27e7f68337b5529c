namespace Gridhold.Engine;

/// <summary>A sound or a piece of music. Its samples are made in the background when somebody may hear them.</summary>
public sealed class AudioClip
{
    private readonly Func<short[]>? make;
    private int isMaking;

    /// <summary>Creates a silent clip.</summary>
    public AudioClip(string name, float length) => (Name, Length) = (name, length);

    internal AudioClip(string name, float length, Func<short[]> make)
        : this(name, length) => this.make = make;

    public string Name { get; }

    /// <summary>Play time in seconds.</summary>
    public float Length { get; }

    /// <summary>Left and right samples in turns, or none until they are made.</summary>
    internal short[]? Samples { get; private set; }

    public override string ToString() => Name;

    /// <summary>Makes the samples within the call: left and right in turns, 44,100 pairs a second.</summary>
    public short[] Render() => Samples ?? make?.Invoke() ?? [];

    /// <summary>Starts making the samples, once.</summary>
    internal void Prepare()
    {
        if (make is not null && Interlocked.Exchange(ref isMaking, 1) == 0) SoundKitchen.Add(() => Samples = make(), Name, Length);
    }
}
