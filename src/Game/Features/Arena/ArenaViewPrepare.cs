/*
 * Lists the opponents that can be fought, with the player's own slot to compare, and rebuilds the
 * list at each opening.
 */
namespace Gridhold;

/// <summary>The opponents to choose from.</summary>
public sealed class ArenaViewPrepare : Component
{
    [Authored] private readonly SceneObject containerOpponent = null!;
    [Authored] private readonly ArenaViewPlayerSlot opponentTemplate = null!;
    [Authored] private readonly ArenaViewPlayerSlot playerSlot = null!;

    public void Open(ArenaMainArgs args)
    {
        Object.Active = true;
        containerOpponent.DestroyChildren();
        foreach (ArenaPlayerArgs opponent in args.opponentList) opponentTemplate.Clone(containerOpponent).Init(opponent, this);
        playerSlot.Init(args.playerArgs, null);
    }

    public void Close() => Object.Active = false;

    /// <summary>
    /// RefreshOpponent sends the new data first and then the event on which UIArena calls Open
    /// again.
    /// </summary>
    private void OnRefresh() => ArenaSystem.Instance.RefreshOpponent();
}
