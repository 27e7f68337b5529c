namespace Gridhold.Workshop;

public readonly record struct TrialOutcome(bool IsWon, int Waves, int TotalWaves, float Health, double Seconds)
{
    /// <summary>The share of the waves that were passed.</summary>
    public float Way => (float)Waves / TotalWaves;

    /// <summary>How far it came: 1 for the last wave, and up to 1 more for a ship without a scratch.</summary>
    public float Success => Way + (IsWon ? Health : 0f);
}
