/*
 * Supplies the entry and exit handlers that OnStart registers for Home, Battle and PawnBattle. The
 * state machine calls them when OnChangeState moves between states. Battles hide the header and
 * footer on entry and show them on exit, so each pair must stay matched. The sandbox battle
 * borrows Home's handlers without changing the state.
 */
namespace Gridhold;

/// <summary>What entering and leaving a state brings with it.</summary>
public sealed partial class Game
{
    private static void Home_Enter()
    {
        UIMain.Instance.OnModeUI("home");
        UIBackgroundControl.OnShowUIBackground();
        LobbySystem.Instance.Open();
        SequenceTaskSystem.Instance.OnStarTriggerSeq();
        HeaderControl.Init();
        ArenaSystem.ShowTrophies();
        PowerSystem.Instance.OnTotalPowerChanged();
        AudioControl.Instance.PlayBGM("bgm_lobby");
    }

    private static void Home_Exit()
    {
        LeaveStories();
        UIBackgroundControl.OnHideUIBackground();
        SequenceTaskSystem.Instance.OnLeaveHome();
    }

    private static void Battle_Enter()
    {
        UIMain.Instance.OnModeUI("battle");
        HeaderControl.OnHide();
        FooterControl.OnHide();
        // BattleStart isn't awaited, so the state change can return while it is still running.
        // PlayLevel has opened the map and filled BattleData by then.
        BattleSystem.Instance.BattleStart().Forget();
    }

    private void Battle_Exit()
    {
        LeaveStories();
        HeaderControl.OnShow();
        FooterControl.OnShow();
        BattleSystem.Instance.BattleEnd();
        // A battle may end at any speed, also while it stands still.
        OnDefaultGameSpeed();
    }

    /// <summary>Shows the sandbox battle. The state stays Home.</summary>
    public void OnDebugBattle()
    {
        // Called by hand, since the state machine sees no change. Because the state isn't Battle,
        // OnApplyGameSpeed keeps the sandbox at speed 1.
        Home_Exit();
        UIMain.Instance.OnModeUI("sandbox_battle");
        HeaderControl.OnHide();
        FooterControl.OnHide();
        SandboxBattleSystem.Instance.OnSandboxBattleStart();
    }

    public void OnDebugBattleExit()
    {
        HeaderControl.OnShow();
        FooterControl.OnShow();
        // Runs Home's entry directly for the same reason, which brings back its page, background
        // and music.
        Home_Enter();
    }

    /// <summary>Whatever is being told belongs to the scene that is left.</summary>
    private static void LeaveStories()
    {
        // Shared by the exits of Home and Battle, so stories end whichever of the two is left.
        PlotSequenceSystem.Instance.OnLeaveScene();
        PlotSystem.Instance.OnLeaveScene();
        TutSystem.Instance.OnLeaveScene();
    }

    private static void PawnBattle_Enter()
    {
        UIMain.Instance.OnModeUI("pawn_battle");
        HeaderControl.OnHide();
        FooterControl.OnHide();
        PawnBattleSystem.Instance.BattlePrepare();
    }

    private static void PawnBattle_Exit()
    {
        HeaderControl.OnShow();
        FooterControl.OnShow();
        PawnBattleSystem.Instance.BattleEnd();
    }
}
