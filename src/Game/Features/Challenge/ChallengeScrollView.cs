/*
 * Draws one level row and passes its three buttons to ChallengeSystem together with the row's
 * data. SetData may run many times on the same cell, for another level or after a claim, so it
 * sets each part on or off anew. The row itself does not know its mode; background and waiting
 * state come from the mode that ChallengeSystem holds at that moment.
 */
using System.Globalization;

namespace Gridhold;

/// <summary>A level in the list of a harder mode.</summary>
public sealed class ChallengeScrollView : Component
{
    [Authored] private readonly Label textName = null!;
    [Authored] private readonly Label textPower = null!;
    [Authored] private readonly SceneObject objLock = null!;
    [Authored] private readonly SceneObject objChallenge = null!;
    [Authored] private readonly SceneObject objWaiting = null!;
    [Authored] private readonly SceneObject objClaim = null!;
    [Authored] private readonly SceneObject objDone = null!;
    [Authored] private readonly SceneObject objBgHard = null!;
    [Authored] private readonly SceneObject objBgHell = null!;
    [Authored] private readonly SceneObject objBgNightmare = null!;
    [Authored] private readonly List<RewardViewSlot> listReward = [];

    /// <summary>
    /// Until SetData runs, this blank record has the state Rewarded, which the three click handlers
    /// of ChallengeSystem ignore.
    /// </summary>
    private ChallengeScrollData data = new();

    public void SetData(ChallengeScrollData data)
    {
        this.data = data;
        ChapterMode mode = ChallengeSystem.Instance.GetChapterMode();
        objBgHard.Active = mode == ChapterMode.Hard;
        objBgHell.Active = mode == ChapterMode.Hell;
        objBgNightmare.Active = mode == ChapterMode.Nightmare;
        textName.Text = string.Create(CultureInfo.InvariantCulture, $"{data.title} {data.chapter} - {data.level}");
        textPower.SetNumber(data.power);
        // The colour depends on whether the player's total power reaches the level's; equal counts
        // as enough.
        textPower.Color = UtilityColor.Instance.GetPowerColor(PowerSystem.Instance.totalAllPower >= data.power);
        for (int i = 0; i < listReward.Count; i++)
        {
            // Spare slots are hidden: with three slots, Hard's single reward leaves the second and
            // third off. Rewards beyond the slots are not drawn.
            listReward[i].Object.Active = i < data.listReward.Count;
            if (i < data.listReward.Count) listReward[i].Init(data.listReward[i]);
        }
        objLock.Active = data.state == ChallengeState.Locked;
        // The last reward comes first.
        bool isWaiting = ChallengeSystem.Instance.CheckHaveReward();
        objChallenge.Active = data.state == ChallengeState.Challenge && !isWaiting;
        objWaiting.Active = data.state == ChallengeState.Challenge && isWaiting;
        objClaim.Active = data.state == ChallengeState.Claim;
        objDone.Active = data.state == ChallengeState.Rewarded;
    }

    private void OnClickChallenge() => ChallengeSystem.Instance.OnClickView(data);

    private void OnClickClaim() => ChallengeSystem.Instance.ClaimReward(data);

    private void OnClickLock() => ChallengeSystem.Instance.OnClickLock(data);
}
