/*
 * Fills one reward tile: frame, icon, number and shard mark. Both Init overloads end in Show, one
 * after looking the item up by its ID, the other with the looks already given. SetReward lets the
 * caller decide on the number's visibility, and SetNum and AddNum change the number afterwards.
 */
using System.Globalization;

namespace Gridhold;

/// <summary>The tile of a reward.</summary>
public sealed class RewardViewSlot : Component
{
    [Authored] private readonly Image imgFrame = null!;
    [Authored] private readonly Image imgItem = null!;
    [Authored] private readonly Label textNum = null!;
    [Authored] private readonly SceneObject objShard = null!;
    [Authored] private readonly SceneObject hubText = null!;
    [Authored(Optional = true)] private readonly SceneObject? objGreat = null;

    public void Init(RewardArgs args)
    {
        // An ID that is not in the item table still gets a tile, with a common frame, its number
        // and no icon assigned.
        if (GameData.allItem.dictItemData.TryGetValue(args.reward, out ItemData? item)) Show(item.iconName, args.num, item.rarity, item.isShard);
        else Show("", args.num, Rarity.Common, false);
    }

    public void Init(RewardShowArgs args)
    {
        Show(args.name, args.num, args.rarity, args.isShard);
        // A tile authored without objGreat skips the sound as well.
        if (!args.isGreat || objGreat is null) return;
        objGreat.Active = true;
        AudioControl.Instance.PlaySFX("sfx_ui_reward_great");
    }

    public void SetReward(RewardShowArgs args, bool showNum)
    {
        Init(args);
        // Must follow Init, whose Show sets hubText by the number and would overwrite showNum.
        hubText.Active = showNum;
    }

    public void SetNum(int num) => textNum.SetNumber(num);

    /// <summary>
    /// The label is the only store of the number, so its text must parse as an integer or int.Parse
    /// throws.
    /// </summary>
    public void AddNum(int num) => SetNum(int.Parse(textNum.Text, CultureInfo.InvariantCulture) + num);

    private void Show(string icon, int num, Rarity rarity, bool isShard)
    {
        GameAssetsManager.Instance.AssignSpriteUI(Utility.GetRarityFrameName(rarity), imgFrame);
        if (icon.Length > 0) GameAssetsManager.Instance.AssignSpriteUI(icon, imgItem);
        // A number below 1 is hidden but still written, so AddNum has a text to start from.
        hubText.Active = num >= 1;
        SetNum(num);
        objShard.Active = isShard;
    }
}
