/*
 * Draws an item's icon, frame, number and shard mark, and explains it on a tap. One Init looks the
 * item up in the table, one takes an icon name and a rarity as given, and one keeps its args and
 * passes on to the second. OnClick then goes by what was kept: a clickable skill comes first,
 * otherwise an item that has a text of use.
 */
namespace Gridhold;

/// <summary>What a tile shows.</summary>
public sealed class ItemViewSlotArgs
{
    /// <summary>An item, or a skill of a gear.</summary>
    public string itemName = "";

    public int num;
    public Rarity rarity;

    /// <summary>A tap explains the skill.</summary>
    public bool canClick;

    public ItemInfoType itemInfoType;
}

public enum ItemInfoType
{
    None = 0,
    Skill = 1,
}

/// <summary>The tile of an item, used nearly everywhere.</summary>
public sealed class ItemViewSlot : Component
{
    [Authored] private readonly Image imgTarget = null!;
    [Authored] private readonly Image imgFrame = null!;
    [Authored] private readonly Label textNum = null!;
    [Authored] private readonly SceneObject objShard = null!;

    private ItemViewSlotArgs? args;
    private ItemData? item;

    /// <summary>
    /// Of the three, only this one sets the item, so only it leads to the tooltip with the item's
    /// name and use.
    /// </summary>
    public void Init(string itemName, int num)
    {
        objShard.Active = IsShard(itemName);
        // A miss sets item to null, so a tap can't explain the item shown before. Icon, frame and
        // number stay as they were.
        if (!GameData.allItem.dictItemData.TryGetValue(itemName, out item))
        {
            Log.Error($"=== ItemViewSlot: item key:{itemName} not exist ===");
            return;
        }
        GameAssetsManager.Instance.AssignSpriteUI(item.iconName, imgTarget);
        GameAssetsManager.Instance.AssignSpriteUI(Utility.GetRarityFrameName(item.rarity), imgFrame);
        textNum.Object.Active = num >= 1;
        textNum.SetNumber(num);
    }

    /// <summary>Shows the icon of that name; it needn't be an item. A single one goes without a number.</summary>
    public void Init(string itemName, int num, Rarity rarity)
    {
        objShard.Active = IsShard(itemName);
        GameAssetsManager.Instance.AssignIcon(itemName, imgTarget);
        // Without a rarity the frame keeps the sprite it has.
        if (rarity != Rarity.None) GameAssetsManager.Instance.AssignSpriteUI(Utility.GetRarityFrameName(rarity), imgFrame);
        if (num < 2) textNum.Object.Active = false;
        else textNum.SetNumber(num);
    }

    public void Init(ItemViewSlotArgs args)
    {
        this.args = args;
        // A skill's name is first turned into the name of its icon. The fixed 1 keeps the number
        // hidden.
        Init(args.itemInfoType == ItemInfoType.Skill ? GearUtil.GetSkillIconName(args.itemName) : args.itemName, 1, args.rarity);
    }

    public void SetNum(int num) => textNum.SetNumber(num);

    public void SetClickAction(Action action)
    {
        Button button = GetComponent<Button>()!;
        // Drops earlier handlers, so a reused tile runs only the last action given. The button
        // must sit on the same object as the tile.
        button.OnClick.RemoveAll();
        button.OnClick.Add(action);
    }

    private void OnClick()
    {
        if (args is { canClick: true, itemInfoType: ItemInfoType.Skill }) Explain(Direction.Bottom, GearUtil.GetGearSkillText(GameData.AllSkill[args.itemName]));
        else if (item is { textUse.Length: > 0 }) Explain(Direction.Top, LocalizationUtility.GetLocalization(item.displayName), LocalizationUtility.GetLocalization(item.textUse));
    }

    private void Explain(Direction direction, params List<string> lines) => TooltipManager.Instance.ShowTooltipText(lines, Object, Object.Position, direction);

    /// <summary>
    /// Matches anywhere in the name and minds the case. ItemSystem asks it too, to word its tip.
    /// </summary>
    internal static bool IsShard(string itemName) => itemName.Contains("item_shard", StringComparison.Ordinal);
}
