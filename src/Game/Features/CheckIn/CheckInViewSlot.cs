/*
 * Fills one day's tile and marks its state. Init must run first, because it stores the day that
 * CheckCanReceive compares with the player's record; after a claim, CheckCanReceive alone is
 * enough to update the marks.
 */
using System.Globalization;

namespace Gridhold;

/// <summary>A day of the check-in.</summary>
public sealed class CheckInViewSlot : Component
{
    [Authored] private readonly RewardViewSlot rewardTemplate = null!;
    [Authored] private readonly SceneObject rewards = null!;
    [Authored] private readonly Label textDay = null!;
    [Authored] private readonly SceneObject objHighlight = null!;
    [Authored] private readonly SceneObject objTick = null!;

    private int day;

    private static UserCheckIn User => GameData.userData.userCheckIn;

    public void Init(CheckInData row)
    {
        day = row.checkInDay;
        rewards.DestroyChildren();
        foreach (RewardArgs reward in CheckInSystem.getReward(row.reward)) rewardTemplate.Clone(rewards).Init(reward);
        textDay.Text = LocalizationUtility.GetLocalization("dynamic/day_x", day.ToString(CultureInfo.InvariantCulture));
        CheckCanReceive();
    }

    public void CheckCanReceive()
    {
        // With checkInDay 2 and canReceiveDay 3, days 1 and 2 get the tick, day 3 the highlight,
        // and day 4 neither.
        bool isClaimed = User.checkInDay >= day;
        objTick.Active = isClaimed;
        objHighlight.Active = !isClaimed && User.canReceiveDay >= day;
    }

    private void OnReceive() => CheckInSystem.Instance.OnReceive(day);
}
