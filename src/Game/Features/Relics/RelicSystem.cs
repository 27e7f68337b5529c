namespace Gridhold;

/// <summary>The relics.</summary>
public sealed class RelicSystem : Singleton<RelicSystem>
{
    public void Init() { }

    /// <summary>Adds what relics give to battles.</summary>
    public void GetRelicBonus() { }

    public float GetRelicGoldBonus() => 0f;

    public void Open() => TipManager.Instance.OnComingSoon();
}
