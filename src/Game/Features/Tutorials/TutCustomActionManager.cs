/*
 * Turns what happens in the game into reports for tutorial steps that wait for a deed.
 * InitCustomAction starts listening and FinalizeCustomAction stops; in between, the handlers
 * translate game actions and Raise sends them on as EVENT_ON_TUT_CUSTOM_ACTION. The handlers don't
 * know which step is running and report every deed they recognise, so a listener has to compare
 * tutCustomAction with its own. CanHappen stands apart and needs no listening.
 */
namespace Gridhold;

/// <summary>Watches for what a step wants the player to do.</summary>
public sealed class TutCustomActionManager : Component
{
    /// <summary>Whether the player can still do it. Nobody shall be held to what isn't possible.</summary>
    public static bool CanHappen(TutCustomAction action) => action switch
    {
        // A quick hand may have moved the gears before the lesson came.
        TutCustomAction.TUT_BATTLE_GEAR_MOVE => BattleBrickShopControl.Exists && !BattleData.isOnFight && BattleBrickShopControl.Instance.listSlot.Count > 0,
        TutCustomAction.TUT_BATTLE_TILE_EXPAND => 
            BattleBrickShopControl.Exists && !BattleData.isOnFight && Game.Instance.CurrentState == GameStates.Battle,
        _ => true,
    };

    /// <summary>
    /// Pair each call with FinalizeCustomAction and the same action, or the listeners and the
    /// board's input stay on.
    /// </summary>
    public void InitCustomAction(TutCustomAction action)
    {
        EventManager.StartListening<ActionArgs>(EventNameAction.EVENT_ON_ACTION, OnAction);
        EventManager.StartListening<BattleActionArgs>(EventNameAction.EVENT_ON_BATTLE_ACTION, OnBattleAction);
        if (NeedsBoard(action)) BattleUtil.OnEnableInput();
        // The support skill asks nothing of the player: it is shown and reported as done right
        // here, without waiting for a game event.
        if (action != TutCustomAction.TUT_BATTLE_SUPPORT_SKILL_SHOW_UP) return;
        ModeBattleControl.OnShowSupportSkill();
        Raise(action, true);
    }

    /// <summary>
    /// Takes the action again because nothing is remembered from InitCustomAction; with another
    /// action the input could stay enabled.
    /// </summary>
    public void FinalizeCustomAction(TutCustomAction action)
    {
        EventManager.StopListening<ActionArgs>(EventNameAction.EVENT_ON_ACTION, OnAction);
        EventManager.StopListening<BattleActionArgs>(EventNameAction.EVENT_ON_BATTLE_ACTION, OnBattleAction);
        if (NeedsBoard(action)) BattleUtil.OnDisableInput();
    }

    /// <summary>
    /// The steps done by hand on the board. Both Init and Finalize ask here, so that input is
    /// switched off for the same steps it was switched on for.
    /// </summary>
    private static bool NeedsBoard(TutCustomAction action) =>
        action is TutCustomAction.TUT_BATTLE_GEAR_MOVE or TutCustomAction.TUT_BATTLE_TILE_EXPAND;

    private void OnAction(ActionArgs args)
    {
        if (args.action == ActionType.SummonGearSuccess) Raise(TutCustomAction.TUT_TAVERN_SUMMON_GEAR, true);
    }

    private void OnBattleAction(BattleActionArgs args)
    {
        switch (args.battleAction)
        {
            case BattleActionType.GearMoveSuccess or BattleActionType.GearMergeSuccess:
                // A move counts as success only when it empties the shop: while a gear is left in
                // listSlot, even a move that worked is reported as false. Merging a gear counts
                // like placing it.
                Raise(TutCustomAction.TUT_BATTLE_GEAR_MOVE, BattleBrickShopControl.Instance.listSlot.Count < 1);
                break;
            case BattleActionType.GearMoveFailure:
                Raise(TutCustomAction.TUT_BATTLE_GEAR_MOVE, false);
                break;
            // Asks for tiles alone, not for an empty shop as the move does.
            case BattleActionType.TileExtendSuccess:
                // Gears may lie in the shop that have no room yet.
                Raise(TutCustomAction.TUT_BATTLE_TILE_EXPAND, !BattleBrickShopControl.Instance.Items.Any(static item => item.args.gearType == GearType.Tile));
                break;
            case BattleActionType.TileExtendFailure:
                Raise(TutCustomAction.TUT_BATTLE_TILE_EXPAND, false);
                break;
        }
    }

    private static void Raise(TutCustomAction action, bool isSuccess) => EventManager.TriggerEvent(
        TutEventName.EVENT_ON_TUT_CUSTOM_ACTION, new TutCustomActionArgs { tutCustomAction = action, isSuccess = isSuccess });
}

public sealed class TutCustomActionArgs : EventArgs
{
    public TutCustomAction tutCustomAction;
    /// <summary>
    /// False is a report too: the player tried, but the step isn't finished.
    /// </summary>
    public bool isSuccess;
}
