namespace Gridhold;

/// <summary>The talents.</summary>
public sealed class TalentSystem : Singleton<TalentSystem>
{
    public Task Init() => Task.CompletedTask;

    /// <summary>Adds what talents give to battles.</summary>
    public void GetTalentBonus() { }

    public float GetEnergyLimitBonus() => 0f;

    public float GetTavernCountBonus() => 0f;

    public float GetCoinTokenBonus() => 0f;

    public void Open() => TipManager.Instance.OnComingSoon();
}
