using System.Runtime.InteropServices;

namespace Gridhold.PublisherSdk;

internal static class Counts
{
    /// <summary>Raises a count, from 0 when it is new, and returns it.</summary>
    public static int Raise<TKey>(this Dictionary<TKey, int> counts, TKey key, int by = 1) where TKey : notnull =>
        CollectionsMarshal.GetValueRefOrAddDefault(counts, key, out _) += by;
}
