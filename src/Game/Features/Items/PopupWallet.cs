/*
 * Leaves out tokens that have no source yet and aren't held, then makes a slot for each of the
 * rest. selectedToken ties the parts together: the slots compare themselves with it when they are
 * made, a tapped slot changes it through OnSelect, and RefreshUI and OnJump work on it.
 */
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
    [Authored] private readonly SceneObject objGo = null!;
    [Authored] private readonly SceneObject objComing = null!;

    public string selectedToken { get; private set; } = "";

    public override void OnOpen<T>(T args)
    {
        base.OnOpen(args);
        // What can't be had yet would only raise questions.
        List<string> tokens = (args as PopupWalletArgs)!.tokenList.FindAll(static token => ItemSource.IsThere(token) || ItemSystem.Instance.GetItemNum(token) > 0);
        // Set before the slots are made, because TokenSlotView.Init reads it to decide which one
        // is marked.
        selectedToken = tokens[0];
        container.DestroyChildren();
        foreach (string token in tokens) slotTemplate.Clone(container).Init(token, this);
        RefreshUI();
    }

    public void OnSelect(string token)
    {
        // Unmarks every slot, the tapped one too. That one marks itself once this method has
        // returned.
        foreach (TokenSlotView slot in container.GetComponentsInChildren<TokenSlotView>()) slot.DeSelect();
        selectedToken = token;
        RefreshUI();
    }

    public void RefreshUI()
    {
        // For an unknown token the texts and both objects stay as they were.
        if (!GameData.allItem.dictItemData.TryGetValue(selectedToken, out ItemData? item))
        {
            Log.Error($"PopupWallet.RefreshUI: item {selectedToken} not found");
            return;
        }
        textName.Text = LocalizationUtility.GetLocalization(item.displayName);
        textInfo.Text = ItemSource.GetText(selectedToken);
        objGo.Active = ItemSource.IsThere(selectedToken);
        // The opposite of objGo, so exactly one of the two shows.
        objComing.Active = !objGo.Active;
    }

    public void OnJump()
    {
        // The wallet stays open when the token leads nowhere.
        if (ItemSource.TryGo(selectedToken)) OnClose();
    }
}
