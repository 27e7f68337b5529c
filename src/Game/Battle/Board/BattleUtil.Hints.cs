/*
 * Finds bricks of equal name and level on the board and in the shop, and shows or clears the signs
 * for them. There are two kinds of sign: the merge hint, which CheckCanMergeGear sets on board and
 * shop bricks from the counts in BattleData, and the link from a held brick to one partner, set by
 * CheckCanUpgradeGear and cleared by CloseUpgradeGear.
 */
namespace Gridhold;

/// <summary>Pointing out what can merge.</summary>
public static partial class BattleUtil
{
    public static void CheckCanMergeGear()
    {
        foreach (BattleBrickObject brick in Bricks) brick.SetMergeHint(BattleData.IsCanUpgradeGear(brick.args.gearName, brick.args.level));
        foreach (BattleBrickObjectUI item in ShopItems())
        {
            if (BattleData.IsCanUpgradeGear(item.args.gearName, item.args.level)) item.ShowMergeHint();
            else item.HideMergeHint();
        }
    }

    public static void HideMergeGear()
    {
        foreach (BattleBrickObject brick in Bricks) brick.SetMergeHint(false);
        foreach (BattleBrickObjectUI item in ShopItems()) item.HideMergeHint();
    }

    /// <summary>Shows where a held brick has its partner: on the board first, else in the shop.</summary>
    public static void CheckCanUpgradeGear(BattleBrickObjectUI brickObjectUI)
    {
        BattleBrickArgs held = brickObjectUI.args;
        if (!IsMergeable(held.gearType) || !BattleData.IsCanUpgradeGear(held.gearName, held.level)) return;
        // A brick lifted off the board has left this list and can't find itself here; the shop
        // loop has to skip it.
        foreach (BattleBrickObject brick in Bricks)
        {
            if (!IsSame(brick.args, held)) continue;
            brick.SetCanUpgradeGear(true);
            Link(new LinkGuideLineArgs
            {
                worldPos2 = brick.Object.Position + GetGearWorldPosOffset(brick.args.shape),
                obj1 = brickObjectUI.Object,
            });
            brickObjectUI.ShowMergeHint();
            return;
        }
        foreach (BattleBrickObjectUI item in ShopItems())
        {
            if (item == brickObjectUI || !IsSame(item.args, held)) continue;
            item.ShowUpgradeGear();
            Link(new LinkGuideLineArgs { obj1 = brickObjectUI.Object, obj2 = item.Object.Parent });
            brickObjectUI.ShowMergeHint();
            return;
        }
        brickObjectUI.HideMergeHint();
    }

    /// <summary>
    /// Whether a brick of the shop ends in an equal one on the board, if need be after merges within the shop. Where those
    /// lead to nothing that fits, they are no use.
    /// </summary>
    public static bool CanReachBoard(BattleBrickArgs brick)
    {
        int pile = 0;
        // Carries merges upward, two bricks of one level making one of the next. With two of level
        // 1 and one of level 2 in the shop and a level 3 on the board, a level 1 Gear sees a pile
        // of 2, then 1 + 1 = 2, then 1, and finds its equal at level 3. The top level isn't tried,
        // as nothing merges there.
        for (int level = 1; !IsMaxLevel(brick.gearType, level); level++)
        {
            pile += ShopItems().Count(item => item.args.gearName == brick.gearName && item.args.level == level);
            // Lower levels only feed the pile. From the brick's own level on, an equal on the
            // board ends the search, and fewer than two can't climb further.
            if (level >= brick.level)
            {
                if (Bricks.Any(other => other.args.gearName == brick.gearName && other.args.level == level)) return true;
                if (pile < 2) return false;
            }
            // An odd brick is left over: 3 make 1.
            pile /= 2;
        }
        return false;
    }

    public static void CloseUpgradeGear()
    {
        // Clears all bricks, so it needn't know which one was marked.
        foreach (BattleBrickObject brick in Bricks) brick.SetCanUpgradeGear(false);
        foreach (BattleBrickObjectUI item in ShopItems()) item.HideUpgradeGear();
        if (LinkGuideLine.Exists) LinkGuideLine.Instance.CloseUpgradeGearLine();
    }

    private static OrderedDictionary<string, BattleBrickObject>.ValueCollection Bricks => BattleGridControl.Instance.listBrickObject.Values;

    public static IEnumerable<BattleBrickObjectUI> ShopItems() =>
        BattleBrickShopControl.Exists ? BattleBrickShopControl.Instance.Items : [];

    private static bool IsSame(BattleBrickArgs a, BattleBrickArgs b) => a.gearName == b.gearName && a.level == b.level;

    private static void Link(LinkGuideLineArgs args)
    {
        if (LinkGuideLine.Exists) LinkGuideLine.Instance.SetUpgradeGearPos(args);
    }
}
