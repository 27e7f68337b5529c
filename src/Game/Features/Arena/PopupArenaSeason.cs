/*
 * Shows the final place and score of the season that has ended, together with the rank for the
 * next one. ArenaSystem.SettleSeason fills the arguments and has booked the reward by then;
 * closing the popup runs its callback, which displays that reward.
 */
using System.Globalization;

namespace Gridhold;

public sealed class PopupArenaSeasonArgs : PopupArgs
{
    /// <summary>The rank for the new season.</summary>
    public int rank;

    /// <summary>
    /// The score of the ended season, copied before the new season is set up.
    /// </summary>
    public int score;

    /// <summary>The place at the end, from 1.</summary>
    public int leaderboard;

    /// <summary>
    /// Only displays rewards that are already booked, so nothing is lost if it never runs.
    /// </summary>
    public Action? closeCallback;
}

/// <summary>How a season has ended for the player.</summary>
public sealed class PopupArenaSeason : PopupBase
{
    private const float SECONDS_TO_READ = 1f;

    [Authored] private readonly SceneObject objTTC = null!;
    [Authored] private readonly SceneObject objBlock = null!;
    [Authored] private readonly Label textRank = null!;
    [Authored] private readonly Label textLeaderboard = null!;
    [Authored] private readonly Label textScore = null!;
    [Authored] private readonly Image imgRank = null!;

    /// <summary>
    /// Kept from OnOpen so that Close can reach the callback.
    /// </summary>
    private PopupArenaSeasonArgs popupArenaSeasonArgs = new();

    public override void OnOpen<T>(T args)
    {
        base.OnOpen(args);
        if (args is not PopupArenaSeasonArgs season) return;
        popupArenaSeasonArgs = season;
        // The rank is the new one while place and score are the old season's: whoever ends fifth
        // at rank 2 reads the name of rank 3 here.
        textRank.Text = LocalizationUtility.GetLocalization(ArenaSystem.GetRankLocKey(season.rank));
        textLeaderboard.Text = season.leaderboard.ToString(CultureInfo.InvariantCulture);
        textScore.Text = season.score.ToString(CultureInfo.InvariantCulture);
        GameAssetsManager.Instance.AssignIcon(ArenaSystem.GetRankIconName(season.rank), imgRank);
        objTTC.Active = false;
        objBlock.Active = true;
        StartRoutine(TimerTick.StartRealtime(SECONDS_TO_READ, () => (objTTC.Active, objBlock.Active) = (true, false)));
    }

    private void Close()
    {
        // Closing waits until the timer has hidden the block, one second after opening.
        if (!Object.Active || objBlock.Active) return;
        OnClose();
        popupArenaSeasonArgs.closeCallback?.Invoke();
    }
}
