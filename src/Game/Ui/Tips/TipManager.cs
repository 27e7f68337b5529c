namespace Gridhold;

/// <summary>Short notes to the player.</summary>
public sealed class TipManager : Singleton<TipManager>
{
    public void Init() { }

    public void OnTip(string content) => Raise(new UITipArgs { tipType = TipType.Text, textTip = content });

    public void OnTipUnlock(string textContent) => Raise(new UITipArgs { tipType = TipType.Unlock, textTip = textContent });

    private static void Raise(UITipArgs args) => EventManager.TriggerEvent(EventNameTip.EVENT_TIP_ON_UI, args);
}
