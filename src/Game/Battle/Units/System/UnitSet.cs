using System.Collections;

namespace Gridhold;

/// <summary>
/// The units of one side in the order they came, so that a battle can be played again. Walk over a copy wherever the
/// walk may bring or remove units.
/// </summary>
public sealed class UnitSet : IReadOnlyList<UnitBase>
{
    private readonly List<UnitBase> units = [];

    public int Count => units.Count;

    public UnitBase this[int index] => units[index];

    public bool Contains(UnitBase unit) => units.Contains(unit);

    public List<UnitBase>.Enumerator GetEnumerator() => units.GetEnumerator();

    IEnumerator<UnitBase> IEnumerable<UnitBase>.GetEnumerator() => GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    public UnitBase[] ToArray() => [.. units];

    public void Add(UnitBase unit)
    {
        if (!units.Contains(unit)) units.Add(unit);
    }

    internal bool Remove(UnitBase unit) => units.Remove(unit);

    internal void Clear() => units.Clear();
}
