namespace Gridhold.LocalServices;

/// <summary>A request that a service doesn't carry out.</summary>
public sealed class RequestRefusedException(int status, string message) : Exception(message)
{
    public int Status { get; } = status;

    /// <summary>Refuses a request that lacks one of these texts.</summary>
    public static void Need(params ReadOnlySpan<string> texts)
    {
        foreach (string text in texts)
        {
            if (text.Length == 0) throw new RequestRefusedException(400, "Something is missing");
        }
    }
}
