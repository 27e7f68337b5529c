namespace Gridhold;

/// <summary>The places beside the campaign: those that are open, and the one that opens next.</summary>
public sealed class UIWorld : UIBase
{
    [Authored] private readonly SceneObject cards = null!;

    protected override void OnCreate()
    {
        EventManager.StartListening<UIWorldArgs>(EventNameWorld.EVENT_WORLD_REFRESH_UI, RefreshUI);
        EventManager.StartListening<UIWorldArgs>(EventNameWorld.EVENT_WORLD_CLOSE_UI, CloseUI);
    }

    private void RefreshUI(UIWorldArgs args)
    {
        bool isNextShown = false;
        foreach (FeatureHandler card in cards.GetComponentsInChildren<FeatureHandler>(includeInactive: true))
        {
            bool isOpen = GlobalFeatureData.CheckIsUnlock(card.feature);
            card.Object.Active = isOpen || !isNextShown;
            isNextShown |= !isOpen;
        }
    }

    /// <summary>The dungeons themselves: the other places have cards of their own here.</summary>
    private void OnClickDungeon() => DungeonSystem.Instance.Open(1).Forget();

    private void CloseUI(UIWorldArgs args) => CloseUI();
}
