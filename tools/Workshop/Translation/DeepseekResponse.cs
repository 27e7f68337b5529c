namespace Gridhold.Workshop;

/// <summary>What is read of the translation service's answer.</summary>
public sealed class DeepseekResponse
{
    public Choice[] choices = [];

    public sealed class Choice
    {
        public Message? message;
    }

    public sealed class Message
    {
        public string? content;
    }
}
