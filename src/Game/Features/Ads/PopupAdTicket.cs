/*
 * Lets the player choose between a ticket and the ad, and acts on the choice only after the popup
 * has closed. OnOpen presets the answer to onClose; OnTicket and OnAds replace it, then go through
 * OnClose, which calls it.
 */
namespace Gridhold;

public sealed class PopupAdTicketArgs : PopupArgs
{
    public Action? onAd;
    public Action? onTicket;
    public Action? onClose;
}

/// <summary>A ticket, or the ad?</summary>
public sealed class PopupAdTicket : PopupBase
{
    [Authored] private readonly Label textTicket = null!;

    private PopupAdTicketArgs popupAdTicketArgs = new();
    private Action? answer;
    private bool isNeedToDisableInput;

    public override void OnOpen<T>(T args)
    {
        base.OnOpen(args);
        popupAdTicketArgs = args as PopupAdTicketArgs ?? popupAdTicketArgs;
        answer = popupAdTicketArgs.onClose;
        textTicket.Text = $"x{ItemSystem.Instance.GetItemNum(ConstantItem.TOKEN_TICKET_AD)}";
        isNeedToDisableInput = !BattleUtil.IsInputDisable;
        if (isNeedToDisableInput) BattleUtil.OnDisableInput();
    }

    public void OnTicket()
    {
        answer = popupAdTicketArgs.onTicket;
        OnClose();
    }

    public void OnAds()
    {
        answer = popupAdTicketArgs.onAd;
        OnClose();
    }

    /// <summary>Closed without an answer, it means neither.</summary>
    public override void OnClose()
    {
        // Undone before the answer runs, so an ad begun by onAd meets the input as it was before
        // the popup and takes its own hold.
        if (isNeedToDisableInput) BattleUtil.OnEnableInput();
        base.OnClose();
        answer?.Invoke();
    }
}
