namespace Gridhold.Engine;

/// <summary>Something in a sound's text that can't be meant.</summary>
internal sealed class RecipeFault(int line, string message) : Exception(message)
{
    public int Line { get; } = line;
}
