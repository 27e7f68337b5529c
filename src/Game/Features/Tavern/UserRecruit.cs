/*
 * Holds the player's recruit counters; a new record starts with a day's reset, which refills both
 * counts and leaves recruitPoint as it is.
 */
namespace Gridhold;

public sealed class UserRecruit
{
    public int advancedCount;
    public int advanvedEndTime;
    public int epicCount;
    public int epicEndTime;
    public int recruitPoint;

    public void InitData() => OnResetDaily();

    public void OnResetDaily()
    {
        advancedCount = 5;
        advanvedEndTime = 0;
        epicCount = 1;
    }
}
