namespace Gridhold;

public static class ShuffleHelper
{
    public static void Shuffle<T>(T[] elements) => Rng.Rules.Shuffle(elements);

    public static void Shuffle<T>(List<T> elements) => Rng.Rules.Shuffle(elements);

    /// <summary>Shuffles a used-up deck so that the card that came last does not come first again.</summary>
    public static void Reshuffle<T>(T[] elements)
    {
        if (elements.Length < 2)
        {
            Log.Info("Only 1 elements, No Shuffle Apply");
            return;
        }
        EqualityComparer<T> comparer = EqualityComparer<T>.Default;
        T last = elements[^1];
        bool hasOther = elements.Any(element => !comparer.Equals(element, last));
        do Shuffle(elements);
        while (hasOther && comparer.Equals(elements[0], last));
    }
}
