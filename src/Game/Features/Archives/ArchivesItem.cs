/*
 * Draws one row of the list and passes a click on to ArchivesSystem. Init has to come first,
 * because the pin and the click both read the args it stores.
 */
namespace Gridhold;

/// <summary>A text in the list. One that is still closed tells which level opens it.</summary>
public sealed class ArchivesItem : Component
{
    [Authored] private readonly Label textName = null!;
    [Authored] private readonly Label textLock = null!;
    [Authored] private readonly SceneObject objOpen = null!;
    [Authored] private readonly SceneObject objLock = null!;
    [Authored] private readonly SceneObject objPin = null!;

    private ArchivesItemArgs args = null!;
    private int itemIndex;

    public void Init(int itemIndex, ArchivesItemArgs args)
    {
        (this.itemIndex, this.args) = (itemIndex, args);
        textName.Text = LocalizationUtility.GetLocalization(args.archivesArgs.archiveTitle);
        textLock.Text = args.archivesArgs.GetLockText();
        textLock.Object.Active = !args.isUnlock;
        objLock.Active = !args.isUnlock;
        objOpen.Active = args.isUnlock;
        RefreshPin();
    }

    /// <summary>
    /// Reads the shared args afresh, so the pin goes out once ArchivesSystem.OpenInfo has cleared
    /// isNew on the same object.
    /// </summary>
    public void RefreshPin() => objPin.Active = args.isNew;

    private void OnClickItem()
    {
        // itemIndex is the row's place in the list shown, which is what OpenInfo expects.
        if (args.isUnlock) ArchivesSystem.Instance.OpenInfo(itemIndex);
        else TipManager.Instance.OnTip(textLock.Text);
    }
}
