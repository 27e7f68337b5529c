using System.Text;

namespace Gridhold.Engine;

/// <summary>How a request ended. A service's error page keeps its body beside the error.</summary>
/// <param name="Status">The HTTP status, or 0 when no answer came.</param>
/// <param name="Body">What was received.</param>
/// <param name="Error">What went wrong, or none. After a time-out it contains "timeout".</param>
public sealed record HttpReply(int Status, byte[] Body, string? Error)
{
    public bool IsSuccess => Error is null;

    public bool IsTimeout { get; init; }

    public string Text => Encoding.UTF8.GetString(Body);
}
