using System.Globalization;

namespace Gridhold;

/// <summary>A gift for each day the player comes, in rounds of seven. Open days wait until they are taken.</summary>
public sealed class CheckInSystem : Singleton<CheckInSystem>
{
    private CheckInPinHandler pinHandler = null!;

    public UICheckInArgs uiCheckInArgs { get; private set; } = new();

    private static UserCheckIn User => GameData.userData.userCheckIn;

    public void Init()
    {
        bool isFirst = User.isFirst == 1;
        uiCheckInArgs = new();
        foreach (CheckInData row in GameData.allCheckIn.dictCheckInData.Values)
        {
            if (row.isFirst == isFirst) uiCheckInArgs.dictCheckInSlotArgs.TryAdd(row.checkInDay, row);
        }
        pinHandler = AddComponent<CheckInPinHandler>();
        pinHandler.Init();
    }

    public void Open() => OpenPage().Forget();

    /// <summary>Takes all open days at once, whichever of them was touched.</summary>
    public void OnReceive(int day)
    {
        (int done, int open) = (User.checkInDay, Math.Min(User.canReceiveDay, UserCheckIn.Week));
        if (day <= done || day > open) return;
        List<RewardArgs> rewards = [.. Enumerable.Range(done + 1, open - done).SelectMany(each => getReward(uiCheckInArgs.dictCheckInSlotArgs[each].reward))];
        // Booked first, so that the save of the rewards holds both.
        User.checkInDay = open;
        if (rewards.Count > 0) RewardSystem.Instance.OnReward(rewards, RewardViewType.Overlay, null);
        EventManager.TriggerEvent<UICheckInArgs>(EventNameCheckIn.EVENT_CHECK_IN_ON_RECEIVE, null);
        ActionArgs.Raise(ActionType.ItemReward);
        pinHandler.CheckCheckInPin();
    }

    public static List<RewardArgs> getReward(string data) =>
    [
        .. data.Split('&').Select(static piece => piece.Split('^')).Select(static parts => new RewardArgs
        {
            reward = parts[0],
            num = int.Parse(parts[1], CultureInfo.InvariantCulture),
        }),
    ];

    private async Task OpenPage()
    {
        await UIMain.Instance.OpenUI("check_in", UIPageType.Normal);
        HeaderControl.OnShowUIHideHub("ui_check_in", ["coin", "gem"]);
        EventManager.TriggerEvent(EventNameCheckIn.EVENT_CHECK_IN_ON_REFRESH_UI, uiCheckInArgs);
    }
}

public sealed class UICheckInArgs : UIBaseArgs
{
    /// <summary>The days of this round.</summary>
    public Dictionary<int, CheckInData> dictCheckInSlotArgs = [];
}
