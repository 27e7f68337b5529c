namespace Gridhold;

/// <summary>What every cloud function answers with.</summary>
public sealed class ResponseWrapper
{
    public const int Success = 200;
    public const int Unchanged = 304;
    public const int Conflict = 409;

    public int logicCode;

    /// <summary>The payload, mostly a JSON text of its own.</summary>
    public string? content;

    /// <summary>What went wrong, in the service's words.</summary>
    public string? message;
}
