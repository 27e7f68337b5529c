namespace Gridhold;

/// <summary>Settles a battle: counts it, shows the rewards and pays them when they are claimed.</summary>
public sealed class EndSystem : Singleton<EndSystem>
{
    public void Init() { }

    public void OnOpen(EndArgs args) => BattleBehaviourManager.Instance.SetPause(true);
}
