namespace Gridhold;

/// <summary>The loot boxes.</summary>
public sealed class LootSystem : Singleton<LootSystem>
{
    public Task Init() => Task.CompletedTask;

    public void Open(bool isJump) => TipManager.Instance.OnComingSoon();
}
