/*
 * Lists the chances of a pool by rarity, with the gears that each rarity can give. PopupGearRate
 * makes one GearRateSlot per row of chances, and each slot makes one GearRateItem per gear. The
 * action from the arguments is passed down both levels, so a tap on a gear ends at whoever opened
 * the popup. Both containers are emptied before they are filled, so old entries don't stay behind.
 */
namespace Gridhold;

public sealed class PopupGearRateArgs : PopupArgs
{
    public RarityChance[] probDict = [];
    /// <summary>
    /// A rarity may be missing here; its row then appears without gears.
    /// </summary>
    public Dictionary<Rarity, List<GearRateItemArgs>> probItemDict = [];

    /// <summary>Gets the name of a gear that the player asks about.</summary>
    public Action<string>? action;
}

/// <summary>A gear that a pool can give.</summary>
public sealed class GearRateItemArgs
{
    public string itemName = "";
    public string iconName = "";
    public string displayName = "";
    public string damageType = "";
}

/// <summary>What a pool can give, and how likely it is.</summary>
public sealed class PopupGearRate : PopupBase
{
    [Authored] private readonly GearRateSlot slotTemplate = null!;
    [Authored] private readonly SceneObject container = null!;
    [Authored] private readonly ScrollView scrollRect = null!;

    public override void OnOpen<T>(T args)
    {
        base.OnOpen(args);
        // The popup has to be opened with PopupGearRateArgs: any other type becomes null here and
        // fails in the loop below.
        PopupGearRateArgs rates = (args as PopupGearRateArgs)!;
        container.DestroyChildren();
        foreach (RarityChance row in rates.probDict)
        {
            slotTemplate.Clone(container).Init(row.Rarity, row.Chance, rates.probItemDict.GetValueOrDefault(row.Rarity) ?? [], rates.action);
        }
        // The rows are new, so the scroll position of an earlier visit must not stay.
        scrollRect.NormalizedPosition = new Vector2(0f, 1f);
    }
}

/// <summary>The gears of one rarity.</summary>
public sealed class GearRateSlot : Component
{
    [Authored] private readonly Label textTitle = null!;
    [Authored] private readonly SceneObject itemContainer = null!;
    [Authored] private readonly GearRateItem itemTemplate = null!;

    public void Init(Rarity rarity, float prob, List<GearRateItemArgs> gearList, Action<string>? action)
    {
        string name = GearLooks.RarityText(rarity);
        // The chance is a fraction of 1: 0.125 is shown as 12.5 percent, with two decimals.
        textTitle.Text = string.Create(Localizer.Numbers, $"{name} {prob * 100f:F2}%");
        textTitle.Color = UtilityColor.Instance.GetRarityColor(rarity);
        itemContainer.DestroyChildren();
        foreach (GearRateItemArgs gear in gearList) itemTemplate.Clone(itemContainer).Refresh(gear, action);
    }
}

public sealed class GearRateItem : Component
{
    [Authored] private readonly Image imgIcon = null!;
    [Authored] private readonly Image imgLeft = null!;
    [Authored] private readonly Label textName = null!;

    private string itemName = "";
    private Action<string>? action;

    public void Refresh(GearRateItemArgs args, Action<string>? action)
    {
        this.action = action;
        itemName = args.itemName;
        GameAssetsManager.Instance.AssignIcon(args.iconName, imgIcon);
        // Without a damage type there is no icon name to build, so the image is hidden and nothing
        // is assigned.
        imgLeft.Object.Active = args.damageType.Length > 0;
        if (args.damageType.Length > 0) GameAssetsManager.Instance.AssignIcon("shared_damage_type_" + args.damageType, imgLeft);
        textName.Text = args.displayName;
    }

    private void OnClickInfo() => action?.Invoke(itemName);
}
