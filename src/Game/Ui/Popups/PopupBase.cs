namespace Gridhold;

/// <summary>A dialog above the pages. Made anew for each request and gone a second after it closes.</summary>
public class PopupBase : Component
{
    private const float SecondsToDestroy = 1f;

    public Action? closeCallBack;

    /// <summary>For whoever comes back from a purchase or a reward: a closed popup has lost its contents and lives on for a moment.</summary>
    protected bool IsOpen => Alive(this) && Object.Active;

    public virtual void OnOpen<T>(T args) where T : PopupArgs => Object.Active = true;

    public virtual void OnClose()
    {
        if (!Object.Active) return;
        FadeOut();
        Object.Active = false;
        EventManager.TriggerEvent(GPTriggerEventName.EVENT_UI_CLOSED);
        Object.Destroy(SecondsToDestroy);
        closeCallBack?.Invoke();
        UIBase.ReportBackToLobby();
    }

    public virtual void SetCloseCallBack(Action? action) => closeCallBack = action;

    /// <summary>The popup is gone at once; only what was seen of it fades.</summary>
    private void FadeOut()
    {
        if (!Object.ActiveInHierarchy) return;
        var picture = new SceneObject(Object.Name, UIMain.Instance.groupLeaving);
        picture.AddRect().Stretch();
        foreach (SceneObject child in Object.Children.ToArray()) child.SetParent(picture);
        PageFade.Out(picture, picture.Destroy);
    }
}
