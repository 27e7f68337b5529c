/*
 * Shows the reward tables for daily places and season ranks on two tabs, and lets the player claim
 * the daily reward. Open fills both tables from ArenaSystem, so they follow its reward rules, and
 * sets claim button or countdown. The claim itself is booked by ArenaSystem; this view only asks
 * for it and closes.
 */
using System.Globalization;

namespace Gridhold;

/// <summary>What the places of each day and the ranks of the season bring.</summary>
public sealed class ArenaViewReward : Component
{
    /// <summary>The first place of each row.</summary>
    private static readonly int[] places = [1, 2, 3, 4, 11];

    [Authored] private readonly FooterSub footerSub = null!;
    [Authored] private readonly SceneObject pageDaily = null!;
    [Authored] private readonly SceneObject pageSeason = null!;
    [Authored] private readonly SceneObject objCurrentDailyReward = null!;
    [Authored] private readonly SceneObject objTimer = null!;
    [Authored] private readonly SceneObject objButtonOff = null!;
    [Authored] private readonly ArenaViewRewardSlot containerCurrentDailyReward = null!;
    [Authored] private readonly SceneObject containerDailyRewardList = null!;
    [Authored] private readonly SceneObject containerSeasonRewardList = null!;
    [Authored] private readonly Label textPlace = null!;
    [Authored] private readonly TextTimerHandler textTimer = null!;

    /// <summary>
    /// The state at the time of opening; ArenaSystem keeps its own flag and checks it again at the
    /// claim.
    /// </summary>
    private bool isDailyClaimable;

    public void Open(int userDailyRank, bool isDailyClaimable)
    {
        this.isDailyClaimable = isDailyClaimable;
        Object.Active = true;
        int rank = ArenaSystem.GetPlayerRank();
        // Row 3 asks for place 4, which gives the same as places 5 to 10; row 4 asks for 11, which
        // stands for all beyond. The container can hold five slots at most, one for each entry of
        // places.
        Fill(containerDailyRewardList, row => ArenaSystem.GetDailyReward(rank, places[row]));
        // Here the row number is the rank itself, from 0; a row past the last rank gets an empty
        // list.
        Fill(containerSeasonRewardList, ArenaSystem.GetSeasonReward);
        containerCurrentDailyReward.Init(ArenaSystem.GetDailyReward(rank, userDailyRank));
        textPlace.Text = userDailyRank.ToString(CultureInfo.InvariantCulture);
        objCurrentDailyReward.Active = isDailyClaimable;
        objTimer.Active = objButtonOff.Active = !isDailyClaimable;
        if (!isDailyClaimable) textTimer.OnCount(TimeManager.Instance.GetSecondUntilNextDay(), 0, "", null);
        footerSub.Init(OnTabDaily, OnTabSeason, null, null);
        footerSub.OnTab(0);
    }

    private void Close() => Object.Active = false;

    private void OnTabDaily() => Show(isDaily: true);

    private void OnTabSeason() => Show(isDaily: false);

    private void OnClaimDaily()
    {
        if (!isDailyClaimable) return;
        ArenaSystem.Instance.ClaimDailyReward();
        // The refresh sent by the claim doesn't reach this view, so it closes rather than show the
        // old state.
        Close();
    }

    private void Show(bool isDaily)
    {
        pageDaily.Active = isDaily;
        pageSeason.Active = !isDaily;
    }

    private static void Fill(SceneObject container, Func<int, List<RewardArgs>> rewardOf)
    {
        // Slots take their row from their order in the container. Inactive ones count too, so a
        // hidden page is filled and no row shifts.
        foreach ((int row, ArenaViewRewardSlot slot) in container.GetComponentsInChildren<ArenaViewRewardSlot>(includeInactive: true).Index()) slot.Init(rewardOf(row));
    }
}
