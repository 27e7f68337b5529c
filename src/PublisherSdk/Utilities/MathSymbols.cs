namespace Gridhold.PublisherSdk;

/// <summary>What can stand between the key and the value of an atom.</summary>
public static class MathSymbols
{
    public const string RandomAdd = "+?";
    public const string RandomPick = "=?";
    public const string NotContains = "!~";
    public const string Contains = "~";
    public const string Remainder = "%";
    public const string AtLeast = ">=";
    public const string AtMost = "<=";
    public const string NotEqual = "!=";
    public const string Greater = ">";
    public const string Less = "<";
    public const string Equal = "=";

    /// <summary>In the order in which they are looked for: one that holds another comes first.</summary>
    public static IReadOnlyList<string> All { get; } =
        [RandomAdd, RandomPick, NotContains, Contains, Remainder, AtLeast, AtMost, NotEqual, Greater, Less, Equal];

    /// <summary>Those of the short action texts.</summary>
    public static IReadOnlyList<string> Actions { get; } = [NotContains, Contains, Equal];
}
