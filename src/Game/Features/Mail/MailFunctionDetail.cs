namespace Gridhold;

/// <summary>A mail that does something, for developers. In a game that wasn't started with their tools it does nothing.</summary>
public sealed class MailFunctionDetail : Component
{
    private const string OPEN_DEBUGGER = "Open Debugger";

    [Authored] private readonly SceneObject objOpenDebug = null!;

    public void Open(MailArgs mail) => objOpenDebug.Active = mail.content == OPEN_DEBUGGER && GameConfig.isDebugAllowed;

    private void OnOpenDebugger()
    {
        UIMain.Instance.OnOpenDebugger();
        UserTag tag = GameData.userData.userTag;
        if (tag.isDebugUser) return;
        tag.isDebugUser = true;
        ActionArgs.Raise(ActionType.OpenDebugger);
        // Testers have boards of their own.
        RankingSDK.Instance.Init();
        if (!GlobalFeatureData.CheckIsUnlock(FeatureType.Ranking)) return;
        RankingSDK.JoinPowerRanking(null);
        RankingSDK.JoinChapterRanking(null);
    }

    private void OnClose() => Object.Active = false;
}
