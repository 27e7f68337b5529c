namespace Gridhold;

/// <summary>
/// A page. It subscribes to the events that fill it when it is created, because the system that opens it raises them
/// straight after placing it.
/// </summary>
public class UIBase : Component
{
    public Action? callbackClose;

    public void CloseUI()
    {
        Action? callback = callbackClose;
        callbackClose = null;
        callback?.Invoke();
        UIMain.Instance.CloseUI(Object);
        HeaderControl.OnCloseUIHideHub(Object.Name);
        ReportBackToLobby();
    }

    /// <summary>Something in front of the home screen has closed. Whatever closes while the game starts anew reports nothing.</summary>
    internal static void ReportBackToLobby()
    {
        if (Game.Exists && Game.Instance.CurrentState == GameStates.Home) ActionArgs.Raise(ActionType.OnBackToLobby);
    }
}
