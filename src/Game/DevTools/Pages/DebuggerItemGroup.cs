namespace Gridhold;

/// <summary>Every item there is; a tap grants plenty of it.</summary>
public sealed class DebuggerItemGroup : Component
{
    private const int CURRENCY = 999999;
    private const int OTHERS = 500;

    [Authored] private readonly Template itemButtonTemplate = null!;
    [Authored] private readonly SceneObject container = null!;

    public void Init()
    {
        Object.Active = true;
        container.DestroyChildren();
        foreach (ItemData item in GameData.allItem.dictItemData.Values.Where(static item => item.isShow))
        {
            SceneObject button = itemButtonTemplate.Instantiate(container);
            button.Active = true;
            button.Name = item.itemName;
            button.Find("icon")!.GetComponent<Image>()!.Sprite = Assets.Get<Sprite>(item.iconName);
            button.GetComponent<Button>()!.OnClick.Add(() => OnGet(item.itemName));
        }
    }

    private void OnGet(string item)
    {
        OnClose();
        Debugger.Instance.OnCloseDebug();
        int num = item is ConstantItem.COIN or ConstantItem.GEM ? CURRENCY : OTHERS;
        RewardSystem.Instance.OnReward([new() { reward = item, num = num }], RewardViewType.Overlay, null);
    }

    private void OnClose() => Object.Active = false;
}
