namespace Gridhold.Engine;

internal enum FilterKind
{
    /// <summary>Keeps what is below the cut-off.</summary>
    Low,

    /// <summary>Keeps what is above it.</summary>
    High,

    /// <summary>Keeps what is near it.</summary>
    Band,
}
