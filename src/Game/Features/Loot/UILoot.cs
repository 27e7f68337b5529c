/*
 * Shows the crate page as events arrive: one fills the whole page, one switches the chosen kind,
 * one renews the milestone and the counts, and one plays the opening. On a switch the slots and
 * the open button change at once, while the name, pictures and chances wait for OnAnimationEnd, so
 * the old look stays until then. The kept args tell that later step which kind to show. Clicks on
 * the arrows, the claim button and the milestone go on to LootSystem, whose changes return as
 * events.
 */
using System.Collections;
using System.Globalization;

namespace Gridhold;

/// <summary>The page of the crates: the chosen kind with its chances, and the milestones above.</summary>
public sealed class UILoot : UIBase
{
    private const float SHAKE_ANGLE = 5f;
    private const float SHAKE_DURATION = 0.1f;

    [Authored] private readonly SlicedBar fill = null!;
    [Authored] private readonly Label textPoint = null!;
    [Authored] private readonly Label textBoxName = null!;
    [Authored] private readonly Label textOpenNum = null!;
    [Authored] private readonly Image imgChestLock = null!;
    [Authored] private readonly Image imgChest = null!;
    [Authored] private readonly Image imgCenter = null!;
    [Authored] private readonly Image imgCap = null!;
    [Authored] private readonly Image imgLight = null!;
    [Authored] private readonly SceneObject objBtnLeft = null!;
    [Authored] private readonly SceneObject objBtnRight = null!;
    [Authored] private readonly SceneObject objChestLock = null!;
    [Authored] private readonly SceneObject objChest = null!;
    [Authored] private readonly SceneObject objBtnOpen = null!;
    [Authored] private readonly SceneObject objBtnOpenNo = null!;
    [Authored] private readonly SceneObject btnClose = null!;
    [Authored] private readonly LootRarityText rarityTemplate = null!;
    [Authored] private readonly SceneObject rectTransform = null!;
    [Authored] private readonly List<LootSlot> listSlot = [];
    [Authored] private readonly Animator animator = null!;
    [Authored] private readonly ParticleSystem burst = null!;

    /// <summary>
    /// Null until OnInit or OnRefreshUI has run, so OnAnimationEnd and OnClickNone need one of them
    /// first.
    /// </summary>
    private UILootArgs args = null!;
    /// <summary>
    /// The running ShakeChest, or null while the crate rests. It keeps a second routine from
    /// turning the same crate.
    /// </summary>
    private Routine? shake;

    protected override void OnCreate()
    {
        EventManager.StartListening<UILootArgs>(EventNameLoot.EVENT_LOOT_INIT, OnInit);
        EventManager.StartListening<UILootArgs>(EventNameLoot.EVENT_LOOT_REFRESH_UI, OnRefreshUI);
        EventManager.StartListening<UILootArgs>(EventNameLoot.EVENT_LOOT_CLAIM_REFRESH, OnClaimRefresh);
        EventManager.StartListening<UILootArgs>(EventNameLoot.EVENT_LOOT_OPEN, OnOpen);
    }

    private void OnInit(UILootArgs args)
    {
        this.args = args;
        StopShake();
        for (int i = 0; i < listSlot.Count; i++) listSlot[i].Init(i);
        // OnClose hides this button again, and it stays hidden until the next init reads isJump
        // anew.
        btnClose.Active = LootSystem.Instance.isJump;
        RefreshChestLock(GameData.userData.userLoot.point, args.chestLockArgs);
        RefreshListChest(args);
        // No change is animated here, so the rest of the kind's look is set directly.
        OnAnimationEnd();
    }

    /// <summary>Another kind: the crates change places first.</summary>
    private void OnRefreshUI(UILootArgs args)
    {
        this.args = args;
        RefreshListChest(args);
        RefreshBtnCount(args.canOpenCount);
        // A visible page plays the change and keeps the old name and pictures for now. A hidden
        // one has nothing to play and takes the new look at once.
        if (Object.ActiveInHierarchy) animator.SetTrigger("Change");
        else OnAnimationEnd();
    }

    private void OnClaimRefresh(UILootArgs args)
    {
        // Only points, counts and the open button are renewed; the name, pictures and chances stay
        // as OnAnimationEnd last set them.
        RefreshChestLock(GameData.userData.userLoot.point, args.chestLockArgs);
        RefreshListChest(args);
        RefreshBtnCount(args.canOpenCount);
    }

    private void OnOpen(UILootArgs args)
    {
        animator.SetTrigger("Open");
        AudioControl.Instance.PlaySFX("sfx_ui_loot_open");
    }

    /// <summary>The lid flies off.</summary>
    private void OnBurst() => burst.Play();

