namespace Gridhold;

/// <summary>The page of the side modes. Its entrances look after themselves.</summary>
public sealed class UIWorld : UIBase
{
    protected override void OnCreate() => EventManager.StartListening<UIWorldArgs>(EventNameWorld.EVENT_WORLD_CLOSE_UI, CloseUI);

    private void CloseUI(UIWorldArgs args) => CloseUI();
}
