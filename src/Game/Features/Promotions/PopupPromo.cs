/*
 * Pages through the live promotions of one type. OnOpen copies their names and picks the one to
 * show first, the arrows move the index, and each move calls RefreshUI, which subclasses extend to
 * draw the goods. PromoName and Row read at the current index, so the list must not be empty.
 */
namespace Gridhold;

public sealed class PopupPromoArgs : PopupArgs
{
    /// <summary>The live promotions of a type.</summary>
    public List<string> promoNameList = [];

    public string currentOpenName = "";
}

/// <summary>Shows one of the live promotions of a type, with arrows to the others.</summary>
public abstract class PopupPromo : PopupBase
{
    [Authored] private readonly Label textName = null!;
    [Authored] private readonly TimeViewBase timeView = null!;
    [Authored] private readonly SceneObject objLeft = null!;
    [Authored] private readonly SceneObject objRight = null!;

    private List<string> promoNameList = [];
    private int index;

    protected string PromoName => promoNameList[index];

    protected PromoData Row => GameData.allPromo.dictPromoData[PromoName];

    protected static UserPromoData User(string promoName) => GameData.userData.userPromo.dictPromo[promoName];

    public override void OnOpen<T>(T args)
    {
        base.OnOpen(args);
        var promo = (args as PopupPromoArgs)!;
        // A copy, because PromoSystem passes its own live list and removes names from it when a
        // purchase ends a promotion.
        promoNameList = [.. promo.promoNameList];
        // IndexOf gives -1 for an empty or unknown name; that becomes 0, the first promotion.
        index = Math.Max(0, promoNameList.IndexOf(promo.currentOpenName));
        RefreshUI();
    }

    protected virtual void RefreshUI()
    {
        textName.Text = LocalizationUtility.GetLocalization(Row.displayName);
        int end = User(PromoName).endTime;
        timeView.Object.Active = end != -1;
        // An end that has already passed shows as 0 seconds left, not as a negative time.
        if (end != -1) timeView.Refresh((int)Math.Max(0, end - TimeManager.Instance.GetCurrentTimeSpan()), null);
        objLeft.Active = index > 0;
        objRight.Active = index < promoNameList.Count - 1;
    }

    private void OnLeft() => Turn(-1);

    private void OnRight() => Turn(1);

    private void Turn(int step)
    {
        // Stops at both ends: with three promotions, a step of 1 from index 2 stays at 2.
        index = Math.Clamp(index + step, 0, promoNameList.Count - 1);
        RefreshUI();
    }
}
