namespace Gridhold.PublisherSdk;

/// <summary>Names under which the SDK finds its things again outside the game.</summary>
public static class HVDConstant
{
    /// <summary>Before the version of a strategy document that is kept online.</summary>
    public const string ONLINE_NAME_OPS = "OP_";

    /// <summary>Before the group of a scheduled notification.</summary>
    public const string PUSH_KEY = "_HV_PUSH_KEY_";

    /// <summary>A link from outside that leads to a place in the game. Finding it is up to the game.</summary>
    public const string HVO_JUMP = "jump";
}
