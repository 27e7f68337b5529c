/*
 * Keeps the last claimed day and the last open day, and moves them on at each daily reset.
 */
namespace Gridhold;

public sealed class UserCheckIn
{
    public const int Week = 7;

    public int checkInDay;
    public int canReceiveDay;
    public int isFirst;

    public void InitData() => isFirst = 1;

    public void OnResetDaily()
    {
        // Only a fully claimed week starts over; otherwise one more day opens, so 3 becomes 4 and
        // 7 stays 7.
        if (checkInDay == Week)
        {
            checkInDay = isFirst = 0;
            canReceiveDay = 1;
        }
        else canReceiveDay = Math.Min(canReceiveDay + 1, Week);
    }
}
