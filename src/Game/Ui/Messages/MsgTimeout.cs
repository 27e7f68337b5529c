namespace Gridhold;

/// <summary>The network didn't answer.</summary>
public sealed class MsgTimeout : MsgBase
{
    public void OnReconnect()
    {
        InitManager.Instance.isTimeOut = false;
        Game.Instance.Restart();
    }

    /// <summary>Under the loading page there is nothing to go on with: the game starts anew.</summary>
    public void OnContinue()
    {
        if (UILanding.Exists) OnReconnect();
        else OnConfirm();
    }
}
