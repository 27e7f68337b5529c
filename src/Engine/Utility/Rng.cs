namespace Gridhold.Engine;

/// <summary>A small generator with a visible state: copy the state and the same numbers come again.</summary>
public sealed class Rng(ulong seed)
{
    /// <summary>Draws that change the game. Seeded by the host, so that a battle can be played again.</summary>
    public static Rng Rules { get; private set; } = new(1);

    /// <summary>Draws that are only seen or heard.</summary>
    public static Rng Looks { get; private set; } = new(2);

    public ulong State { get; set; } = seed;

    public static void Seed(ulong seed)
    {
        Rules = new Rng(seed);
        Looks = new Rng(seed ^ 0x9E3779B97F4A7C15);
    }

    public ulong Next()
    {
        ulong z = State += 0x9E3779B97F4A7C15;
        z = (z ^ (z >> 30)) * 0xBF58476D1CE4E5B9;
        z = (z ^ (z >> 27)) * 0x94D049BB133111EB;
        return z ^ (z >> 31);
    }

    /// <summary>A number from 0 to 1, both included.</summary>
    public float Value() => (Next() >> 40) / (float)((1 << 24) - 1);

    /// <summary>A number between the two, both included.</summary>
    public float Range(float min, float max) => min + ((max - min) * Value());

    /// <summary>A whole number from <paramref name="min"/> up to but without <paramref name="max"/>.</summary>
    public int Range(int min, int max) => max <= min ? min : min + (int)(Next() % (ulong)((long)max - min));

    public T Pick<T>(IReadOnlyList<T> items) => items[Range(0, items.Count)];

    public void Shuffle<T>(IList<T> items)
    {
        for (int i = items.Count - 1; i > 0; i--)
        {
            int other = Range(0, i + 1);
            (items[i], items[other]) = (items[other], items[i]);
        }
    }

    /// <summary>A point in the disc of radius 1, evenly spread.</summary>
    public Vector2 InsideCircle()
    {
        float radius = MathF.Sqrt(Value());
        (float sin, float cos) = MathF.SinCos(Value() * MathF.Tau);
        return new Vector2(cos, sin) * radius;
    }
}
