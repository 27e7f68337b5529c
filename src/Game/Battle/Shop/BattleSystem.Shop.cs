/*
 * Rolls the shop's offers, sells board tiles and lets the crew help when tokens run short.
 * OnRefreshBrick and OnExpand are the entries for players: each pays and goes on, or calls OfferAd
 * with the method that grants the same thing for nothing. Offers are plain BattleBrickArgs from
 * TileOffer and GearOffer. They reach the shop row only through events, one that replaces the row
 * and others that add to it.
 */
namespace Gridhold;

/// <summary>What the shop offers between the waves.</summary>
public sealed partial class BattleSystem
{
    /// <summary>
    /// Compared with expandCount, which rises only when tokens are paid in OnExpand; a tile from
    /// the crew leaves it and the price alone.
    /// </summary>
    private const int MAX_PAID_TILES = 10;
    private const int MAX_AD_REFRESHES = 1;
    private const int MAX_AD_TILES = 2;
    private const int MAX_AD_GEAR_SHOWINGS = 2;

    /// <summary>Rolls the shop, for tokens or free.</summary>
    public void OnRefreshBrick(bool isFree)
    {
        // The third wave of the first level leaves players alone with their merges.
        if (BattleData.IsFirstLevel && BattleData.currentWave == 3)
        {
            if (!isFree) TipManager.Instance.OnTip(LocalizationUtility.GetLocalization("tip/tip_battle_merge_first"));
            return;
        }
        // A free roll never touches the tokens. If paying fails, nothing is rolled here; the
        // crew's way comes back through OnRefreshBrickAD as a free roll.
        if (!isFree && !BattleData.UseBattleToken(BattleData.gearRefreshCost))
        {
            OfferAd(
                "popup/battle/popup_battle_gear_refresh_info", AdType.BattleGearRefresh, OnRefreshBrickAD,
                MAX_AD_REFRESHES - BattleData.battleWaveRefreshCount, MAX_AD_REFRESHES);
            return;
        }
        // Puts the run's seed in the high half and the number of rolls so far in the low half, so
        // the same roll of the same run starts from the same state. Seed 7 and count 2 give
        // 30064771074. It must come before the draws and before the count rises.
        Rng.Rules.State = ((ulong)BattleData.runSeed << 32) | (uint)BattleData.refreshCountTotal;
        List<BattleBrickArgs> offers = RollOffers();
        // OnRefreshBrickAD makes this call itself before its free roll, so it isn't repeated here.
        if (!isFree) BattleGridControl.Instance.InitInitialGearMerge();
        // True only for the first roll of a run, as the count rises further down.
        if (BattleData.refreshCountTotal < 1) OfferWeapons(offers);
        // A custom list, when there is one, replaces everything rolled so far, the weapons too.
        // The weights below go by this final list.
        offers = BattleFormula.GetCustomBattleBrickList() ?? offers;
        // What was not offered grows likelier.
        foreach (string gearName in BattleData.dictBattleGearWeight.Keys)
        {
            bool isOffered = offers.Exists(offer => offer.gearName == gearName);
            // A gear left out climbs from 1 to 1.2, 1.4 and so on, reaching the cap of 2 after
            // five rolls in a row; being offered sets it back to 1.
            BattleData.dictBattleGearWeight[gearName] = isOffered ? 1f : MathF.Min(BattleData.dictBattleGearWeight[gearName] + 0.2f, 2f);
        }
        BattleData.refreshCountPerWave += 1;
        BattleData.refreshCountTotal += 1;
        // The shop row answers by clearing itself and building these offers. TakeAdGear also uses
        // up the waiting gear, so it should run once per roll.
        EventManager.TriggerEvent(
            EventNameModeBattle.EVENT_BATTLE_REFRESH_ITEM_UI, new UIBattleMergeArgs { listBrickArgs = offers, adGearName = TakeAdGear() });
    }

    /// <summary>The gear that the crew has found flies into the shop.</summary>
    public void OnRefreshChooseGear(string gearName, int level, Vector2 iconPos) =>
        EventManager.TriggerEvent(
            EventNameModeBattle.EVENT_BATTLE_ADD_SHOP_ITEM_FLY_UI, new UIBattleBrickFlyArgs { brickArgs = GearOffer(gearName, level), position = iconPos });

    /// <summary>The expand button: a tile for tokens, or with the crew's help.</summary>
    public void OnExpand()
    {
        if (BattleData.expandCount >= MAX_PAID_TILES || BattleGridControl.Instance.GetExtendableGridCount() < 1)
        {
            TipManager.Instance.OnTip(LocalizationUtility.GetLocalization("tip/tip_battle_expand_limit"));
            return;
        }
        // Read before UpdateExpandCost changes it, so that players pay the price they were shown
        // and not the next one.
        int cost = BattleData.expandCost;
        if (BattleData.battleToken < cost)
        {
            OfferAd(
                "popup/battle/popup_battle_tile_refresh_info", AdType.BattleTileExpand, OnExpandTile,
                MAX_AD_TILES - BattleData.battleWaveExpandCount, MAX_AD_TILES);
            return;
        }
        BattleData.expandCount += 1;
        BattleData.UpdateExpandCost(BattleData.expandCount);
        // Paying redraws the button, which then tells the next price.
        BattleData.UseBattleToken(cost);
        OnExpandTile();
    }

    /// <summary>Two small tiles for nothing; a developer's button.</summary>
    public void OnGetBrick() => AddToShop(TileOffer("tile_solo"), TileOffer("tile_solo"));

    public void OnAddADGear(string gearName, Action? action)
    {
        // Without a name nothing is added and the action isn't called either.
        if (string.IsNullOrEmpty(gearName)) return;
        AddToShop(new BattleBrickArgs { gearName = gearName, level = 3, gearType = GearType.Gear });
        action?.Invoke();
    }

