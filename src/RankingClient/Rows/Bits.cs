namespace Gridhold.RankingClient;

/// <summary>The service counts without signs, the game with them; a number keeps its bits on the way.</summary>
internal static class Bits
{
    public static List<int> ToSigned(IEnumerable<uint> values) => [.. values.Select(static value => unchecked((int)value))];

    public static IEnumerable<uint> ToUnsigned(IEnumerable<int> values) => values.Select(static value => unchecked((uint)value));
}
