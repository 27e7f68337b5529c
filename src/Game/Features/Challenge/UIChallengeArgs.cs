namespace Gridhold;

/// <summary>The levels of a harder mode. There is one record for each mode, so the page always sees the living rows.</summary>
public abstract class UIChallengeArgs : UIBaseArgs
{
    public List<ChallengeScrollData> listLevel = [];
}

public sealed class UIHardArgs : UIChallengeArgs;

public sealed class UIHellArgs : UIChallengeArgs;

public sealed class UINightmareArgs : UIChallengeArgs;
