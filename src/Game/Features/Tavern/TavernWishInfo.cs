/*
 * Lists the gears on offer and lets the player mark one. Init builds a TavernWishItem for each
 * gear and gives it its position and a callback. A pressed item reports that position to
 * OnSelectIndex, which marks it and unmarks the rest. OnSelectGear passes the position on to
 * TavernSystem, with OnClose as the callback.
 */
namespace Gridhold;

/// <summary>The gears that wish points can buy.</summary>
public sealed class TavernWishInfo : Component
{
    [Authored] private readonly Label textCount = null!;
    [Authored] private readonly SceneObject wishContainer = null!;
    [Authored] private readonly TavernWishItem wishTemplate = null!;
    [Authored] private readonly CanvasGroup btnConfirm = null!;

    private readonly List<TavernWishItem> listItem = [];
    /// <summary>
    /// Position of the marked gear in listItem, or -1 while none is marked; Init sets it back
    /// because the panel is filled anew each time.
    /// </summary>
    private int selectIndex = -1;

    public void Init(UITavernWishArgs args)
    {
        Object.Active = true;
        textCount.Text = LocalizationUtility.GetLocalization("page/tavern/wish_info", $"{args.selectCount}");
        wishContainer.DestroyChildren();
        listItem.Clear();
        selectIndex = -1;
        foreach (GearArgs gear in args.gearArgsList)
        {
            TavernWishItem item = wishTemplate.Clone(wishContainer);
            // The count before adding is the position that the item is about to take, so the first
            // gets 0. OnSelectIndex relies on this match.
            item.Init(listItem.Count, gear, OnSelectIndex);
            listItem.Add(item);
        }
        btnConfirm.Alpha = args.canSelect ? 1f : 0.5f;
    }

    public void OnClose() => Object.Active = false;

    private void OnSelectIndex(int index)
    {
        selectIndex = index;
        for (int i = 0; i < listItem.Count; i++) listItem[i].SetSelect(i == index);
    }

    private void OnSelectGear() => TavernSystem.Instance.OnSelectGear(selectIndex, OnClose);
}

/// <summary>
/// One gear in the list. A press changes nothing here: it only reports slotIndex, and the list
/// answers through SetSelect.
/// </summary>
public sealed class TavernWishItem : Component
{
    [Authored] private readonly Image imgIcon = null!;
    [Authored] private readonly Image imgDamageType = null!;
    [Authored] private readonly Label textName = null!;
    [Authored] private readonly SceneObject objSelect = null!;

    private string gearName = "";
    private int slotIndex;
    private Action<int>? action;

    public void Init(int slotIndex, GearArgs gear, Action<int> action)
    {
        (this.slotIndex, this.action) = (slotIndex, action);
        gearName = gear.gearName;
        objSelect.Active = false;
        GameAssetsManager.Instance.AssignIcon($"gear_{gearName}_1", imgIcon);
        GameAssetsManager.Instance.AssignIcon(GearLooks.DamageTypeIcon(gear.damageType), imgDamageType);
        textName.Text = GearUtil.GetGearName(gearName, false);
    }

    public void SetSelect(bool isSelected) => objSelect.Active = isSelected;

    private void OnSelect() => action?.Invoke(slotIndex);

    private void OnClickInfo() => TavernSystem.Instance.OnClickWishItem(gearName);
}
