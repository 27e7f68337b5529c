/*
 * Shows both sides of a pawn battle and opens the window on the enemy's half. Activate closes the
 * window and hides the sides; the start event then leads to OnStartMove, which shows them, runs
 * the opening outside dungeons and subscribes to both healths. Unite takes the window away once
 * the dividing bar has shrunk to nothing. hasStart tells whether the subscriptions are held, so
 * Deactivate drops them only then.
 */
namespace Gridhold;

/// <summary>The display of a pawn battle: both sides with their health, and the enemy's half of the screen until they meet.</summary>
public sealed class UIModePawnBattle : UIMode
{
    private const float OPEN_SECONDS = 1f;

    /// <summary>The window on the enemy's side. It stands on the line between the halves.</summary>
    [Authored] private readonly SceneObject content = null!;

    [Authored] private readonly Image imgEnemySide = null!;
    [Authored] private readonly PawnSideView player = null!;
    [Authored] private readonly PawnSideView opponent = null!;
    [Authored] private readonly SceneObject splitBar = null!;
    [Authored] private readonly SceneObject objSkip = null!;

    /// <summary>
    /// Full heights of the window and the bar, measured in OnCreate. They must be read before
    /// Activate sets the window to zero, or it would have no height to open to.
    /// </summary>
    private float height;
    private float barHeight;
    private bool hasStart;

    private static bool IsDungeon => PawnBattleData.battleType == PawnBattleType.Dungeon;

    public override void Activate()
    {
        hasStart = false;
        SetHeight(content, 0f);
        SetHeight(splitBar, barHeight);
        content.Active = splitBar.Active = !IsDungeon;
        objSkip.Active = GameConfig.debugToolRunTime == DebugTool.On;
        player.Init(PawnBattleData.userAvatarName, PawnBattleData.userName);
        opponent.Init(PawnBattleData.opponentAvatarName, PawnBattleData.opponentName);
        ShowSides(false);
    }

    public override void Deactivate()
    {
        // Stops an opening that is still under way, so that it doesn't go on resizing a closed
        // display.
        Tween.Kill(content);
        Tween.Kill(splitBar);
        if (!hasStart) return;
        hasStart = false;
        PawnBattleData.playerHealth.Unsubscribe(OnPlayerHealthChange);
        PawnBattleData.enemyHealth.Unsubscribe(OnEnemyHealthChange);
    }

    protected override void OnCreate()
    {
        height = content.Rect!.SizeDelta.Y;
        barHeight = splitBar.Rect!.SizeDelta.Y;
        // Listens from creation to destruction, not merely while the mode is active.
        EventManager.StartListening<UIPawnBattleArgs>(EventNamePawnBattle.EVENT_PAWN_BATTLE_START_MOVE, OnStartMove);
    }

    protected override void OnDestroy()
    {
        EventManager.StopListening<UIPawnBattleArgs>(EventNamePawnBattle.EVENT_PAWN_BATTLE_START_MOVE, OnStartMove);
        base.OnDestroy();
    }

    private static void SetHeight(SceneObject target, float height) => target.Rect!.SizeDelta = target.Rect.SizeDelta with { Y = height };

    /// <summary>Until the fight begins, the popup tells who they are.</summary>
    private void ShowSides(bool isOn)
    {
        player.Object.Active = opponent.Object.Active = isOn;
        // Both bars start full, as 1 of 1, until a health change brings real numbers.
        player.SetHealth(1f, 1f);
        opponent.SetHealth(1f, 1f);
    }

    private void OnStartMove(UIPawnBattleArgs args)
    {
        ShowSides(true);
        if (!IsDungeon)
        {
            imgEnemySide.Sprite = CameraManager.Instance.screenTex;
            imgEnemySide.Object.Rect!.SizeDelta = Screen.Size;
            content.TweenSize(content.Rect!.SizeDelta with { Y = height }, OPEN_SECONDS);
            // The window is open after one second, but the bar takes as long as the teams' travel,
            // so Unite comes at about the time they meet.
            splitBar.TweenSize(splitBar.Rect!.SizeDelta with { Y = 0f }, PawnBattleUnitControl.TRAVEL_SECONDS).SetEase(Ease.InQuad).OnComplete(Unite);
        }
        // A repeated start event may replay the opening but must not subscribe again, since
        // Deactivate unsubscribes each handler once.
        if (hasStart) return;
        hasStart = true;
        PawnBattleData.playerHealth.Subscribe(OnPlayerHealthChange);
        PawnBattleData.enemyHealth.Subscribe(OnEnemyHealthChange);
    }

    /// <summary>Both halves show the same place by now.</summary>
    private void Unite()
    {
        content.Active = splitBar.Active = false;
        // Lets go of the camera's picture, which is set anew at the next start.
        imgEnemySide.Sprite = null;
    }

    private void OnPlayerHealthChange(float health) => player.SetHealth(health, PawnBattleData.maxPlayerHealth);

    private void OnEnemyHealthChange(float health) => opponent.SetHealth(health, PawnBattleData.maxEnemyHealth);

    /// <summary>For the developers' tools.</summary>
    private void OnClickSkip() => PawnBattleSystem.Instance.unitControl.DebugWinPawnBattle();
}
