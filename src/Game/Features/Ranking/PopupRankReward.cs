/*
 * Lists the reached stages of the power or the chapter board and claims them together. Choosing a
 * tab replaces stages and binds the rows to them. Claiming goes through RankingSystem.ClaimStages,
 * which raises RankUpdate; RankingPinControl answers that with the refresh event that OnRefreshPin
 * listens to, so dots and button follow claims made in a single row too.
 */
namespace Gridhold;

public sealed class PopupRankRewardArgs : PopupArgs;

/// <summary>The stages that were reached on the player's server. Whoever was there first, each brings the player a reward.</summary>
public sealed class PopupRankReward : PopupBase
{
    [Authored] private readonly FooterSub footerSub = null!;
    [Authored] private readonly RecyclingList rows = null!;
    [Authored] private readonly SceneObject textEmpty = null!;
    [Authored] private readonly SceneObject objPinPower = null!;
    [Authored] private readonly SceneObject objPinChapter = null!;
    [Authored] private readonly SceneObject btnClaimAll = null!;

    private List<UserRankStageData> stages = [];

    public override void OnOpen<T>(T args)
    {
        base.OnOpen(args);
        footerSub.Init(() => OnTab(RankingType.Power), () => OnTab(RankingType.Chapter), null, null);
        footerSub.OnTab(0);
        EventManager.StartListening<EventArgs>(EventNameRanking.EVENT_RANKING_REFRESH_PIN, OnRefreshPin);
    }

    protected override void OnDestroy() => EventManager.StopListening<EventArgs>(EventNameRanking.EVENT_RANKING_REFRESH_PIN, OnRefreshPin);

    /// <summary>Opens the list where something is left to take.</summary>
    private void OnTab(RankingType type)
    {
        stages = GameData.userData.userRanking.GetStages(type);
        rows.Bind = (cell, index) => cell.GetComponent<RankRewardSlotView>()!.Init(type, stages[index]);
        rows.ItemCount = stages.Count;
        rows.Reload();
        // The first unclaimed stage: after two claimed ones the index is 2, and with none left to
        // claim it is -1.
        rows.JumpTo(stages.FindIndex(static stage => !stage.isClaimed));
        textEmpty.Active = stages.Count == 0;
        OnRefreshPin(null);
    }

    private void OnRefreshPin(EventArgs? args)
    {
        objPinPower.Active = RankingPinControl.GetPinActive(RankingType.Power);
        objPinChapter.Active = RankingPinControl.GetPinActive(RankingType.Chapter);
        // Claiming all is offered from two open stages on; a single one is claimed in its own row.
        btnClaimAll.Active = stages.Count(static stage => !stage.isClaimed) > 1;
    }

    private void OnClaimAll()
    {
        RankingSystem.ClaimStages(stages);
        // ClaimStages marks the very objects in stages, so the same list is shown again without
        // being asked for anew.
        rows.Reload();
    }
}
