using System.Collections;

namespace Gridhold;

/// <summary>The page of the relics: all of them by rarity, and a closer look at one.</summary>
public sealed class UIRelic : UIBase
{
    [Authored] private readonly RelicRarityCom rarityTemplate = null!;
    [Authored] private readonly SceneObject rectContent = null!;
    [Authored] private readonly RelicInfo relicInfo = null!;
    [Authored] private readonly ScrollView scrollRect = null!;

    protected override void OnCreate()
    {
        EventManager.StartListening<UIRelicArgs>(EventNameRelic.EVENT_RELIC_REFRESH_UI, RefreshUI);
        EventManager.StartListening<RelicSlotViewArgs>(EventNameRelic.EVENT_RELIC_REFRESH_INFO, RefreshInfo);
        EventManager.StartListening<RelicSlotViewArgs>(EventNameRelic.EVENT_RELIC_REFRESH_STARUP, RefreshStarUp);
    }

    /// <summary>Off to where the shards are, with a way back.</summary>
    public void OnFind()
    {
        CloseUI();
        LootSystem.Instance.Open(true);
    }

    private void RefreshUI(UIRelicArgs args)
    {
        relicInfo.Object.Active = false;
        rectContent.DestroyChildren();
        foreach ((Rarity rarity, List<RelicSlotViewArgs> list) in args.dictRelicSlotViewArgs) rarityTemplate.Clone(rectContent).Init(rarity, list);
        if (args.needRefresh) StartRoutine(ScrollToStart());
    }

    /// <summary>To the top, unless something waits to be unlocked or raised farther down.</summary>
    private IEnumerator ScrollToStart()
    {
        yield return null;
        if (rectContent.GetComponentsInChildren<RelicSlot>().FirstOrDefault(static slot => slot.Object.Active && slot.slotArgs.isReady) is { } ready) scrollRect.Reveal(ready.Object);
        else scrollRect.NormalizedPosition = new Vector2(0f, 1f);
    }

    private void RefreshInfo(RelicSlotViewArgs args)
    {
        relicInfo.Object.Active = true;
        relicInfo.Init(args);
    }

    private void RefreshStarUp(RelicSlotViewArgs args) => relicInfo.OnStarUp();

    private void OnClose() => CloseUI();
}
