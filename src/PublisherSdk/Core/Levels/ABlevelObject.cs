namespace Gridhold.PublisherSdk;

/// <summary>Which set of levels the player is in, and how far into it.</summary>
/// <param name="ID">The set's id, or <see cref="HVDTesting.LOCAL"/> or <see cref="HVDTesting.UNDIFIND"/>.</param>
/// <param name="INDEX">0 for the set's first level.</param>
public sealed record ABlevelObject(string ID, int INDEX = 0);
