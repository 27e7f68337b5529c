namespace Gridhold;

/// <summary>A battle was left half-way when the game ended. It can be taken up or given up.</summary>
public sealed class PopupBattleResume : PopupBase
{
    [Authored] private readonly Label textLevel = null!;

    private PopupArgs? args;

    public override void OnOpen<T>(T args)
    {
        base.OnOpen(args);
        this.args = args;
        if (BattleData.userBattleData is not { } run) return;
        string mode = LocalizationUtility.GetLocalization("feature/feature_mode_" + run.chapterMode.ToString().ToLowerInvariant());
        textLevel.Text = $"{mode} {LocalizationUtility.GetLocalization("dynamic/chapter_level_x", $"{run.chapterID} - {run.levelID}")}";
    }

    public void OnResume()
    {
        if (BattleData.userBattleData is not { } run) return;
        SectorSystem.Instance.OnClose();
        LevelControl.OnPlayLevel(run.levelType, run.chapterID, run.levelID, run.chapterMode, OnClose);
    }

    public void OnQuit() => PopupManager.Instance.OnPopup(new PopupConfirmArgs
    {
        target = "popup_confirm",
        locKey = "popup/battle/give_up_ask",
        onConfirm = GiveUp,
    });

    /// <summary>What the run has collected is paid first; then Home goes on.</summary>
    private void GiveUp()
    {
        Action? next = args?.callback;
        args = null;
        OnClose();
        if (!EndSystem.Instance.OnPayGivenUp(() => next?.Invoke())) next?.Invoke();
    }

    public override void OnClose()
    {
        Action? next = args?.callback;
        args = null;
        next?.Invoke();
        base.OnClose();
    }
}
