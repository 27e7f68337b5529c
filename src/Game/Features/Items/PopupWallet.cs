namespace Gridhold;

public sealed class PopupWalletArgs : PopupArgs
{
    /// <summary>The first one is selected.</summary>
    public List<string> tokenList = [];
}

/// <summary>The player's tokens: what each is for, and a way to where it is earned.</summary>
public sealed class PopupWallet : PopupBase
{
    [Authored] private readonly SceneObject container = null!;
    [Authored] private readonly TokenSlotView slotTemplate = null!;
    [Authored] private readonly Label textName = null!;
    [Authored] private readonly Label textInfo = null!;

    public string selectedToken { get; private set; } = "";

    public override void OnOpen<T>(T args)
    {
        base.OnOpen(args);
        List<string> tokens = (args as PopupWalletArgs)!.tokenList;
        selectedToken = tokens[0];
        container.DestroyChildren();
        foreach (string token in tokens) slotTemplate.Clone(container).Init(token, this);
        RefreshUI();
    }

    public void OnSelect(string token)
    {
        foreach (TokenSlotView slot in container.GetComponentsInChildren<TokenSlotView>()) slot.DeSelect();
        selectedToken = token;
        RefreshUI();
    }

    public void RefreshUI()
    {
        if (!GameData.allItem.dictItemData.TryGetValue(selectedToken, out ItemData? item))
        {
            Log.Error($"PopupWallet.RefreshUI: item {selectedToken} not found");
            return;
        }
        textName.Text = LocalizationUtility.GetLocalization(item.displayName);
        textInfo.Text = LocalizationUtility.GetLocalization(item.textSource);
    }

    public void OnJump()
    {
        (FeatureType feature, Action? open) = selectedToken switch
        {
            ConstantItem.ENERGY or ConstantItem.TOKEN_STAR => (FeatureType.Dungeon, () => DungeonSystem.Instance.Open(1)),
            ConstantItem.TOKEN_TAVERN => (FeatureType.Tavern, () => TavernSystem.Instance.Open()),
            ConstantItem.TOKEN_TICKET_AD => (FeatureType.Shop, () => ShopSystem.Instance.Open()),
            _ => (FeatureType.None, (Action?)null),
        };
        if (open is null) Log.Error($"PopupCurrency.OnJump: {selectedToken} not found");
        else if (GlobalFeatureData.CheckIsUnlock(feature)) open();
        else
        {
            TipManager.Instance.OnTip(LocalizationUtility.GetLocalization("generic/locked"));
            return;
        }
        OnClose();
    }
}
