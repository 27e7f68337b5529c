namespace Gridhold;

/// <summary>All levels and what their floors hold.</summary>
public sealed class RavePartyRewardInfo : Component
{
    [Authored] private readonly RavePartyScrollControl scrollControl = null!;
    [Authored] private readonly RavePartyScrollView currentView = null!;

    public void Refresh()
    {
        List<RavePartyScrollData> all = RavePartyActivity.Instance.GetAllReward();
        RavePartyScrollData? current = RavePartyActivity.Instance.GetCurrentReward();
        scrollControl.Init(all, current is null ? 0 : all.IndexOf(current));
        currentView.Object.Active = current is not null;
        if (current is not null) currentView.SetData(current);
    }

    private void OnClose() => Object.Active = false;
}
