/*
 * Keeps each entry twice: in a dictionary that answers lookups, and in a list of pairs that is
 * stored. A third map holds the place of each key in that list, so that writes and removals find
 * their pair without a search. Every change has to go through the methods here, which update all
 * three together; after the list alone was filled, OnAfterDeserialize must rebuild the other two.
 */
using System.Collections;
using System.Diagnostics.CodeAnalysis;

namespace Gridhold;

/// <summary>
/// A dictionary that is stored as a list of pairs. After reading the list, <see cref="OnAfterDeserialize"/> makes it ready
/// for use; of entries with one key only the first counts.
/// </summary>
public sealed class GenericDictionary<TKey, TValue> : IDictionary<TKey, TValue> where TKey : notnull
{
    private readonly Dictionary<TKey, int> indexByKey = [];
    private readonly Dictionary<TKey, TValue> dict = [];

    public List<KeyValuePair> list { get; private set; } = [];

    /// <summary>The stored list had an empty key, or one twice.</summary>
    public bool keyCollision { get; private set; }

    public bool IsReadOnly { get; set; }

    public int Count => dict.Count;

    public ICollection<TKey> Keys => dict.Keys;

    public ICollection<TValue> Values => dict.Values;

    public TValue this[TKey key]
    {
        get => dict[key];
        set
        {
            dict[key] = value;
            // A pair can't be changed in place, so a new one takes its position and the stored
            // order stays.
            if (indexByKey.TryGetValue(key, out int index)) list[index] = new(key, value);
            else Append(key, value);
        }
    }

    public void OnAfterDeserialize()
    {
        dict.Clear();
        indexByKey.Clear();
        keyCollision = false;
        for (int i = 0; i < list.Count; i++)
        {
            // A rejected pair stays in the list but gets no index. With keys A, B, A the indexes
            // are A=0 and B=1, and the third pair only sets keyCollision.
            if (list[i].Key is not null && dict.TryAdd(list[i].Key, list[i].Value)) indexByKey[list[i].Key] = i;
            else keyCollision = true;
        }
    }

    public void Add(TKey key, TValue value)
    {
        // Throws on a key that is already there, before the list is touched, so both stay in step.
        dict.Add(key, value);
        Append(key, value);
    }

    public void Add(KeyValuePair<TKey, TValue> item) => Add(item.Key, item.Value);

    public bool ContainsKey(TKey key) => dict.ContainsKey(key);

    public bool TryGetValue(TKey key, [MaybeNullWhen(false)] out TValue value) => dict.TryGetValue(key, out value);

    public bool Contains(KeyValuePair<TKey, TValue> item) =>
        dict.TryGetValue(item.Key, out TValue? value) && EqualityComparer<TValue>.Default.Equals(value, item.Value);

    public bool Remove(TKey key)
    {
        if (!dict.Remove(key) || !indexByKey.Remove(key, out int removed)) return false;
        list.RemoveAt(removed);
        // Without this, later writes would hit the wrong pair: after index 1 of four is removed, 2
        // and 3 must become 1 and 2.
        UpdateIndexes(removed);
        return true;
    }

    public bool Remove(KeyValuePair<TKey, TValue> item) => Contains(item) && Remove(item.Key);

    /// <summary>Moves up what stood behind a removed entry.</summary>
    public void UpdateIndexes(int removedIndex)
    {
        foreach ((TKey key, int index) in indexByKey)
        {
            // Overwriting the value of an existing key doesn't disturb the running enumeration;
            // adding a key here would.
            if (index > removedIndex) indexByKey[key] = index - 1;
        }
    }

    public void Clear()
    {
        dict.Clear();
        indexByKey.Clear();
        list.Clear();
    }

    public void CopyTo(KeyValuePair<TKey, TValue>[] array, int arrayIndex) => ((ICollection<KeyValuePair<TKey, TValue>>)dict).CopyTo(array, arrayIndex);

    public IEnumerator<KeyValuePair<TKey, TValue>> GetEnumerator() => dict.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => dict.GetEnumerator();

    private void Append(TKey key, TValue value)
    {
        // Taken before the pair is added, the count is the index it is about to get.
        indexByKey[key] = list.Count;
        list.Add(new(key, value));
    }

    public readonly record struct KeyValuePair(TKey Key, TValue Value);
}
