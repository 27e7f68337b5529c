using System.Globalization;

namespace Gridhold;

/// <summary>One reward: an item and how many of it.</summary>
public sealed class RewardArgs
{
    public string reward = "";
    public int num;
    public bool isShard;

    /// <summary>Reads "item^number", as tables write it.</summary>
    public static RewardArgs Parse(string text) =>
        text.Split('^') is [var item, var num] ? new() { reward = item, num = int.Parse(num, CultureInfo.InvariantCulture) } : throw new FormatException($"{text} isn't an item and a number");
}
