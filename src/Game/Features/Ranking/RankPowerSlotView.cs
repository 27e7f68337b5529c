namespace Gridhold;

/// <summary>A captain's row on a leaderboard. Everything in it may have come from outside.</summary>
public sealed class RankPowerSlotView : Component
{
    /// <summary>Chapter and level; more numbers than that mean nothing.</summary>
    private const int MOST_SCORES = 2;

    [Authored] private readonly SceneObject objPlayer = null!;
    [Authored] private readonly List<SceneObject> medals = [];
    [Authored] private readonly Label textRank = null!;
    [Authored] private readonly AvatarSlotView avatarSlotView = null!;
    [Authored] private readonly Label textUserName = null!;
    [Authored] private readonly Label textPower = null!;
    [Authored] private readonly Label textLike = null!;
    [Authored] private readonly SceneObject objImageLike = null!;

    private RankingUserInfo data = new();

    public void Init(int rank, RankingUserInfo data)
    {
        this.data = data;
        UserProfile profile = GameData.userData.userProfile;
        objPlayer.Active = data.IsPlayer;
        textRank.SetNumber(rank);
        for (int i = 0; i < medals.Count; i++) medals[i].Active = rank == i + 1;
        avatarSlotView.InitStatic(GameData.allAvatar.GetAvatar(data.IsPlayer ? profile.userAvatar : data.userAvatar));
        textUserName.Text = RankingName.Clean(data.IsPlayer ? profile.userName : data.userName);
        textPower.Text = RankingSDK.GetScoreString(data.score.Take(MOST_SCORES));
        ShowLikes();
    }

    private void ShowLikes()
    {
        textLike.SetNumber(data.likes);
        objImageLike.Active = !RankingSystem.Instance.CheckCanLike(data.userID);
    }

    private void OnClickLike()
    {
        if (data.IsPlayer) return;
        RankingUserInfo liked = data;
        RankingSystem.Instance.OnClickLike(liked.userID, () =>
        {
            if (liked.likes < int.MaxValue) liked.likes++;
            // By now the list may have moved on, and this row shows someone else.
            if (Alive(this) && data == liked) ShowLikes();
        });
    }
}
