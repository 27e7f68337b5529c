/*
 * Draws a relic's card from its slot args and passes clicks to RelicSystem. Locked cards show
 * shard progress, the others their stars. The card doesn't follow later changes to the args by
 * itself: UIRelic clones new cards when the page refreshes.
 */
using System.Globalization;

namespace Gridhold;

/// <summary>The card of a relic.</summary>
public sealed class RelicSlot : Component
{
    [Authored] private readonly Image icon = null!;
    [Authored] private readonly Image imgBg = null!;
    [Authored] private readonly SlicedBar fillBar = null!;
    [Authored] private readonly Label textPro = null!;
    [Authored] private readonly Label textName = null!;
    [Authored] private readonly SceneObject objNew = null!;
    [Authored] private readonly SceneObject objLock = null!;
    [Authored] private readonly SceneObject objUnlock = null!;
    [Authored] private readonly SceneObject objUnlockable = null!;
    [Authored] private readonly SceneObject objPin = null!;
    [Authored] private readonly RelicStar relicStar = null!;

    /// <summary>
    /// Shared with RelicSystem; UIRelic also reads it to find the first ready card to scroll to.
    /// </summary>
    public RelicSlotViewArgs slotArgs { get; private set; } = null!;

    public void Init(RelicSlotViewArgs args)
    {
        slotArgs = args;
        RelicData relic = args.relicData;
        GameAssetsManager.Instance.AssignIcon(relic.relicName, icon);
        GameAssetsManager.Instance.AssignSpriteUI(RelicLooks.Slot(relic.rarity), imgBg);
        objLock.Active = args.isLocked;
        objUnlock.Active = !args.isLocked;
        objUnlockable.Active = args.isLocked && args.isReady;
        // Ready covers both cases, an unlock and a next star, while objUnlockable stands for the
        // unlock alone.
        objPin.Active = args.isReady;
        objNew.Active = args.isNew;
        textName.Text = LocalizationUtility.GetLocalization(relic.displayName);
        if (args.isLocked)
        {
            // Nothing here sets the tint back; an unlocked relic gets a fresh card.
            icon.Color = new Rgba(0.45f, 0.42f, 0.6f);
            textPro.Text = string.Create(CultureInfo.InvariantCulture, $"{args.count}/{args.needCount}");
            fillBar.OnSetFill(Math.Min(1f, (float)args.count / args.needCount));
        }
        else relicStar.Init(args.star);
    }

    /// <summary>
    /// The callback runs only if the relic was new, and hides the badge without rebuilding the
    /// page.
    /// </summary>
    private void OnClickSlot() => RelicSystem.Instance.OnClickSlot(slotArgs, () => objNew.Active = false);
}
