/*
 * Waits for one tap on the field and hands its world position to a callback. The caller first
 * opens the cast page with OnOpenSkillCastUI and then sets the callback, because opening clears
 * it. A tap on the field calls it and closes the page; cancelling closes the page without calling
 * it.
 */
namespace Gridhold;

/// <summary>Aims a skill: the field stands still until the player taps it or calls the skill off.</summary>
public sealed class ActiveSkillInputControl : Component
{
    private Action<Vector2>? onComplete;

    public void OnOpenSkillCastUI()
    {
        onComplete = null;
        ModeBattleControl.OnOpen("cast");
        EventManager.TriggerEvent(EventNameModeBattle.EVENT_BATTLE_CAST_INIT_UI, new UIBattleCastArgs { onCancel = OnCloseSkillCast });
        OnStartInput();
        BattleData.isOnCast = true;
    }

    public void OnSkillCastComplete(Action<Vector2> onComplete) => this.onComplete = onComplete;

    public void OnCloseSkillCast()
    {
        // Cancelling and a finished aim both end here, so the flag, the callback and the tap
        // handler are reset together.
        BattleData.isOnCast = false;
        onComplete = null;
        OnEndInput();
        ModeBattleControl.OnOpen("fight");
        // The change of pages has set the time back to normal.
        if (Game.Exists) Game.Instance.OnApplyGameSpeed();
    }

    public void OnStartInput()
    {
        // Unsubscribing first keeps the handler from being added twice, which would handle one tap
        // two times.
        OnEndInput();
        Pointer.Began += OnFingerDown;
    }

    public void OnEndInput() => Pointer.Began -= OnFingerDown;

    public void OnFingerDown(PointerEvent finger)
    {
        // A tap on the interface leaves the aim open, so the cancel button can be used without
        // casting.
        if (IsPointerOverUI(finger.Position))
        {
            Log.Warning("=== ActiveSkillInputControl: 点击到了UI ===");
            return;
        }
        Vector2 point = CameraManager.Instance.ScreenToWorldPos(finger.Position);
        // Has to come before closing, which drops the callback.
        onComplete?.Invoke(point);
        OnCloseSkillCast();
        Log.Info($"=== BattleInputControl: OnFingerDown: {finger.Position} ===");
        Log.Info($"=== BattleInputControl: OnFingerDown: {point} ===");
    }

    public bool IsPointerOverUI(Vector2 screenPosition) => HitTest.At(screenPosition) is not null;

    protected override void OnDestroy() => OnEndInput();
}