    private void OnExpandTile()
    {
        if (BattleGridControl.Instance.GetFreeExtendableGridName() is { } tileName) AddToShop(TileOffer(tileName));
    }

    /// <summary>The crew brings new offers, and one gear of three to choose.</summary>
    private void OnRefreshBrickAD()
    {
        // Raised first, so that the next OfferAd in this wave has none left and only shows a tip.
        BattleData.battleWaveRefreshCount.Value += 1;
        BattleGridControl.Instance.InitInitialGearMerge();
        OnRefreshBrick(true);
        // A copy, because shuffling the list itself would reorder the gears of the battle.
        List<string> gears = [.. BattleData.listBattleGear];
        Rng.Rules.Shuffle(gears);
        // Offers up to three of the shuffled gears; with fewer in the battle it offers them all.
        // One level holds for all of them: 2 for a draw up to 0.8, otherwise 3.
        PopupManager.Instance.OnPopup(new PopupBattleRefreshChooseGearArgs
        {
            target = "popup_battle_refresh_choose_gear",
            listGearName = gears[..Math.Min(3, gears.Count)],
            level = Rng.Rules.Value() <= 0.8f ? 2 : 3,
        });
    }

    /// <summary>
    /// Each turn tries a tile first and a gear only if no tile came. A turn that finds neither adds
    /// nothing, so the list can be shorter than shopGearRefreshNum.
    /// </summary>
    private static List<BattleBrickArgs> RollOffers()
    {
        // Only logs; the roll goes on with the small number.
        if (BattleData.shopGearRefreshNum <= 2) Log.Error("=== BattleSystem: 商店刷新gear个数小于3 ===");
        ChanceSystem chance = ChanceSystem.Instance;
        Dictionary<string, float> weights = chance.GetCurrentGearWeight();
        // When this is false, the chance for a tile isn't even asked for in the loop.
        bool mayOfferTiles = BattleGridControl.Instance.GetExtendableGridCount() >= 1 && !BattleData.IsFirstLevel;
        List<BattleBrickArgs> offers = [];
        for (int i = 0; i < BattleData.shopGearRefreshNum; i++)
        {
            string? tileName = mayOfferTiles && chance.ShouldGenerateExpandedBrick() ? chance.GetExpandedBrickName() : null;
            if (!string.IsNullOrEmpty(tileName)) offers.Add(TileOffer(tileName));
            else if (chance.GetRandomGearByWeight(weights) is { } gearName) offers.Add(GearOffer(gearName, chance.GetGearRefreshLevel()));
        }
        return offers;
    }

    /// <summary>A run starts with something that fights.</summary>
    private static void OfferWeapons(List<BattleBrickArgs> offers)
    {
        // The first character of the name tells what fights, so names must not be empty here.
        List<string> weapons = BattleData.listBattleGear.FindAll(static gearName => gearName[0] is '1' or '2');
        if (weapons.Count == 0) return;
        // Overwrites every offer, tiles too, at level 1. The number of offers stays, and the same
        // weapon may come up more than once.
        for (int i = 0; i < offers.Count; i++) offers[i] = GearOffer(Rng.Rules.Pick(weapons), 1);
    }

    /// <summary>The gear that a merge has put up for the crew to fetch, if players haven't seen it too often.</summary>
    private static string TakeAdGear()
    {
        string gearName = BattleData.adGearName;
        // While the crew isn't ready the name is kept for a later roll. Past this line it is
        // cleared, even if it turns out to have been shown twice already.
        if (gearName == "" || !CrewHelp.IsReady) return "";
        BattleData.adGearName = "";
        return BattleData.dictADGear.GetValueOrDefault(gearName) < MAX_AD_GEAR_SHOWINGS ? gearName : "";
    }

    /// <summary>Without the scrap, the crew may help out.</summary>
    private static void OfferAd(string textKey, AdType adType, Action onWatchAD, int left, int max)
    {
        // left is the maximum less what was used, so 1 of 1 used gives 0 and ends in a tip.
        if (left < 1 || !CrewHelp.IsReady)
        {
            TipManager.Instance.OnTip(LocalizationUtility.GetLocalization("popup/battle/offer_title"));
            return;
        }
        // Grants nothing itself; onWatchAD goes along with the popup.
        PopupManager.Instance.OnPopup(new PopupBattleADFuncTextArgs
        {
            target = "popup_battle_ad_func_text",
            text = LocalizationUtility.GetLocalization(textKey),
            count = left,
            maxCount = max,
            onWatchAD = onWatchAD,
            adType = adType,
        });
    }

    /// <summary>
    /// Adds to the row without clearing it, unlike the refresh event.
    /// </summary>
    private static void AddToShop(params List<BattleBrickArgs> offers) =>
        EventManager.TriggerEvent(EventNameModeBattle.EVENT_BATTLE_ADD_SHOP_ITEM_UI, new UIBattleMergeArgs { listBrickArgs = offers });

    /// <summary>
    /// needAd comes from the shape in the tile's row and is false if there is no such row.
    /// </summary>
    private static BattleBrickArgs TileOffer(string tileName) => new()
    {
        gearName = tileName,
        level = 1,
        gearType = GearType.Tile,
        needAd = GearRows.Gear(GearType.Tile, tileName) is { } tile && GearUtil.isAdShape(tile.shape),
    };

    /// <summary>
    /// The type is worked out from the name, so callers can pass any gear name without knowing its
    /// kind.
    /// </summary>
    private static BattleBrickArgs GearOffer(string gearName, int level) =>
        new() { gearName = gearName, level = level, gearType = GearUtil.TypeOf(gearName) };
}
