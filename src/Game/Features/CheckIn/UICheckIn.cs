/*
 * Drives the check-in page from two events. A refresh fills every slot from the table rows it
 * carries, while a receive only has the slots compare themselves with the player's record again.
 * Both end in ShowWayOn, which picks the button or the hint.
 */
namespace Gridhold;

/// <summary>The seven days of the check-in.</summary>
public sealed class UICheckIn : UIBase
{
    [Authored] private readonly List<CheckInViewSlot> listCheckInSlot = [];
    [Authored] private readonly SceneObject btnClaim = null!;
    [Authored] private readonly SceneObject textTomorrow = null!;

    private static UserCheckIn User => GameData.userData.userCheckIn;

    protected override void OnCreate()
    {
        EventManager.StartListening<UICheckInArgs>(EventNameCheckIn.EVENT_CHECK_IN_ON_REFRESH_UI, OnRefreshUI);
        EventManager.StartListening<UICheckInArgs>(EventNameCheckIn.EVENT_CHECK_IN_ON_RECEIVE, OnReceive);
    }

    private void OnRefreshUI(UICheckInArgs args)
    {
        // Days are keyed from 1 without gaps and the slots are indexed from 0, so there must be at
        // least as many slots as rows.
        for (int day = 1; day <= args.dictCheckInSlotArgs.Count; day++) listCheckInSlot[day - 1].Init(args.dictCheckInSlotArgs[day]);
        ShowWayOn();
    }

    private void OnReceive(UICheckInArgs? args)
    {
        listCheckInSlot.ForEach(static slot => slot.CheckCanReceive());
        ShowWayOn();
    }

    private void ShowWayOn()
    {
        // Claimed 2 of 3 open days shows the button; 3 of 3 shows the hint for tomorrow.
        btnClaim.Active = User.checkInDay < User.canReceiveDay;
        textTomorrow.Active = !btnClaim.Active;
    }

    private void OnClaim() => CheckInSystem.Instance.OnReceive(User.canReceiveDay);
}
