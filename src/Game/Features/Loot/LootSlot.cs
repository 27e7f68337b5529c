/*
 * Shows one kind of crate with its icon, rarity frame and count. Init ties the slot to a kind and
 * has to come first, since Refresh compares that index with the chosen one and OnClick passes it
 * on to LootSystem.
 */
namespace Gridhold;

/// <summary>One kind of crate to choose.</summary>
public sealed class LootSlot : Component
{
    private static readonly Rgba grey = new(0.5f, 0.5f, 0.5f, 1f);

    [Authored] private readonly SceneObject objSelect = null!;
    [Authored] private readonly SceneObject objPin = null!;
    [Authored] private readonly Image imgIcon = null!;
    [Authored] private readonly Image imgBg = null!;
    [Authored] private readonly Label textCount = null!;

    private int slotIndex;

    public void Init(int index)
    {
        slotIndex = index;
        string box = LootUtil.GetBoxName(index);
        GameAssetsManager.Instance.AssignIcon(box, imgIcon);
        GameAssetsManager.Instance.AssignSpriteUI(Utility.GetRarityFrameName(GameData.allItem.dictItemData[box].rarity), imgBg);
    }

    public void Refresh(int chooseIndex, int count)
    {
        bool isChosen = chooseIndex == slotIndex;
        objSelect.Active = isChosen;
        objPin.Active = count > 0;
        textCount.SetNumber(count);
        // With none left, count and background turn grey even in the chosen slot; the icon stays
        // white there, so the choice remains visible.
        textCount.Color = imgBg.Color = count > 0 ? Rgba.White : grey;
        imgIcon.Color = count > 0 || isChosen ? Rgba.White : grey;
    }

    private void OnClick() => LootSystem.Instance.OnClickSlot(slotIndex);
}
