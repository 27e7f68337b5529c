/*
 * Plays the cover's sounds and takes it away in two steps: the close event starts the hide
 * animation, and OnCloseComplete then closes the page.
 */
namespace Gridhold;

public sealed class UITransition : UIBase
{
    [Authored] public Animator animator = null!;

    protected override void OnCreate() => EventManager.StartListening<EventArgs>(EventNameTransit.EVENT_TRANSITION_CLOSE_UI, OnClose);

    /// <summary>Called at the end of the hide animation.</summary>
    public void OnCloseComplete() => CloseUI();

    public void OnSFXIn() => AudioControl.Instance.PlaySFX("sfx_ui_transit_in", 1f);

    public void OnSFXOut() => AudioControl.Instance.PlaySFX("sfx_ui_transit_out", 1f);

    /// <summary>
    /// Closing the page here already would cut the animation off.
    /// </summary>
    private void OnClose(EventArgs args) => animator.SetTrigger("OnHide");
}
