namespace Gridhold.Engine;

public enum LoopKind
{
    /// <summary>Each round starts where the first one did.</summary>
    Restart,

    /// <summary>There and back.</summary>
    Yoyo,

    /// <summary>Each round goes on from where the last one ended.</summary>
    Incremental,
}
