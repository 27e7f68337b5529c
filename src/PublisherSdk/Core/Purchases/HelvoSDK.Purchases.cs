using System.Globalization;
using System.Runtime.CompilerServices;

namespace Gridhold.PublisherSdk;

/// <summary>Buying with money. The game names a price and a kind; the strategy knows the product that the store has for it.</summary>
public sealed partial class HelvoSDK
{
    private const string CURRENCY_SIGN = "$";

    /// <summary>Stands before a game's own words that could be taken for an offer of the live operations.</summary>
    private const char OWN = '=';

    /// <summary>
    /// Buys a product. <see cref="HVResultIapType.pending"/> means that it may still be paid: then
    /// <see cref="IapLateListener"/> hears of it. While another purchase waits for its answer, nothing happens.
    /// </summary>
    /// <param name="item">What the game gives for it, in the game's own words; left out, it is the store's name of the product.</param>
    public static void IapBuy(string price, string type, onIAPCallback? callback, string? item = null) =>
        Buy(price, type, callback, item is ['{' or OWN, ..] ? OWN + item : item);

    /// <summary>The same for a game that only wants to know whether it has been paid.</summary>
    [OverloadResolutionPriority(-1)]
    public static void IapBuy(string price, string type, onBoolCallback? callback, string? item = null) =>
        IapBuy(price, type, (HVResultIapType result) => callback?.Invoke(result == HVResultIapType.completed), item);

    /// <param name="item">What is given for it. An offer of the live operations stands there as JSON.</param>
    internal static void Buy(string price, string type, onIAPCallback? callback, string? item)
    {
        HVUIAP iap = HVUIAP.Instance;
        if (iap.m_IsBuy) return;
        if (price.Length == 0 || type.Length == 0)
        {
            HVLog.Log_Warning("A purchase needs a price and a type: ", price, " ", type);
            return;
        }
        if (IsForbidden(HVUtil.ParseFloat(price)))
        {
            CallBack?.Invoke(EV_ANTI, SdkTexts.No);
            callback?.Invoke(HVResultIapType.failed);
            return;
        }
        if (HVOPStrategy.Instance.GetBuyID(type, price) is not { Length: > 0 } product)
        {
            HVLog.Log_Warning("There is no product for ", type, " ", price);
            callback?.Invoke(HVResultIapType.failed);
            return;
        }
        iap.Buy(product, item ?? product, answer => callback?.Invoke(answer switch
        {
            SdkTexts.Yes => HVResultIapType.completed,
            SdkTexts.Pending => HVResultIapType.pending,
            SdkTexts.Canceled => HVResultIapType.canceled,
            SdkTexts.Failed => HVResultIapType.failed,
            _ => HVResultIapType.error,
        }));
    }

    /// <summary>
    /// Hears what has been paid for after all, in this run or in an earlier one, and has to give it and to save at once. It is
    /// told each item once. Without a listener, what is paid waits for the next one.
    /// </summary>
    public static void IapLateListener(onStrCallback? listener)
    {
        State.Instance.LatePurchaseListener = listener;
        GivePaid();
    }

    /// <summary>Gives back what was bought for good.</summary>
    public static void IapRestore(onBoolCallback? callback)
    {
        HVUCallback.Instance.AddOnce(IAP_RESTORE, answer =>
        {
            foreach (string product in answer.Split('|')) HVUIAP.ApplyLasting(product);
            callback?.Invoke(true);
        });
        HVUInvoke.Instance._IapRestore();
    }

    /// <summary>Prepares the one store that wants its page for ratings to be loaded first.</summary>
    public static void IapLoadReview()
    {
        if (UTIsRustore()) OnceOffersBegin(static () => Take(LiveOpsNodes.Review)?.ActionClick());
    }

    /// <summary>The price in the player's currency, or in dollars where the store has none.</summary>
    /// <param name="parity">Another price in dollars, to be shown in the same currency.</param>
    public static HVSeri_IAPPrice IapGetPrice(string price, string type, float parity)
    {
        string shown = HVUInvoke.Instance._IapGetPrice(HVOPStrategy.Instance.GetBuyID(type, price) ?? SdkTexts.None);
        if (shown.Length > 0 && UTIsRustore()) return new HVSeri_IAPPrice(shown, shown);
        if (HVUtil.GetPriceSplit(shown) is not [var currency, var amount])
        {
            return new HVSeri_IAPPrice(CURRENCY_SIGN + price, CURRENCY_SIGN + parity.ToString(CultureInfo.InvariantCulture));
        }
        float rate = HVUtil.ParseFloat(price) is > 0 and var dollars ? HVUtil.ParseFloat(amount) / dollars : 0f;
        return new HVSeri_IAPPrice(
            shown.StartsWith("US", StringComparison.Ordinal) ? shown[2..] : shown,
            currency + HVUtil.GetPriceByFloat(rate * parity).ToString(CultureInfo.InvariantCulture));
    }

    /// <summary>When the subscription ends, or nothing.</summary>
    public static string IapSubExpiryTime() =>
        IapSubExpiryTimeMillis() is > 0 and var end ? HVUTime.TimestampToDateString(end / 1000) : SdkTexts.None;

    public static long IapSubExpiryTimeMillis() => UserStatusSub() ? Data.m_Obj_Valid_Sub.ExpiryTimeMillis : 0;

    public static void SetTagByActionBuy(string id) => HVOPersona.Instance.SetOPSTAG(id, HVOPersona.Bought);

    public static void SetTagByActionShowOver(string id) => HVOPersona.Instance.SetOPSTAG(id, HVOPersona.ShownOver);

    /// <summary>Gives what was paid late. Offers of the live operations give themselves, the rest waits for the game.</summary>
    internal static void GivePaid()
    {
        List<string> paid = Data.m_List_PaidOrder;
        foreach (string item in paid.ToArray())
        {
            if (item.StartsWith('{')) HVUIAP.Instance.IapDone(item, null, null);
            else if (State.Instance.LatePurchaseListener is { } listener) listener(item is [OWN, .. var words] ? words : item);
            else continue;
            paid.Remove(item);
        }
        Data.Save();
    }
}
