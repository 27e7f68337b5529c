/*
 * Tests wearing, upgrading, merging and sorting equipment by starting the equipment system by hand
 * after the game has reached home. Open does this and can first change the player's save, mostly
 * through Own, which replaces the stock with one stack of armor. Tests then either tap the real
 * page or call the system's click handlers, and compare the saved stock and the armor slot. In
 * OnClickItem the second argument is -1 for an item picked outside the anvil, or the number of the
 * anvil slot that was clicked.
 */
namespace Gridhold.Tests;

/// <summary>The ship's equipment, which the game doesn't start yet.</summary>
public sealed class EquipTests : UiTest
{
    private const string Armor = "armor_02";

    private static UserEquip User => GameData.userData.userEquip;

    private static EquipSystem Equip => EquipSystem.Instance;

    private static UserEquipSlotArgs Slot => User.dictEquipSlot[(int)EquipSlotType.Armor];

    [Fact]
    public void Nothing_opens_it_in_the_game()
    {
        StartToHome();
        Assert.False(EquipSystem.Exists);
        // The feature's own entry point is called, and still no page may open.
        new FeatureHandler { feature = FeatureType.Equip }.OnFeature();
        Run(0.2);
        Assert.True(UIMain.Instance.CheckIsNoActiveUI());
    }

    /// <summary>
    /// Nine of rarity 0 make four pairs and leave 1. The nine of rarity 1 also leave 1 and gain
    /// those four, so 5, and their own four pairs become 4 of rarity 2. Freshly raised items aren't
    /// merged again in the same press.
    /// </summary>
    [Fact]
    public void One_press_raises_every_pair_once()
    {
        Open();
        Assert.Equal([(0, 9), (1, 9)], Stock());
        Equip.OnClickMerge();
        Equip.OnClickBtnAuto();
        Assert.Equal([(0, 1), (1, 5), (2, 4)], Stock());
    }

    [Fact]
    public void An_item_is_built_in_raised_and_taken_out()
    {
        Open();
        // The first tile is one of rarity 1, as the stock afterwards shows: eight of them are left
        // and the nine of rarity 0 are untouched.
        Player.Tap(Below(Find("ui_equip")).First(static part => part.Name == "container" && part.ActiveInHierarchy).Children[0]);
        Run(0.6);
        Player.Tap(Find("textEquip"));
        Run(0.4);
        Assert.Equal((1, 1), (Slot.equipArgs!.rarity, Slot.equipArgs.count));
        Assert.Equal([(0, 9), (1, 8)], Stock());

        Player.Tap(Find("contentLeft").Children[1]);
        Run(0.6);
        Equip.OnUpgrade();
        Equip.OnUpgrade();
        Assert.Equal(3, Slot.level);
        // With the quick button on, a single upgrade runs from level 3 to 10, where the upgrade
        // button gives way to the advanced one.
        Player.Tap(Find("objBtnQuick"));
        Run(0.3);
        Equip.OnUpgrade();
        Assert.Equal((10, true, false), (Slot.level, IsShown("objAdvanced"), IsShown("objBtnUpgrade")));
        // Twelve presses, more than there are steps, show that the advanced level stops at 9.
        for (int i = 0; i < 12; i++) Equip.OnAdvanced();
        Assert.Equal(9, Slot.advancedLevel);

        Player.Tap(Find("textEquip"));
        Run(0.3);
        Assert.Null(Slot.equipArgs);
        Assert.Equal([(0, 9), (1, 9)], Stock());
        // Levels belong to the slot and not to the item, so they outlast its removal.
        Assert.Equal((10, 9), (Slot.level, Slot.advancedLevel));
    }

    [Fact]
    public void A_downgrade_shows_what_would_be_left()
    {
        Open(static player => Own(player, 3, 1, isBuiltIn: true));
        UIEquipItemArgs built = Equip.uiEquipArgs.dictEquipSlot[EquipSlotType.Armor];
        Equip.OnClickItem(built, -1);
        UIEquipItemArgs left = built.Clone();
        (left.userEquipArgs!.rarity, left.userEquipArgs.count) = (2, 2);
        // The event is raised by hand with the same remainder for both downgrades, hence x2 twice
        // in the preview.
        EventManager.TriggerEvent(EventNameEquip.EVENT_EQUIP_RESET_REFRESH, new UIEquipResetArgs { uiEquipItemArgs = built, downgradeOneArgs = left, downgradeTwoArgs = left });
        Run(0.6);
        SceneObject preview = Find("equipViewDowngrade");
        Assert.Equal(["Level 1", "x2", "x2"], preview.GetComponentsInChildren<Label>().Where(static label => label.Object.Name is "textLevel" or "textCount").Select(static label => label.Text));
        Player.Tap(Find("btnDowngrade"));
        Run(0.3);
        // Confirming closes the preview and the info view behind it, and the worn item still has
        // rarity 3.
        Assert.Equal((false, false, 3), (IsShown("equipViewDowngrade"), IsShown("equipViewInfo"), Slot.equipArgs!.rarity));
    }

    [Fact]
    public void What_a_merge_would_make_is_no_material()
    {
        Open();
        Equip.OnClickMerge();
        Equip.OnClickItem(Equip.uiEquipMergeArgs.listEquipItemArgs[0], -1);
        // Slot 1 holds a preview of the result, which exists in no stock. If it could be used as
        // material, an item would come from nothing.
        UIEquipItemArgs result = Equip.uiEquipMergeArgs.dictMergeSlot[1].uiEquipItemArgs!;
        Equip.OnClickItem(result, 1);
        Equip.OnClickItem(result, -1);
        Assert.True(Equip.uiEquipMergeArgs.dictMergeSlot[2].isEmpty);
    }

