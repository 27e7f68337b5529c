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

    /// <param name="price">In dollars.</param>
    public static void Show(string price, Action<bool> onAnswer) => MessageManager.Instance.OnShowMessage(new MsgPurchaseArgs
    {
        target = "msg_purchase",
        content = LocalizationUtility.GetLocalization("msg/purchase/info", "$" + IAPControl.Written(price)),
        onAnswer = onAnswer,
    });

    public override void Init(MsgArgs args)
    {
        base.Init(args);
        textContent.Text = args.content;
        onAnswer = (args as MsgPurchaseArgs)?.onAnswer;
    }

    public override void OnConfirm() => Answer(true);

    /// <summary>Whoever waits for the answer gets one, also when the game begins anew.</summary>
    protected override void OnDestroy() => Answer(false);

    private void OnCancel() => Answer(false);

    private void Answer(bool isBought)
    {
        Action<bool>? answer = onAnswer;
        onAnswer = null;
        OnClose();
        answer?.Invoke(isBought);
    }
}
