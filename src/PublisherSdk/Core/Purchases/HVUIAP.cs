namespace Gridhold.PublisherSdk;

/// <summary>
/// Sells one thing at a time. The store may take its time, or never answer: then the screen is free again after a while, and
/// the purchase stays open until the store reports the product as paid, be it in a later run.
/// </summary>
public sealed partial class HVUIAP : SdkService<HVUIAP>
{
    /// <summary>Seconds that the screen waits for an answer.</summary>
    public const double PATIENCE = 30;

    private (string Product, Action<string> OnAnswer)? asked;

    /// <summary>Was bought by its answer, and will still be reported.</summary>
    private string answered = "";

    /// <summary>Since a purchase went unanswered a bare yes could be meant for that one; only a report names its product.</summary>
    private bool isYesDoubtful;

    /// <summary>A purchase waits for its answer. No other one can start meanwhile.</summary>
    public bool m_IsBuy => asked is not null;

    /// <summary>Where in the game the current purchase began, and with what.</summary>
    public string m_IapNode { get; set; } = "";

    public string m_IapId { get; set; } = "";

    /// <summary>Asks the store to sell a product. The answer is one of the words for purchases; "pending" when it stays open.</summary>
    public void Buy(string product, Action<string> onAnswer)
    {
        if (HelvoSDK.Bridge is null)
        {
            onAnswer(SdkTexts.Failed);
            return;
        }
        asked = (product, onAnswer);
        answered = "";
        HelvoSDK.ShellLoading(true);
        HVUCallback.Instance.AddOneListener(IAP_BUY, OnAnswer);
        HVUInvoke.Instance._IapBuy(product);
        var mine = asked;
        HelvoSDK.After(PATIENCE, () =>
        {
            if (asked != mine) return;
            isYesDoubtful = true;
            End(SdkTexts.Pending);
        });
    }

    private void OnAnswer(string answer)
    {
        HVDEvent.Instance.buyProgress("answer_" + answer);
        if (asked is not { } purchase || (answer == SdkTexts.Yes && isYesDoubtful)) return;
        if (answer == SdkTexts.Yes) answered = purchase.Product;
        End(answer);
    }

    private void End(string answer)
    {
        Action<string> onAnswer = asked!.Value.OnAnswer;
        asked = null;
        HelvoSDK.ShellLoading(false);
        onAnswer(answer);
    }
}
