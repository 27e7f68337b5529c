using System.Globalization;

namespace Gridhold;

/// <summary>One gear of the armory at a time, with the steps that lead to it.</summary>
public sealed class UIAdGear : UIBase
{
    [Authored] private readonly SceneObject btnClaim = null!;
    [Authored] private readonly SceneObject btnAds = null!;
    [Authored] private readonly SceneObject objClaimed = null!;
    [Authored] private readonly SceneObject objLocked = null!;
    [Authored] private readonly AdGearNodeView nodeTemplate = null!;
    [Authored] private readonly SceneObject objLeft = null!;
    [Authored] private readonly SceneObject objRight = null!;
    [Authored] private readonly Label textGearName = null!;
    [Authored] private readonly Label textUnlock = null!;
    [Authored] private readonly Image imgGear = null!;
    [Authored] private readonly Image imgGearOff = null!;
    [Authored] private readonly Image imgLight = null!;
    [Authored] private readonly SceneObject bubbleContainer = null!;
    [Authored] private readonly GearUnlockInfo gearUnlockInfo = null!;

    private List<KeyValuePair<int, AdGearArgs>> gears = [];
    private int index;

    private int Chapter => gears[index].Key;

    private AdGearArgs Gear => gears[index].Value;

    protected override void OnCreate()
    {
        EventManager.StartListening<UIAdGearArgs>(AdGearEventName.EVENT_AD_GEAR_INIT_UI, OnInit);
        EventManager.StartListening<UIAdGearArgs>(AdGearEventName.EVENT_AD_GEAR_REFRESH_UI, OnRefresh);
    }

    /// <summary>Begins at the first gear that is still to be had.</summary>
    private void OnInit(UIAdGearArgs args)
    {
        gears = [.. args.adGearDict];
        gearUnlockInfo.Object.Active = false;
        int first = gears.FindIndex(static gear => AdGearSystem.GetCount(gear.Key) != AdGearSystem.CLAIMED);
        JumpTo(first < 0 ? gears.Count - 1 : first);
    }

    private void OnRefresh(UIAdGearArgs args)
    {
        if (gears.Count > 0) JumpTo(index);
    }

    private void JumpTo(int place)
    {
        index = place;
        Log.Info($"=== AdGear: Jump To Index {index} ===");
        string gearName = Gear.gearName;
        int count = AdGearSystem.GetCount(Chapter);
        bool isOpen = AdGearSystem.IsOpen(Chapter);
        bool isClaimed = count == AdGearSystem.CLAIMED;
        bool isDone = count >= Gear.adRequire;

        GameAssetsManager.Instance.AssignIcon($"gear_{gearName}_1", imgGear);
        GameAssetsManager.Instance.AssignIcon($"gear_{gearName}_1", imgGearOff);
        GameAssetsManager.Instance.AssignSpriteUI(Utility.GetGearRarityLightName(GameData.AllGear[GearType.Gear][gearName].rarity), imgLight);
        textGearName.Text = GearUtil.GetGearName(gearName, false);
        textUnlock.Text = isOpen ? "" : LocalizationUtility.GetLocalization("page/adgear/page_adgear_unlock", Chapter.ToString(CultureInfo.InvariantCulture));

        btnClaim.Active = isOpen && isDone;
        objClaimed.Active = isOpen && isClaimed;
        btnAds.Active = isOpen && !isDone && !isClaimed;
        objLocked.Active = imgGearOff.Object.Active = !isOpen;
        objLeft.Active = index > 0;
        objRight.Active = index < gears.Count - 1;

        bubbleContainer.DestroyChildren();
        for (int i = 0; i < Gear.adRequire; i++)
        {
            AdGearNodeView node = nodeTemplate.Clone(bubbleContainer);
            node.Init(i + 1 == Gear.adRequire, gearName);
            if (!isOpen) node.SetLock();
            else if (isClaimed || i < count) node.SetComplete();
            else if (i == count) node.SetActive();
            else node.SetLock();
        }
    }

    private void OnLeft() => JumpTo(Math.Max(0, index - 1));

    private void OnRight() => JumpTo(Math.Min(gears.Count - 1, index + 1));

    private void OnClickGear() => GearSystem.Instance.OnClickGearInfo(Gear.gearName);

    private void OnCharge()
    {
        int chapter = Chapter;
        AdsManager.Instance.OnVideoAdSkippable(GameData.allAd.dictAdData[AdType.MetaGearArmory], () => AdGearSystem.Instance.OnADCharge(chapter));
    }

    private void OnUnlockGear()
    {
        bool isNew = !GameData.userData.userGear.IsGearUnlocked(Gear.gearName);
        AdGearSystem.Instance.OnGetGear(Chapter, () =>
        {
            gearUnlockInfo.Object.Active = isNew;
            if (isNew) gearUnlockInfo.Init(new UIGearUnlockArgs { gearName = Gear.gearName });
        });
    }
}
