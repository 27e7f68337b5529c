namespace Gridhold.PublisherSdk;

/// <summary>
/// Sells one thing at a time. The store may take its time, or never answer: then the screen is free again after a while, and
/// the purchase stays open until the store reports the product as paid, be it in a later run.
/// </summary>
public sealed partial class HVUIAP : SdkService<HVUIAP>
{
    /// <summary>Real seconds that the screen waits for an answer.</summary>
    public const double PATIENCE = 30;

    private Purchase? asked;

    /// <summary>The product of a purchase that was settled, but will still be reported as paid.</summary>
    private string unreported = "";

    /// <summary>Once a purchase went unanswered, a bare yes could be meant for it. Only a report names its product.</summary>
    private bool isYesDoubtful;

    /// <summary>A purchase waits for its answer. No other one can start meanwhile.</summary>
    public bool m_IsBuy => asked is not null;

    /// <summary>Where in the game the current purchase began, and with what.</summary>
    public string m_IapNode { get; set; } = "";

    public string m_IapId { get; set; } = "";

    private static HVDUserData Data => HVDUserData.GetInstance();

    /// <summary>Listens to what the store reports by itself.</summary>
    public void Init()
    {
        HVUCallback registry = HVUCallback.Instance;
        registry.AddListener(EV_IAP_SUCCESS, HelvoSDK.OnPurchaseReport);
        registry.AddListener(IAP_GET_VALID_SUB, HelvoSDK.OnSubscriptionReport);
        registry.AddListener(HCode.EV_AD_IAP_VALUE, HelvoSDK.OnRevenue);
        registry.AddListener(EV_CATCH_SUBSCRIPED, OnSubscribed);
        registry.AddListener(EV_CATCH_MISSING_ORDER, product =>
        {
            if (OnPaid(product)) unreported = product;
        });
    }

    /// <summary>Asks the store to sell a product. It answers with one of the words for purchases: "pending" leaves it open.</summary>
    /// <param name="item">What is given for it, should the payment only come through when nobody waits any more.</param>
    public void Buy(string product, string item, Action<string> onAnswer)
    {
        if (HelvoSDK.Bridge is null)
        {
            onAnswer(SdkTexts.Failed);
            return;
        }
        var purchase = new Purchase(new HVSKeySValueModel(product, item), onAnswer);
        asked = purchase;
        unreported = "";
        // Noted before the store is asked: the game may end at any moment.
        Data.m_List_MissingOrder.Add(purchase.Order);
        Data.Save();
        HelvoSDK.ShellLoading(true);
        HVUCallback.Instance.AddOneListener(IAP_BUY, OnAnswer);
        HVUInvoke.Instance._IapBuy(product);
        HelvoSDK.After(PATIENCE, () =>
        {
            if (asked != purchase || purchase.IsPlayerAsked) return;
            isYesDoubtful = true;
            End(SdkTexts.Pending);
        });
    }

    /// <summary>The store reports a product as paid, whether somebody waits for it or not.</summary>
    /// <returns>True when an open purchase was settled with it.</returns>
    public bool OnPaid(string product)
    {
        if (asked?.Order.key == product)
        {
            End(SdkTexts.Yes);
            return true;
        }
        if (unreported == product)
        {
            unreported = "";
            return false;
        }
        if (Data.m_List_MissingOrder.Find(order => order.key == product) is not { } late) return false;
        Data.m_List_MissingOrder.Remove(late);
        ApplyLasting(product);
        Data.m_List_PaidOrder.Add(late.value);
        HelvoSDK.GivePaid();
        return true;
    }

    private void OnAnswer(string answer)
    {
        HVDEvent.Instance.buyProgress("answer_" + answer);
        if (asked is not { } purchase || (answer == SdkTexts.Yes && isYesDoubtful)) return;
        if (answer == SdkTexts.Asking)
        {
            purchase.IsPlayerAsked = true;
            return;
        }
        if (answer == SdkTexts.Yes) unreported = purchase.Order.key;
        End(answer);
    }

    private void End(string answer)
    {
        Purchase purchase = asked!;
        asked = null;
        HelvoSDK.ShellLoading(false);
        // A refusal, too, could be meant for an earlier purchase. Then this one may still be paid.
        if (answer == SdkTexts.Yes || (answer != SdkTexts.Pending && !isYesDoubtful)) Data.m_List_MissingOrder.Remove(purchase.Order);
        if (answer == SdkTexts.Yes) ApplyLasting(purchase.Order.key);
        purchase.OnAnswer(answer);
        Data.Save();
    }

    private sealed record Purchase(HVSKeySValueModel Order, Action<string> OnAnswer)
    {
        /// <summary>The store is there, and the player may take all the time there is.</summary>
        public bool IsPlayerAsked { get; set; }
    }
}
