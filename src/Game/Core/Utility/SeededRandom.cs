namespace Gridhold;

/// <summary>
/// Repeats its numbers for a seed, on every machine and in every version: what is only remembered as a seed must come out
/// the same for ever. A subtractive generator after Knuth.
/// </summary>
public sealed class SeededRandom
{
    private const int Max = int.MaxValue;

    private readonly int[] slots = new int[56];
    private int first;
    private int second = 21;

    public SeededRandom(int seed)
    {
        int last = 161803398 - (seed == int.MinValue ? Max : Math.Abs(seed));
        slots[55] = last;
        int next = 1;
        for (int i = 1; i < 55; i++)
        {
            int place = 21 * i % 55;
            slots[place] = next;
            next = Wrap(last - next);
            last = slots[place];
        }
        for (int round = 0; round < 4; round++)
        {
            for (int i = 1; i < 56; i++) slots[i] = Wrap(slots[i] - slots[1 + ((i + 30) % 55)]);
        }
    }

    /// <summary>The next raw number, from 0 up to but without the largest int.</summary>
    public int Next()
    {
        first = first == 55 ? 1 : first + 1;
        second = second == 55 ? 1 : second + 1;
        int value = slots[first] - slots[second];
        if (value == Max) value--;
        return slots[first] = Wrap(value);
    }

    /// <summary>A whole number from <paramref name="min"/> up to but without <paramref name="max"/>.</summary>
    public int Next(int min, int max) => min + (int)(Next() * (1.0 / Max) * ((long)max - min));

    private static int Wrap(int value) => value < 0 ? value + Max : value;
}
