namespace Gridhold;

/// <summary>The page of the side modes.</summary>
public sealed class WorldSystem : Singleton<WorldSystem>
{
    public Task Init() => Task.CompletedTask;
}
