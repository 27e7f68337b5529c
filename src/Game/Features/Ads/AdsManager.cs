/*
 * Carries an ad from request to answer, while subclasses decide how it is shown. A rewarded
 * request comes in through OnVideoAd, or through OnVideoAdSkippable, which first offers a ticket
 * if the player has one. The subclass calls Begin, shows its ad and reports to OnAdCompleted or
 * OnAdFailed, which read the callbacks and type that Begin stored. These fields hold one rewarded
 * request, so a newer one replaces it; interstitials keep their own pair.
 */
namespace Gridhold;

/// <summary>The game's one way to rewarded ads and to those between pages.</summary>
public abstract class AdsManager : Singleton<AdsManager>
{
    private const string TICKET = "item_token_ticket_ad";

    protected Action? callbackRewaredSucceed;
    protected Action? callbackRewaredInterrupted;
    protected Action? callbackInterstitialDone;
    protected Action? callbackInterstitialFailed;
    protected AdType selectedAdType;

    /// <summary>This ad has switched the board's input off, and has to switch it on again.</summary>
    protected bool isNeedToDisableInput;

    public void Init() => LoadAD();

    /// <summary>Whoever has a ticket may spend it in place of watching.</summary>
    public void OnVideoAdSkippable(AdData adData, Action? callbackSucceed, Action? callbackInterrupted = null)
    {
        callbackRewaredSucceed = callbackSucceed;
        callbackRewaredInterrupted = callbackInterrupted;
        if (ItemSystem.Instance.GetItemNum(TICKET) < 1)
        {
            OnVideoAd(adData, callbackSucceed, callbackInterrupted);
            return;
        }
        // A ticket pays out by calling callbackSucceed directly once UseItem succeeds. It bypasses
        // OnAdCompleted, so it raises UseItem instead of CompleteAD and isn't counted by CrewHelp.
        // Closing the popup counts as an interruption.
        PopupManager.Instance.OnPopupAdTicket(new PopupAdTicketArgs
        {
            onTicket = () => ItemSystem.Instance.UseItem(TICKET, 1, () =>
            {
                callbackSucceed?.Invoke();
                ActionArgs.Raise(ActionType.UseItem);
            }, callbackInterrupted, "tip/tip_lack_item"),
            onAd = () => OnVideoAd(adData, callbackSucceed, callbackInterrupted),
            onClose = callbackInterrupted,
        });
    }

    public abstract void OnVideoAd(AdData adData, Action? callbackSucceed, Action? callbackInterrupted);

    public abstract void OnInterstitialAd(AdData adData, Action? callbackDone, Action? callbackFailed);

    public bool OnCheckIsInterestitalReady() => true;

    /// <summary>
    /// Callback and type are copied before the reset, so the count, the event and the log still
    /// name this ad when the reward has already begun another.
    /// </summary>
    public void OnAdCompleted(bool isSkip, string provider, double revenue)
    {
        ReleaseInput();
        (Action? reward, AdType adType) = (callbackRewaredSucceed, selectedAdType);
        // The reward may ask for the next ad.
        ResetRewaredAd();
        CrewHelp.Count(adType);
        reward?.Invoke();
        EventManager.TriggerEvent(EventNameAction.EVENT_ON_ACTION, new ActionArgs { action = ActionType.CompleteAD, target = adType.ToString() });
        Log.Info($"=== OnAdCompleted:{provider}__{adType} ===");
    }

    public void OnAdFailed()
    {
        ReleaseInput();
        callbackRewaredInterrupted?.Invoke();
        TipManager.Instance.OnTip(LocalizationUtility.GetLocalization("tip/ad_fail"));
        Log.Info($"=== OnAdFailed:{selectedAdType} ===");
    }

    public void OnAdInterstitialCompleted() => End(callbackInterstitialDone);

    public void OnAdInterstitialFailed() => End(callbackInterstitialFailed);

    public void ResetRewaredAd()
    {
        callbackRewaredSucceed = callbackRewaredInterrupted = null;
        selectedAdType = AdType.None;
    }

    /// <summary>
    /// Called by Init; a subclass with nothing to load ahead, such as DevAdsManager, leaves it
    /// empty.
    /// </summary>
    public virtual void LoadAD() { }

    /// <summary>Takes a request over, and the board out of the player's hands.</summary>
    protected void Begin(AdData adData, Action? callbackSucceed, Action? callbackInterrupted)
    {
        // If the input is already off, the flag stays false and ReleaseInput leaves it off for
        // whoever did that.
        isNeedToDisableInput = !BattleUtil.IsInputDisable;
        if (isNeedToDisableInput) BattleUtil.OnDisableInput();
        (callbackRewaredSucceed, callbackRewaredInterrupted, selectedAdType) = (callbackSucceed, callbackInterrupted, adData.adType);
        Log.Info($"=== {GetType().Name} OnVideoAd:{adData.adType}&&{adData.hvNode} ===");
    }

    private void ReleaseInput()
    {
        if (isNeedToDisableInput) BattleUtil.OnEnableInput();
        isNeedToDisableInput = false;
    }

    /// <summary>
    /// Both fields are cleared before the call, so a callback that asks for the next interstitial
    /// doesn't have its new callbacks wiped.
    /// </summary>
    private void End(Action? callback)
    {
        callbackInterstitialDone = callbackInterstitialFailed = null;
        callback?.Invoke();
    }
}
