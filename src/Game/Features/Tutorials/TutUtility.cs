/*
 * Holds the special cases of lessons, keyed by lesson name and step number. TutSystem awaits
 * InitTutCustomStep before it announces a step and calls FinalizeTutCustomStep when it leaves one,
 * so whatever a case switches on needs a case in the second switch to switch it off. The finger
 * methods only raise events, which UITut turns into pictures. UITut also uses the search methods
 * to find gear buttons by key.
 */
namespace Gridhold;

/// <summary>What single steps need beyond their words.</summary>
public static class TutUtility
{
    /// <summary>Gear cards come from data, so their buttons are hooked when a lesson wants them.</summary>
    private static readonly (string Key, int Index)[] btnEventKeyListToSearch = [("btn_gear_slot_01", 0), ("btn_gear_slot_06", 5), ("btn_gear_slot_07", 6)];

    /// <param name="currentStepIndex">The step that begins, from 1.</param>
    public static async Task InitTutCustomStep(TutData currentTutArgs, int currentStepIndex)
    {
        switch (currentTutArgs.tutName, currentStepIndex)
        {
            // The lock and the marker name the same cell, so change both together. Dragging stays
            // off through step 2, and leaving that step releases it.
            case ("tut_c000_00_b00_fight", 1):
                BattleGridControl.Instance.SetGridCustomLock(1, 2);
                BattleInputControl.Instance.SetGridUnDragable(true);
                TutUtilityHelper.Instance.OnPointFromShop();
                TutUtilityHelper.Instance.OnForceShowGridHelper(1, 2);
                break;
            case ("tut_c001_01_m01_deploy_gear", 1):
                BattleInputControl.Instance.SetTutorialHeplerOn(true);
                TutUtilityHelper.Instance.OnPointFromShop();
                break;
            case ("tut_c001_01_m02_merge", 1) or ("tut_c001_01_m03_expand", 2):
                TutUtilityHelper.Instance.OnPointFromShop();
                break;
            // Tops the tokens up to the price: with a cost of 5 and 3 tokens it adds 2. With 8
            // tokens the difference is -3, and Max makes that 0 so that nothing is taken away.
            case ("tut_c001_01_m03_expand", 1):
                // Whoever has spent it all shall learn this, too.
                BattleData.AddBattleToken(Math.Max(0, BattleData.expandCost - BattleData.battleToken));
                break;
            // TutSystem awaits this, so the step's sentence appears only after the pause.
            case ("tut_t1006" or "tut_t1010" or "tut_loot", 2):
                await ActingPause(0.6);
                break;
            case ("tut_t1007", 4):
                // The gear shines first.
                await ActingPause(1.5);
                break;
            case ("tut_t1007", 7):
                await ActingPause(0.8);
                break;
            case ("plot_t1015", 2):
                await ActingPause(0.25);
                break;
        }
    }

    /// <param name="currentStepIndex">The step that is left, from 1; 0 before the first.</param>
    public static void FinalizeTutCustomStep(TutData targetTutData, int currentStepIndex)
    {
        // May run for a step that was never set up, as when its custom action can't happen, so
        // each case must bear having nothing to undo.
        switch (targetTutData.tutName, currentStepIndex)
        {
            case ("tut_c000_00_b00_fight", 1):
                TutUtilityHelper.Instance.OnCancelGridHelper();
                TutUtilityHelper.Instance.OnStopPointing();
                break;
            case ("tut_c000_00_b00_fight", 2):
                BattleInputControl.Instance.SetGridUnDragable(false);
                break;
            case ("tut_c001_01_m01_deploy_gear", 1):
                BattleInputControl.Instance.SetTutorialHeplerOn(false);
                TutUtilityHelper.Instance.OnStopPointing();
                break;
            case ("tut_c001_01_m02_merge", 1) or ("tut_c001_01_m03_expand", 2):
                TutUtilityHelper.Instance.OnStopPointing();
                break;
        }
    }

    public static void StartFingerAnimation(Vector2 startPos, Vector2 endPos) =>
        EventManager.TriggerEvent(TutEventName.EVENT_TUT_FINGER_DRAG_UI, new UITutFingerArgs { startPos = startPos, endPos = endPos });

    public static void StopFingerAnimation() => EventManager.TriggerEvent(TutEventName.EVENT_TUT_FINGER_STOP_UI, new UITutFingerArgs());

    public static bool IsBtnEventKeyNeedSearch(string key) => Array.Exists(btnEventKeyListToSearch, button => button.Key == key);

    /// <summary>
    /// Gives null for an unlisted key, without a gear page, or when the page has too few cards;
    /// UITut then tries again. Indexes count from 0, so slot 06 is child 5.
    /// </summary>
    public static SceneObject? SearchBtnObjInScene(string key)
    {
        int at = Array.FindIndex(btnEventKeyListToSearch, button => button.Key == key);
        if (at < 0 || Scene.Current.FindAll<UIGear>().FirstOrDefault() is not { } page) return null;
        return page.GetGearContent().Children.ElementAtOrDefault(btnEventKeyListToSearch[at].Index);
    }

    /// <summary>Lets something finish before the player may go on.</summary>
    private static async Task ActingPause(double seconds)
    {
        ActingSystem.Instance.OnActing();
        await Delay.Game(seconds);
        // The system may have gone during the wait.
        if (ActingSystem.Exists) ActingSystem.Instance.StopActing();
    }
}
