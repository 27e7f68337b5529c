/*
 * Holds the recovery timer in seconds and the day's refills; OnResetDaily leaves the timer alone.
 */
namespace Gridhold;

public sealed class UserEnergy
{
    public long energyTimer;
    public int dailyAdEnergy;
    public int dailyGemEnergy;

    public void OnResetDaily() => dailyAdEnergy = dailyGemEnergy = 0;
}
