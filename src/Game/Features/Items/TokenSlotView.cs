/*
 * Shows one token with its frame and count, and passes taps to the wallet that made it. The wallet
 * keeps the selection; the slot only shows the mark.
 */
namespace Gridhold;

/// <summary>A token in the wallet.</summary>
public sealed class TokenSlotView : Component
{
    [Authored] private readonly Image icon = null!;
    [Authored] private readonly Image imgFrame = null!;
    [Authored] private readonly Label textNum = null!;
    [Authored] private readonly SceneObject objSelect = null!;

    private PopupWallet instance = null!;
    private string tokenName = "";

    public void Init(string token, PopupWallet instance)
    {
        // Both are kept before the lookup, so a tap still reaches the wallet when the token is
        // unknown.
        this.instance = instance;
        tokenName = token;
        if (!GameData.allItem.dictItemData.TryGetValue(token, out ItemData? item))
        {
            Log.Error($"TokenSlotView.Init: token {token} not found");
            return;
        }
        GameAssetsManager.Instance.AssignIcon(item.itemName, icon);
        GameAssetsManager.Instance.AssignSpriteUI(Utility.GetRarityFrameName(item.rarity), imgFrame);
        // Read once, so a later change shows only after another Init.
        textNum.SetNumber(ItemSystem.Instance.GetItemNum(token));
        objSelect.Active = instance.selectedToken == token;
    }

    public void OnSelect()
    {
        instance.OnSelect(tokenName);
        // Must follow the wallet's OnSelect, which clears the marks of all slots, this one
        // included.
        objSelect.Active = true;
    }

    public void DeSelect() => objSelect.Active = false;
}
