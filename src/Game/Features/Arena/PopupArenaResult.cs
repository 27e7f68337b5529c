/*
 * Shows the result of an arena fight and then leads out of the battle.
 * ArenaSystem.OnArenaBattleEnd has already changed the scores, written the log and paused the
 * battle before it opens this popup. OnOpen fills both sides and blocks closing for a second;
 * Close lifts the pause and quits the battle.
 */
namespace Gridhold;

public sealed class PopupArenaResultArgs : PopupArgs
{
    public ArenaPlayerArgs playerArgs = new();
    public ArenaPlayerArgs opponentArgs = new();
    public bool isWin;
    public int scoreChange;
}

/// <summary>How a fight in the arena has ended. It is booked already; from here it goes home.</summary>
public sealed class PopupArenaResult : PopupBase
{
    private const float SECONDS_TO_READ = 1f;

    [Authored] private readonly SceneObject objTTC = null!;
    [Authored] private readonly SceneObject objBlock = null!;
    [Authored] private readonly AvatarSlotView slotPlayer = null!;
    [Authored] private readonly AvatarSlotView slotOpponent = null!;
    [Authored] private readonly Label textPlayer = null!;
    [Authored] private readonly Label textOpponent = null!;
    [Authored] private readonly Label textPlayerScore = null!;
    [Authored] private readonly Label textOpponentScore = null!;
    [Authored] private readonly SceneObject objWin = null!;
    [Authored] private readonly SceneObject objLose = null!;

    public override void OnOpen<T>(T args)
    {
        base.OnOpen(args);
        if (args is not PopupArenaResultArgs result) return;
        slotPlayer.InitStatic(GameData.allAvatar.GetAvatar(result.playerArgs.avatarName));
        slotOpponent.InitStatic(GameData.allAvatar.GetAvatar(result.opponentArgs.avatarName));
        textPlayer.Text = result.playerArgs.displayName;
        textOpponent.Text = result.opponentArgs.displayName;
        textPlayerScore.Text = ArenaSystem.FormatScore(result.scoreChange, result.isWin);
        // The opponent's change isn't passed in but worked out from the opposite result: at rank 3
        // a win shows +40 for the player and -30 for the opponent. Scores stop at 0, so a league
        // rival with 10 points shows -30 but loses only 10.
        textOpponentScore.Text = ArenaSystem.FormatScore(ArenaSystem.GetScoreResult(!result.isWin), !result.isWin);
        objWin.Active = result.isWin;
        objLose.Active = !result.isWin;
        objTTC.Active = false;
        objBlock.Active = true;
        // Counted in real time, as the battle is paused while the result is shown.
        StartRoutine(TimerTick.StartRealtime(SECONDS_TO_READ, () => (objTTC.Active, objBlock.Active) = (true, false)));
    }

    private void Close()
    {
        // The block is also the lock: until the timer hides it, a tap meant for the fight can't
        // close the result unread.
        if (!Object.Active || objBlock.Active) return;
        OnClose();
        // Takes back the pause that OnArenaBattleEnd set, before the battle is left.
        BattleBehaviourManager.Instance.SetPause(false);
        LevelControl.OnQuitPawnBattle();
        ActionArgs.Raise(ActionType.LevelRewardClaimed);
    }
}
