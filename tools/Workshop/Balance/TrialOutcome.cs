namespace Gridhold.Workshop;

public readonly record struct TrialOutcome(bool IsWon, int Waves, int TotalWaves, float Health, double Seconds)
{
    /// <summary>How far it came: 1 for the last wave, and up to 1 more for a ship without a scratch.</summary>
    public float Success => ((float)Waves / TotalWaves) + (IsWon ? Health : 0f);
}
