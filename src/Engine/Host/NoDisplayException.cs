namespace Gridhold.Engine;

/// <summary>The machine offers no window, or no OpenGL to draw in it.</summary>
public sealed class NoDisplayException(string message) : Exception(message);
