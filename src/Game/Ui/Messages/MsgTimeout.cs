namespace Gridhold;

public sealed class MsgTimeout : MsgBase
{
    public void OnReconnect()
    {
        Game.Instance.Restart().Forget();
        InitManager.isTimeOut = false;
    }

    public void OnContinue() => OnConfirm();
}
