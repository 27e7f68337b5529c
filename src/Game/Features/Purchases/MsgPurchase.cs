namespace Gridhold;

public sealed class MsgPurchaseArgs : MsgArgs
{
    public Action<bool>? onAnswer;
}

/// <summary>Stands where a store would ask for money. Here nothing is charged, and it says so.</summary>
public sealed class MsgPurchase : MsgBase
{
    [Authored] private readonly Label textContent = null!;

    private Action<bool>? onAnswer;

    /// <param name="product">The store's name of the product.</param>
    public static void Show(string product, Action<bool> onAnswer) => MessageManager.Instance.OnShowMessage(new MsgPurchaseArgs
    {
        target = "msg_purchase",
        content = LocalizationUtility.GetLocalization("msg/purchase/info", $"${HVOPStrategy.Instance.GetIapModel(product)?.PRICE}"),
        onAnswer = onAnswer,
    });

    public override void Init(MsgArgs args)
    {
        base.Init(args);
        textContent.Text = args.content;
        onAnswer = (args as MsgPurchaseArgs)?.onAnswer;
    }

    public override void OnConfirm() => Answer(true);

    private void OnCancel() => Answer(false);

    private void Answer(bool isBought)
    {
        OnClose();
        onAnswer?.Invoke(isBought);
    }
}
