/*
 * Fills one row of the stage rewards and claims that stage alone. Init sets each label and button
 * from the stage it is given, so a row can be reused for another stage. Name and avatar come from
 * the player's profile, or else both from the same agentSeed.
 */
using System.Globalization;

namespace Gridhold;

/// <summary>A stage of a leaderboard: what it took, who was there first, and the gems that it brings.</summary>
public sealed class RankRewardSlotView : Component
{
    private const int LEVELS_PER_CHAPTER = 5;

    [Authored] private readonly Label textTitle = null!;
    [Authored] private readonly AvatarSlotView avatarSlotView = null!;
    [Authored] private readonly Label textUserName = null!;
    [Authored] private readonly SceneObject btnClaim = null!;
    [Authored] private readonly SceneObject objClaimed = null!;

    private UserRankStageData data = new();

    public void Init(RankingType type, UserRankStageData data)
    {
        this.data = data;
        UserProfile profile = GameData.userData.userProfile;
        // Chapter stages count from zero: stage 2 puts the numbers 3 and 5 into the title. For
        // power, GetPowerLBStage turns the stage into the number shown.
        textTitle.Text = type == RankingType.Chapter
            ? LocalizationUtility.GetLocalization("dynamic/ranking/chapter_x", Number(data.stage + 1), Number(LEVELS_PER_CHAPTER))
            : LocalizationUtility.GetLocalization("dynamic/ranking/power_x", Number(AgentUtility.GetPowerLBStage(data.stage)));
        textUserName.Text = data.isPlayer ? profile.userName ?? "" : AgentUtility.GetRandomUserName(data.agentSeed);
        avatarSlotView.InitStatic(GameData.allAvatar.GetAvatar(data.isPlayer ? profile.userAvatar : AgentUtility.GetRandomUserAvatar(data.agentSeed)));
        ShowClaimed();
    }

    private void ShowClaimed()
    {
        btnClaim.Active = !data.isClaimed;
        objClaimed.Active = data.isClaimed;
    }

    private void ClaimReward()
    {
        // ClaimStages skips what is already claimed, so a second click pays nothing. It marks this
        // same object, which ShowClaimed then reads.
        RankingSystem.ClaimStages([data]);
        ShowClaimed();
    }

    private static string Number(int number) => number.ToString(CultureInfo.InvariantCulture);
}
