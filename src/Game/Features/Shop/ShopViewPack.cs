namespace Gridhold;

/// <summary>Packs of the day, the week and the month.</summary>
public sealed class ShopViewPack : Component
{
    [Authored] private readonly ShopViewSlot slotTemplate = null!;
    [Authored] private readonly SceneObject groupDailyContent = null!;
    [Authored] private readonly SceneObject groupWeeklyContent = null!;
    [Authored] private readonly SceneObject groupMonthlyContent = null!;
    [Authored] private readonly TimeViewBase timerDaily = null!;
    [Authored] private readonly TimeViewBase timerWeekly = null!;
    [Authored] private readonly TimeViewBase timerMonthly = null!;

    public void Refresh(UIShopPackArgs args)
    {
        Show(timerDaily, args.dailyTime, groupDailyContent, args.listDailySlotArgs);
        Show(timerWeekly, args.weeklyTime, groupWeeklyContent, args.listWeeklySlotArgs);
        Show(timerMonthly, args.monthlyTime, groupMonthlyContent, args.listMonthlySlotArgs);
    }

    private void Show(TimeViewBase timer, int time, SceneObject content, List<UIShopSlotArgs> slots)
    {
        timer.Refresh(time, null);
        content.DestroyChildren();
        foreach (UIShopSlotArgs slot in slots) slotTemplate.Clone(content).Init(slot, null, false);
    }
}