    /// <summary>Nothing is to be seen of the old kind any more.</summary>
    private void OnAnimationEnd()
    {
        string box = LootUtil.GetBoxName(args.chooseIndex);
        textBoxName.Text = LocalizationUtility.GetLocalization(GameData.allItem.dictItemData[box].displayName);
        Rgba color = UtilityColor.Instance.GetRarityColor(args.chooseRarity);
        // Only the tint follows the rarity; the light keeps the alpha it has at this moment.
        imgLight.Color = color with { A = imgLight.Color.A };
        burst.Color = color;
        // Kinds count from 0 in args but from 1 in picture names and in the loot data: chooseIndex
        // 0 takes loot_body_1, loot_cap_1 and the chances under 1.
        GameAssetsManager.Instance.AssignPicture($"loot_body_{args.chooseIndex + 1}", imgCenter);
        GameAssetsManager.Instance.AssignPicture($"loot_cap_{args.chooseIndex + 1}", imgCap);
        rectTransform.DestroyChildren();
        // Shows one row for each rarity, not for each item: two lines of the same rarity with 5
        // and 10 become one row of 15. A kind without loot data leaves the list empty.
        foreach (IGrouping<Rarity, LootDataEditor> lines in (LootUtil.GetChestProbabilityArgs(args.chooseIndex + 1) ?? []).GroupBy(line => line.rarity))
        {
            rarityTemplate.Clone(rectTransform).SetData(lines.Key, lines.Sum(line => line.probability));
        }
        // The arrows stop at both ends: with five slots, index 0 hides the left one and index 4
        // the right one.
        objBtnLeft.Active = args.chooseIndex > 0;
        objBtnRight.Active = args.chooseIndex < listSlot.Count - 1;
        RefreshBtnCount(args.canOpenCount);
    }

    private void RefreshChestLock(int point, UIChestLockArgs milestone)
    {
        // The cast avoids whole-number division, which would give 0 up to the goal. The bar stops
        // at full while the text tells the real number: 25 points of 20 fill it and read "25/20".
        fill.OnSetFill(Math.Min(1f, (float)point / milestone.needPoint));
        textPoint.Text = string.Create(CultureInfo.InvariantCulture, $"{point}/{milestone.needPoint}");
        bool isReached = point >= milestone.needPoint;
        objChest.Active = isReached;
        objChestLock.Active = !isReached;
        // The icon goes to the picture that was just made visible: imgChest when the goal is
        // reached, imgChestLock before.
        GameAssetsManager.Instance.AssignIcon(LootUtil.GetBoxName(milestone.chestIndex), isReached ? imgChest : imgChestLock);
        // A refresh while the crate already shakes lets it go on instead of starting the movement
        // over.
        if (!isReached) StopShake();
        else if (shake is null) shake = StartRoutine(ShakeChest());
    }

    private void RefreshListChest(UILootArgs args)
    {
        // listCount needs an entry for each slot; a shorter list throws here.
        for (int i = 0; i < listSlot.Count; i++) listSlot[i].Refresh(args.chooseIndex, args.listCount[i]);
    }

    private void RefreshBtnCount(int canOpenCount)
    {
        objBtnOpen.Active = canOpenCount >= 1;
        objBtnOpenNo.Active = canOpenCount < 1;
        textOpenNum.Text = LocalizationUtility.GetLocalization("page/loot/page_loot_open", canOpenCount.ToString(CultureInfo.InvariantCulture));
    }

    private void StopShake()
    {
        // Stopping can leave the crate tilted in mid-swing, so the rotation is set back too. The
        // null lets RefreshChestLock start a new shake.
        shake?.Stop();
        shake = null;
        objChest.LocalRotation = 0f;
    }

    private IEnumerator ShakeChest()
    {
        while (true)
        {
            // One shake is three legs of 0.1 seconds: from 0 to 5, over to -5, and back to 0. Each
            // leg starts where the last one ended, so the crate doesn't jump.
            foreach ((float from, float to) in ((float, float)[])[(0f, SHAKE_ANGLE), (SHAKE_ANGLE, -SHAKE_ANGLE), (-SHAKE_ANGLE, 0f)])
            {
                for (float time = 0f; time < SHAKE_DURATION;)
                {
                    time += GameTime.Delta;
                    // The limit keeps a long frame from swinging too far: 0.12 seconds into a leg
                    // of 0.1 would be 1.2, but counts as 1 and lands on the leg's end.
                    objChest.LocalRotation = float.Lerp(from, to, Math.Min(1f, time / SHAKE_DURATION));
                    yield return null;
                }
            }
            yield return Pause.Game(1);
        }
    }

    private void OnClickBtnLeft() => LootSystem.Instance.OnClickBtnLeft();

    private void OnClickBtnRight() => LootSystem.Instance.OnClickBtnRight();

    private void OnClickBtnClaim() => LootSystem.Instance.OnClickBtnClaim();

    /// <summary>Tells where such crates come from.</summary>
    private void OnClickNone() => TipManager.Instance.OnTip(ItemSource.GetText(LootUtil.GetBoxName(args.chooseIndex)));

    private void OnClickChestLock() => LootSystem.Instance.OnClickChestLock();

    private void OnOpenRelic() => RelicSystem.Instance.Open();

    /// <summary>The page stays where it is, among the home pages: only what the player came from opens over it.</summary>
    private void OnClose()
    {
        btnClose.Active = false;
        LootSystem.Instance.OnClose();
    }
}
