namespace Gridhold;

/// <summary>One reward: an item and how many of it.</summary>
public sealed class RewardArgs
{
    public string reward = "";
    public int num;
    public bool isShard;
}
