namespace Gridhold;

/// <summary>A dialog above the pages. Made anew for each request and gone a second after it closes.</summary>
public class PopupBase : Component
{
    private const float SecondsToDestroy = 1f;

    public Action? closeCallBack;

    public virtual void OnOpen<T>(T args) where T : PopupArgs => Object.Active = true;

    public virtual void OnClose()
    {
        Object.Active = false;
        EventManager.TriggerEvent(GPTriggerEventName.EVENT_UI_CLOSED);
        Object.Destroy(SecondsToDestroy);
        closeCallBack?.Invoke();
        if (Game.Instance.CurrentState == GameStates.Home) ActionArgs.Raise(ActionType.OnBackToLobby);
    }

    public virtual void SetCloseCallBack(Action? action) => closeCallBack = action;
}