    /// <summary>
    /// Below rarity 5 two equal items are needed, at rarity 5 three, and rarity 6 is the top, so
    /// even nine copies don't merge. The worn item counts as one: at rarity 5 with one copy there
    /// are only two, with two copies there are enough.
    /// </summary>
    [Theory]
    [InlineData(2, true, 1, true)]
    [InlineData(2, false, 1, false)]
    [InlineData(2, false, 2, true)]
    [InlineData(5, true, 1, false)]
    [InlineData(5, true, 2, true)]
    [InlineData(5, false, 2, false)]
    [InlineData(5, false, 3, true)]
    [InlineData(6, false, 9, false)]
    public void Merging_needs_enough_equal_items(int rarity, bool isBuiltIn, int copies, bool isEnough)
    {
        Open(player => Own(player, rarity, copies, isBuiltIn));
        Equip.OnClickMerge();
        Assert.Equal(isEnough, Equip.uiEquipMergeArgs.canAutoMerge);
        Equip.OnClickBtnAuto();
        int total = copies + (isBuiltIn ? 1 : 0);
        int needed = rarity < 5 ? 2 : 3;
        // A merge turns the needed items into one, so three of rarity 5 become 3 - 3 + 1 = 1.
        // Without a merge the total is unchanged.
        Assert.Equal(isEnough ? total - needed + 1 : total, User.listEquip.Sum(static item => item.count) + (Slot.equipArgs?.count ?? 0));
        // A worn item that takes part is raised in its slot instead of going back to the stock.
        if (isBuiltIn) Assert.Equal(isEnough ? rarity + 1 : rarity, Slot.equipArgs!.rarity);
    }

    /// <summary>The built-in item is taken as material, given back, and taken again.</summary>
    [Fact]
    public void What_lies_on_the_anvil_is_neither_lost_nor_doubled()
    {
        Open(static player => Own(player, 3, 2, isBuiltIn: true));
        UIEquipItemArgs stock = Equip.uiEquipArgs.listEquipItem[0];
        UIEquipItemArgs built = Equip.uiEquipArgs.dictEquipSlot[EquipSlotType.Armor];
        Equip.OnClickMerge();
        // The stack becomes the item to raise and the worn one its material. Only Left drops, from
        // 2 to 1; the saved counts stay until the merge is carried out.
        Equip.OnClickItem(stock, -1);
        Equip.OnClickItem(built, -1);
        // A save at this moment holds everything.
        Assert.Equal((2, 1, 1), (stock.userEquipArgs!.count, stock.Left, Slot.equipArgs!.count));
        Equip.OnClickItem(built, -1);
        // Clicking anvil slot 2 hands the worn item back: its Left is 1 again. The merge button
        // then does nothing, as the material is missing.
        Equip.OnClickItem(built, 2);
        Assert.Equal((2, 1, false), (stock.userEquipArgs.count, built.Left, built.isLock));
        Equip.OnClickBtnMerge();
        Assert.Equal(3, Slot.equipArgs.rarity);

        Equip.OnClickItem(built, -1);
        Equip.OnClickBtnMerge();
        Assert.Equal((4, 1), (Slot.equipArgs.rarity, Slot.equipArgs.count));
        // One of the two copies and the worn item made the rarity 4 item, which is now worn, so a
        // single copy remains.
        Assert.Equal([(3, 1)], Stock());
    }

    [Fact]
    public void The_hold_is_sorted_by_quality_or_by_slot()
    {
        // An entry whose name the game doesn't know is left off the page but stays in the save,
        // hence four names shown and five entries kept.
        Open(static player => player.userEquip.listEquip.AddRange([
            new() { equipName = "warp_01", rarity = 4, count = 1 }, new() { equipName = "weapon_01", rarity = 0, count = 1 }, new() { equipName = "unheard_of", count = 1 }]));
        Assert.Equal(["warp_01", Armor, Armor, "weapon_01"], Names());
        Player.Tap(Find("textFilter"));
        Run(0.2);
        Assert.Equal(["weapon_01", Armor, Armor, "warp_01"], Names());
        Assert.Equal(5, User.listEquip.Count);

        static IEnumerable<string> Names() => Equip.uiEquipArgs.listEquipItem.Select(static item => item.userEquipArgs!.equipName);
    }

    private static void Own(UserData player, int rarity, int copies, bool isBuiltIn)
    {
        player.userEquip.listEquip = [new() { equipName = Armor, rarity = rarity, count = copies }];
        if (isBuiltIn) player.userEquip.dictEquipSlot[(int)EquipSlotType.Armor].equipArgs = new() { equipName = Armor, rarity = rarity, count = 1 };
    }

    /// <summary>
    /// Stacks with a count of zero are left out, so it doesn't matter whether a used-up stack is
    /// still in the list.
    /// </summary>
    private static (int Rarity, int Count)[] Stock() => [.. User.listEquip.Where(static item => item.count > 0).OrderBy(static item => item.rarity).Select(static item => (item.rarity, item.count))];

    /// <summary>
    /// The change is applied to the player before the game starts. The component has to be created
    /// and its Init awaited before the page can open.
    /// </summary>
    private void Open(Action<UserData>? change = null)
    {
        StartToHome("en", change);
        Await(new SceneObject("equipment").AddComponent<EquipSystem>().Init());
        Equip.Open();
        Run(0.6);
    }
}
