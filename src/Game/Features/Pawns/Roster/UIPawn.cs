/*
 * Shows the roster as a page of slots. Each refresh event brings the whole list, and RefreshUI
 * rebuilds the slots from it; the page listens from OnCreate until OnDestroy.
 */
namespace Gridhold;

/// <summary>The page of the roster.</summary>
public sealed class UIPawn : UIBase
{
    [Authored] private readonly PawnSlot slotTemplate = null!;
    [Authored] private readonly SceneObject container = null!;

    protected override void OnCreate() => EventManager.StartListening<UIPawnArgs>(EventNamePawn.EVENT_PAWN_REFRESH_UI, RefreshUI);

    protected override void OnDestroy() => EventManager.StopListening<UIPawnArgs>(EventNamePawn.EVENT_PAWN_REFRESH_UI, RefreshUI);

    private void RefreshUI(UIPawnArgs args)
    {
        // Old slots go first, or each refresh would add the list once more.
        container.DestroyChildren();
        for (int i = 0; i < args.listPawnSlot.Count; i++) slotTemplate.Clone(container).Refresh(i, args.listPawnSlot[i]);
    }

    private void OnGoRecruit() => CloseUI();
}
