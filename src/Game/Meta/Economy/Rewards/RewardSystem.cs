namespace Gridhold;

/// <summary>Grants rewards and shows them.</summary>
public sealed class RewardSystem : Singleton<RewardSystem>
{
    public void Init() { }
}
