/*
 * Steps through the popups of a BatchPopupArgs, each loaded into popupContainer in place of the
 * last. OnOpen makes one tab per entry and shows the first; OnNextPopup and OnPrevPopup go through
 * Step to OnPopup, which does the swap.
 */
namespace Gridhold;

/// <summary>Shows several popups one at a time inside one frame. Closing the inner one closes all.</summary>
public sealed class BatchPopup : PopupBase
{
    [Authored] public SceneObject popupContainer = null!;
    [Authored] public SceneObject tabContainer = null!;
    [Authored] public SceneObject tab = null!;

    public BatchPopupArgs batchPopupArgs = null!;
    public List<BatchPopupTabView> listTabView = [];
    public int currentIndex = -1;

    public override void OnOpen<T>(T args)
    {
        base.OnOpen(args);
        // The args have to be a BatchPopupArgs with at least one entry, as index 0 is opened
        // without asking.
        batchPopupArgs = (args as BatchPopupArgs)!;
        tabContainer.DestroyChildren();
        foreach (PopupArgs _ in batchPopupArgs.listPopupArgs)
        {
            listTabView.Add(tab.Clone(tabContainer).GetComponent<BatchPopupTabView>()!);
        }
        OnPopup(0).Forget();
    }

    public void OnNextPopup() => Step(1);

    public void OnPrevPopup() => Step(-1);

    /// <summary>
    /// The clamp stops at both ends: with 3 popups and index 2, a step forward gives 3, clamped to
    /// 2, and OnPopup returns at once.
    /// </summary>
    private void Step(int by) =>
        OnPopup(Math.Clamp(currentIndex + by, 0, batchPopupArgs.listPopupArgs.Count - 1)).Forget();

    private async Task OnPopup(int index)
    {
        if (index == currentIndex) return;
        currentIndex = index;
        popupContainer.DestroyChildren();
        PopupArgs args = batchPopupArgs.listPopupArgs[index];
        Template template = await GameAssets.GetPrefabAsync(args.target)
            ?? throw new InvalidOperationException($"no template found for {args.target}");
        SceneObject popup = template.Instantiate(popupContainer);
        popup.Name = args.target;
        PopupBase inner = popup.GetComponent<PopupBase>()!;
        inner.OnOpen(args);
        inner.SetCloseCallBack(OnClose);
        for (int i = 0; i < listTabView.Count; i++) listTabView[i].SetTabOn(i == index);
    }
}
