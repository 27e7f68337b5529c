/*
 * Shows one text of the archives, or the notice that it is locked. The arrows do not change the
 * view themselves: they ask ArchivesSystem, whose event leads UIArchives to call Init again with
 * the neighbouring text.
 */
namespace Gridhold;

/// <summary>The reader. Its arrows also pass texts that are still closed.</summary>
public sealed class ArchivesInfo : Component
{
    [Authored] private readonly Label textTitle = null!;
    [Authored] private readonly Label textContent = null!;
    [Authored] private readonly Label textLock = null!;
    [Authored] private readonly Image icon = null!;
    [Authored] private readonly SceneObject objOpen = null!;
    [Authored] private readonly SceneObject objLeft = null!;
    [Authored] private readonly SceneObject objRight = null!;
    [Authored] private readonly SceneObject objLock = null!;

    public void Init(ArchivesItemArgs args)
    {
        objLeft.Active = !args.isBegin;
        objRight.Active = !args.isEnd;
        objLock.Active = !args.isUnlock;
        objOpen.Active = args.isUnlock;
        textTitle.Text = LocalizationUtility.GetLocalization(args.archivesArgs.archiveTitle);
        textLock.Text = args.archivesArgs.GetLockText();
        // A closed text gets its title and lock notice only. Content and icon keep what the last
        // open text put there, while objOpen is inactive.
        if (!args.isUnlock) return;
        textContent.Text = LocalizationUtility.GetLocalization(args.archivesArgs.archiveContent);
        GameAssetsManager.Instance.AssignIcon(args.archivesArgs._icon, icon);
    }

    private void OnClickLeft() => ArchivesSystem.Instance.OnClickLeft();

    private void OnClickRight() => ArchivesSystem.Instance.OnClickRight();

    private void OnClose() => Object.Active = false;
}
