/*
 * Turns the events of PlotSystem into calls on the view for the current kind of scene. The start
 * event activates that view's object and stores the view in its field, while the other two fields
 * stay null. Lines and rewards therefore reach just that view, until the end event closes the page
 * and clears the fields.
 */
namespace Gridhold;

/// <summary>The page of all conversations. Each kind of scene has its own view of them.</summary>
public sealed class UIPlot : UIBase
{
    [Authored] private readonly SceneObject objBattle = null!;
    [Authored] private readonly SceneObject objLobby = null!;
    [Authored] private readonly SceneObject objBattleBubble = null!;

    private PlotBattleView? plotBattleView;
    private PlotLobbyView? plotLobbyView;
    private PlotBattleBubbleView? plotBattleBubbleView;

    protected override void OnCreate()
    {
        EventManager.StartListening<UIPlotArgs>(PlotEventName.EVENT_ON_PLOT_UI, OnPlotStart);
        EventManager.StartListening<UIPlotArgs>(PlotEventName.EVENT_ON_PLOT_NEXT_STEP_UI, OnNextStep);
        EventManager.StartListening<UIPlotLobbyRewardArgs>(PlotEventName.EVENT_ON_PLOT_LOBBY_REWARD_UI, OnLobbyRewardStep);
        EventManager.StartListening<UIPlotArgs>(PlotEventName.EVENT_ON_PLOT_END_UI, OnPlotEnd);
    }

    private void OnPlotStart(UIPlotArgs args)
    {
        // A conversation that takes over from another one raises no end event for it, so the old
        // view may still be set here and would receive the new lines too.
        Forget();
        objLobby.Active = args.sceneType == PlotSceneType.Lobby;
        objBattle.Active = args.sceneType == PlotSceneType.Battle;
        objBattleBubble.Active = args.sceneType == PlotSceneType.BattleBubble;
        switch (args.sceneType)
        {
            case PlotSceneType.Lobby:
                plotLobbyView = objLobby.GetComponent<PlotLobbyView>()!;
                plotLobbyView.Init();
                break;
            case PlotSceneType.Battle:
                plotBattleView = objBattle.GetComponent<PlotBattleView>()!;
                plotBattleView.Init();
                break;
            // Bubbles need no Init, as their view clears itself with each remark.
            default:
                plotBattleBubbleView = objBattleBubble.GetComponent<PlotBattleBubbleView>()!;
                break;
        }
    }

    private void OnNextStep(UIPlotArgs args)
    {
        plotLobbyView?.OnNext(args.currentPlotItem);
        plotBattleView?.UpdatePlot(args.currentPlotItem);
        plotBattleBubbleView?.OnNext(args.currentPlotItem);
    }

    /// <summary>Elsewhere a reward is only granted.</summary>
    private void OnLobbyRewardStep(UIPlotLobbyRewardArgs args)
    {
        if (plotLobbyView is not null) plotLobbyView.OnRewardStep(args);
        else PlotSystem.Instance.OnNextStep();
    }

    private void OnPlotEnd(UIPlotArgs args)
    {
        // PlotBattleView hid the health display in its Init. While the battle is still opening, it
        // stays hidden.
        if (args.sceneType == PlotSceneType.Battle && !BattleData.IsOpening)
        {
            EventManager.TriggerEvent(EventNameModeBattle.EVENT_BATTLE_SHOW_HEALTH_UI, new UIBattleMergeArgs { isShowHealthUI = true });
        }
        CloseUI();
        Forget();
    }

    private void Forget()
    {
        plotLobbyView = null;
        plotBattleView = null;
        plotBattleBubbleView = null;
    }
}
