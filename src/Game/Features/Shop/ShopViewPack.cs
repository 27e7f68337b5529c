/*
 * Draws the packs in four groups by how often they renew. Refresh hands each timed group its
 * countdown, content node and slots; the lasting packs have no timer and depend on the dungeon
 * being unlocked. Each group is emptied and cloned anew from one template, so nothing set on an
 * old slot survives a refresh.
 */
namespace Gridhold;

/// <summary>Packs of the day, the week and the month, and some that are bought once.</summary>
public sealed class ShopViewPack : Component
{
    [Authored] private readonly ShopViewSlot slotTemplate = null!;
    [Authored] private readonly SceneObject groupDailyContent = null!;
    [Authored] private readonly SceneObject groupWeeklyContent = null!;
    [Authored] private readonly SceneObject groupMonthlyContent = null!;
    [Authored] private readonly SceneObject groupLasting = null!;
    [Authored] private readonly SceneObject groupLastingContent = null!;
    [Authored] private readonly TimeViewBase timerDaily = null!;
    [Authored] private readonly TimeViewBase timerWeekly = null!;
    [Authored] private readonly TimeViewBase timerMonthly = null!;

    public void Refresh(UIShopPackArgs args)
    {
        Show(timerDaily, args.dailyTime, groupDailyContent, args.listDailySlotArgs);
        Show(timerWeekly, args.weeklyTime, groupWeeklyContent, args.listWeeklySlotArgs);
        Show(timerMonthly, args.monthlyTime, groupMonthlyContent, args.listMonthlySlotArgs);
        // Formations are of use once there are fights between teams.
        groupLasting.Active = groupLastingContent.Active = GlobalFeatureData.CheckIsUnlock(FeatureType.Dungeon);
        // Filled even while the group is hidden, so its content is ready whenever the group is
        // shown.
        Show(groupLastingContent, args.listLastingSlotArgs);
    }

    /// <summary>
    /// Takes seconds left, as ShopSystem measured them just before sending the event.
    /// </summary>
    private void Show(TimeViewBase timer, int time, SceneObject content, List<UIShopSlotArgs> slots)
    {
        timer.Refresh(time, null);
        Show(content, slots);
    }

    private void Show(SceneObject content, List<UIShopSlotArgs> slots)
    {
        // Refresh runs on each visit to the tab and after purchases, so without this the packs
        // would appear twice.
        content.DestroyChildren();
        foreach (UIShopSlotArgs slot in slots) slotTemplate.Clone(content).Init(slot, null, false);
    }
}
