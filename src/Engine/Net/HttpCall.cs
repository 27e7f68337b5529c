namespace Gridhold.Engine;

/// <summary>One request. With a body it is a POST, without one a GET, unless <see cref="Method"/> says otherwise.</summary>
public sealed record HttpCall(string Url)
{
    public string? Method { get; init; }

    public byte[]? Body { get; init; }

    public IReadOnlyDictionary<string, string> Headers { get; init; } = new Dictionary<string, string>();

    /// <summary>Real seconds until the call is given up.</summary>
    public float Timeout { get; init; } = 15f;
}
