using System.Globalization;

namespace Gridhold;

/// <summary>A step towards a gear: gems for the crew's help, and at the end the gear itself.</summary>
public sealed class AdGearNodeView : Component
{
    [Authored] private readonly SceneObject objDot = null!;
    [Authored] private readonly SceneObject objFinish = null!;
    [Authored] private readonly SceneObject objLock = null!;
    [Authored] private readonly SceneObject objFlash = null!;
    [Authored] private readonly Image imgFrame = null!;
    [Authored] private readonly Image imgIcon = null!;
    [Authored] private readonly Image imgShared = null!;
    [Authored] private readonly Label textNum = null!;

    public void Init(bool isGear, string gearName)
    {
        Rarity rarity = isGear ? GameData.AllGear[GearType.Gear][gearName].rarity : GameData.allItem.dictItemData[ConstantItem.GEM].rarity;
        objDot.Active = !isGear;
        imgShared.Object.Active = isGear;
        textNum.Text = "x" + (isGear ? AdGearSystem.SHARDS : AdGearSystem.GEMS).ToString(CultureInfo.InvariantCulture);
        GameAssetsManager.Instance.AssignIcon(isGear ? $"gear_{gearName}_1" : ConstantItem.GEM, imgIcon);
        GameAssetsManager.Instance.AssignSpriteUI(isGear ? Utility.GetGearRarityFrameName(rarity) : Utility.GetRarityFrameName(rarity), imgFrame);
        if (isGear) GameAssetsManager.Instance.AssignIcon("shared_shard_" + rarity.ToString().ToLowerInvariant(), imgShared);
    }

    public void SetActive() => Show(objFlash);

    public void SetComplete() => Show(objFinish);

    public void SetLock() => Show(objLock);

    private void Show(SceneObject state)
    {
        foreach (SceneObject each in (ReadOnlySpan<SceneObject>)[objFlash, objFinish, objLock]) each.Active = each == state;
    }
}
