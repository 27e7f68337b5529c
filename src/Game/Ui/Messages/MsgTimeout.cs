namespace Gridhold;

/// <summary>The network didn't answer.</summary>
public sealed class MsgTimeout : MsgBase
{
    public void OnReconnect()
    {
        InitManager.Instance.isTimeOut = false;
        Game.Instance.Restart();
    }

    /// <summary>While the game hasn't started there is nothing to go on with: it starts anew.</summary>
    public void OnContinue()
    {
        if (Game.Instance.CurrentState == GameStates.Init) OnReconnect();
        else OnConfirm();
    }
}
