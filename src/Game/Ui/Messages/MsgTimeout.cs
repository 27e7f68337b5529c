namespace Gridhold;

/// <summary>The network didn't answer at the start. There is nothing to go on with, so the game starts anew.</summary>
public sealed class MsgTimeout : MsgBase
{
    public void OnReconnect()
    {
        InitManager.Instance.isTimeOut = false;
        Game.Instance.Restart();
    }
}
