/*
 * Keeps the row of bricks, each as the child of its own slot, with listSlot in order from left to
 * right. Events bring the offers: a refresh clears the row first, an addition keeps it, and a
 * flying brick starts from a given place. All of them make a brick with OnAddBrick and pass it to
 * AddBrickToSlot, which makes the slot and lays the row out anew. Init has to run before any event
 * is heard.
 */
namespace Gridhold;

/// <summary>The row of bricks on offer below the board.</summary>
public sealed class BattleBrickShopControl : Singleton<BattleBrickShopControl>
{
    [Authored] public SceneObject brickTemplate = null!;
    [Authored] public SceneObject slotTemplate = null!;

    /// <summary>From left to right; each holds one brick.</summary>
    public List<SceneObject> listSlot { get; } = [];

    /// <summary>The bricks that lie in the row.</summary>
    public IEnumerable<BattleBrickObjectUI> Items
    {
        get
        {
            foreach (SceneObject slot in listSlot)
            {
                // Slots without a child, or whose first child is no brick, are passed over. The
                // walk is lazy, so adding or removing slots inside a loop over Items would make it
                // throw.
                if (slot.Children.Count > 0 && slot.Children[0].GetComponent<BattleBrickObjectUI>() is { } item) yield return item;
            }
        }
    }

    public void Init()
    {
        // Drops earlier subscriptions, so that calling Init again doesn't stack a second set.
        Remove();
        EventManager.StartListening<UIBattleMergeArgs>(EventNameModeBattle.EVENT_BATTLE_REFRESH_ITEM_UI, OnRefreshShopUI);
        EventManager.StartListening<UIBattleMergeArgs>(EventNameModeBattle.EVENT_BATTLE_ADD_SHOP_ITEM_UI, OnAddShopItemUI);
        EventManager.StartListening<UIBattleBrickFlyArgs>(EventNameModeBattle.EVENT_BATTLE_ADD_SHOP_ITEM_FLY_UI, OnAddShopItemFlyUI);
    }

    /// <summary>Stops listening.</summary>
    public void Remove()
    {
        EventManager.StopListening<UIBattleMergeArgs>(EventNameModeBattle.EVENT_BATTLE_REFRESH_ITEM_UI, OnRefreshShopUI);
        EventManager.StopListening<UIBattleMergeArgs>(EventNameModeBattle.EVENT_BATTLE_ADD_SHOP_ITEM_UI, OnAddShopItemUI);
        EventManager.StopListening<UIBattleBrickFlyArgs>(EventNameModeBattle.EVENT_BATTLE_ADD_SHOP_ITEM_FLY_UI, OnAddShopItemFlyUI);
    }

    /// <summary>
    /// The brick is not in the row yet: it hangs on the shop itself and is missing from Items until
    /// AddBrickToSlot takes it. Throws if there is no gear row for the args.
    /// </summary>
    public SceneObject OnAddBrick(BattleBrickArgs args)
    {
        SceneObject brick = brickTemplate.Clone(Object);
        brick.LocalPosition = Vector2.Zero;
        brick.GetComponent<BattleBrickObjectUI>()!.Init(args);
        return brick;
    }

    public void OnAddBrickToShop(BattleBrickArgs args) => AddBrickToSlot(OnAddBrick(args));

    /// <summary>The brick glides from wherever it is into a new place in the row.</summary>
    public void AddBrickToSlot(SceneObject target)
    {
        // Has to come first: it makes the brick a child of its slot, so that the move to zero
        // below ends in the middle of that slot.
        OnAddSlot(target);
        Tween.Kill(target);
        target.TweenLocalMove(Vector2.Zero, 0.3f);
        target.TweenScale(1f, 0.3f);
        BattleUtil.CheckCanMergeGear();
    }

    public int OnAddSlot(SceneObject target)
    {
        // Counts the slots at or left of the brick. With slots at 100, 300 and 500, a brick at 320
        // gets index 2; at an equal X it goes behind the one already there.
        int index = listSlot.Count(slot => slot.Position.X <= target.Position.X);
        SceneObject slot = slotTemplate.Clone(Object);
        slot.LocalPosition = slot.LocalPosition with { X = Object.ToLocal(target.Position).X };
        slot.LocalScale = new Vector2(ShopRow.GetScale(target.GetComponent<BattleBrickObjectUI>()!.args.shape));
        target.SetParent(slot, true);
        // AdjustSpacing reads the shapes through Items, so the brick must be in its slot and the
        // slot in the list before it runs.
        listSlot.Insert(index, slot);
        AdjustSpacing();
        return index;
    }

    /// <summary>The others stay where they are while one is in the hand: it may be on its way to one of them.</summary>
    public void OnRemoveSlot(SceneObject targetSlot)
    {
        // A slot that is no longer in the list is left alone, so a second call does nothing.
        if (listSlot.Remove(targetSlot)) targetSlot.Destroy();
    }

    public void AdjustSpacing()
    {
        GearShape[] shapes = [.. Items.Select(static item => item.args.shape)];
        (float X, float Scale)[] places = ShopRow.Lay(shapes, (int)Screen.Width);
        for (int i = 0; i < listSlot.Count && i < places.Length; i++)
        {
            // Bricks can be added faster than the 0.3 seconds a slide takes; the old slide would
            // pull against the new one.
            Tween.Kill(listSlot[i]);
            listSlot[i].TweenLocalMove(new Vector2(places[i].X, 0f), 0.3f);
            listSlot[i].TweenScale(places[i].Scale, 0.3f);
        }
    }

    /// <summary>What in the row could still go onto the board, or merge.</summary>
    public List<BattleBrickObjectUI> GetUsefulItems() => [.. Items.Where(static item => item.CanBeUsed)];

    public List<BattleBrickObjectUI> GetGearsOffDeck() => [.. Items.Where(static item => item.args.isOffDeck)];

    public void AllCloseActive()
    {
        foreach (BattleBrickObjectUI item in Items) item.Object.Active = false;
    }

    protected override void OnDestroy()
    {
        // The event manager is static and would otherwise keep calling a destroyed shop.
        Remove();
        base.OnDestroy();
    }

    private void OnRefreshShopUI(UIBattleMergeArgs args)
    {
        // Each brick signed up as a merge partner in its Init. It has to be signed off while the
        // slots still stand, since Items finds the bricks through them.
        foreach (BattleBrickObjectUI item in Items) BattleData.RemoveGearMerge(item.args.gearName, item.args.level);
        foreach (SceneObject slot in listSlot) slot.Destroy();
        listSlot.Clear();
        OnAddShopItemUI(args);
    }

    private void OnAddShopItemUI(UIBattleMergeArgs args)
    {
        foreach (BattleBrickArgs brick in args.listBrickArgs ?? []) OnAddBrickToShop(brick);
    }

    private void OnAddShopItemFlyUI(UIBattleBrickFlyArgs args)
    {
        SceneObject brick = OnAddBrick(args.brickArgs);
        // Set before the brick gets a slot, because its X decides the index and the glide starts
        // from here.
        brick.Position = args.position;
        AddBrickToSlot(brick);
    }
}
