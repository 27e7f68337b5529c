namespace Gridhold;

/// <summary>The talents.</summary>
public sealed class TalentSystem : Singleton<TalentSystem>
{
    public Task Init() => Task.CompletedTask;
}
