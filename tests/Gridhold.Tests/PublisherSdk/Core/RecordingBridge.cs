using Gridhold.PublisherSdk;

namespace Gridhold.Tests.PublisherSdk;

/// <summary>A native part that remembers what it was asked and answers as the test tells it.</summary>
internal sealed class RecordingBridge : INativeBridge
{
    public List<(int Code, string Message, string Message2)> Calls { get; } = [];

    /// <summary>What is answered at once, by code.</summary>
    public Dictionary<int, string> Answers { get; } = [];

    public string Invoke(int code, string message, string message2)
    {
        Calls.Add((code, message, message2));
        return Answers.GetValueOrDefault(code, "");
    }

    public int Count(int code) => Calls.Count(call => call.Code == code);

    /// <summary>The message that last came with a code.</summary>
    public string Last(int code) => Calls.Last(call => call.Code == code).Message;

    /// <summary>Tells the SDK something, as the native part does later.</summary>
    public static void Tell(int code, string message = "") => HelvoSDK.PlatformCallBack($"{code},{message}");
}
