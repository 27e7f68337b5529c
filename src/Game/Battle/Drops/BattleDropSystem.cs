/*
 * Creates, tracks and removes the drops on the field, and passes what they yield on to BattleData.
 * Init loads the rate sheet and templates; after that CreateBattleDrop makes a drop, places it
 * through a callback and registers it in battleDrops. Events drive the rest: a level start deals
 * the decks, a level end or the player's death clears the field, and the death of an enemy pays
 * coins without any drop object. Drops call back into this singleton when they are handled.
 */
namespace Gridhold;

/// <summary>Loot: coins for kills, and what lies on the field until somebody picks it up.</summary>
public sealed partial class BattleDropSystem : Singleton<BattleDropSystem>
{
    /// <summary>What falls from the sky starts no higher than this.</summary>
    private const float MAX_FALL_HEIGHT = 15f;

    /// <summary>In the order of <see cref="BattleDropType"/>.</summary>
    private static readonly string[] templateNames = ["battledrop_item_1", "battledrop_exp_1", "battledrop_chestbox_1", "battledrop_heroupgrade_1"];

    private readonly List<BattleDropBase> battleDrops = [];
    /// <summary>
    /// Indexed by BattleDropType, in step with templateNames; entries are null until Init has
    /// loaded them.
    /// </summary>
    private readonly Template?[] prefabs = new Template?[templateNames.Length];
    private BattleDropRateSheet battleDropRateSheet = new();

    /// <summary>Places for supplies; without any they fall near the base.</summary>
    private Vector2[] supplyLocationDeck = [];
    private int supplyLocDeckCounter;

    /// <summary>
    /// SortShards reads GameData, so gear and item data must be loaded before this runs.
    /// </summary>
    public async Task Init()
    {
        battleDropRateSheet = await GameAssets.GetScriptablesAsync<BattleDropRateSheet>("battle_droprate_sheet") ?? new BattleDropRateSheet();
        for (int i = 0; i < prefabs.Length; i++) prefabs[i] = await GameAssets.GetPrefabAsync(templateNames[i]);
        SortShards();
    }

    public void RegisterBattleDrop(BattleDropBase drop) => battleDrops.Add(drop.Init());

    /// <summary>
    /// Leaves the list before CleanUp, so the drop is no longer found among those to collect.
    /// </summary>
    public void RemoveBattleDrop(BattleDropBase drop)
    {
        battleDrops.Remove(drop);
        drop.CleanUp();
    }

    /// <summary>
    /// Returns null, after logging, when the template is not loaded or carries no drop component;
    /// callers have to expect that.
    /// </summary>
    public BattleDropBase? CreateBattleDrop(BattleDropType dropType, Vector2 location, Action<BattleDropBase, Vector2>? dropAction)
    {
        BattleDropBase? drop = prefabs[(int)dropType]?.Instantiate(Object).GetComponent<BattleDropBase>();
        if (drop is null)
        {
            Log.Error($"=== BattleDropSystem: the template {templateNames[(int)dropType]} has no drop ===");
            return null;
        }
        drop.Object.Position = location;
        // Runs before RegisterBattleDrop, and so before the drop's Init, which may read the
        // position: BattleDrop_HeroUpgrade takes its line's first points from it.
        dropAction?.Invoke(drop, location);
        RegisterBattleDrop(drop);
        return drop;
    }

    /// <summary>Sends supplies for the hero.</summary>
    public void OnFightStart()
    {
        Vector2 location;
        if (supplyLocationDeck.Length == 0)
        {
            Log.Warning("No Valid Supply Location found, Use Random Locations");
            location = GeometryUtil.RandomPointInCircle(Vector2.Zero, 4f, 5f);
        }
        else
        {
            location = GeometryUtil.RandomPointInCircle(Deal(supplyLocationDeck, ref supplyLocDeckCounter), 0f, 1f);
        }
        CreateBattleDrop(BattleDropType.HeroUpgrade, location, FallToLocation);
    }

    /// <summary>
    /// The rate is an expected number that rounds up once the roll succeeds. A rate of 0.3 gives
    /// one item in about three of ten cases; 2.5 gives three, and the remaining -0.5 ends the loop.
    /// A rate of 0 gives nothing.
    /// </summary>
    public void TryCreateDropItem(BattleDropItemType itemType, Vector2 location, float rate)
    {
        while (rate > Rng.Rules.Value())
        {
            int amount = Math.Max(1, (int)MathF.Ceiling(rate));
            for (int i = 0; i < amount; i++)
            {
                // The key is asked for per item, so shards of one batch can differ. It is set
                // after registration, and Init therefore still sees an empty key.
                if (CreateBattleDrop(BattleDropType.Item, location, BounceToLocation) is BattleDrop_Item item) item.SetItemType(GetItemKey(itemType));
            }
            rate -= amount;
        }
    }

    /// <summary>What the end of a wave collects.</summary>
    public List<BattleDropBase> GetPickableDropsAfterWave(bool isFinalWave) =>
        battleDrops.FindAll(drop => isFinalWave ? drop.AutoPickAfterLastWave : drop.AutoPickAfterEachWave);

    public void RemoveAllBattleDrops()
    {
        // CleanUp must not take drops off the list itself, since changing the list inside this
        // loop would throw.
        foreach (BattleDropBase drop in battleDrops) drop.CleanUp();
        battleDrops.Clear();
    }

    /// <summary>
    /// Has the signature of a dropAction, so it can be handed to CreateBattleDrop; FallToLocation
    /// does too.
    /// </summary>
    public void BounceToLocation(BattleDropBase dropBase, Vector2 location) =>
        dropBase.BounceToLocation(GeometryUtil.RandomPointInCircle(location, 0.3f, 0.6f));

    public void FallToLocation(BattleDropBase dropBase, Vector2 location)
    {
        // For a landing height of 2 the start is 15, not 22; for -8 it is 12.
        dropBase.Object.Position = new Vector2(location.X, MathF.Min(location.Y + 20f, MAX_FALL_HEIGHT));
        dropBase.FallToLocation(location, 5f, 0.5f, null);
    }

    public void AddExperience(int expValue) => BattleData.AddInGameExp(expValue);

    public void AddItemToData(string itemKey, int num) => BattleData.AddItemReward(itemKey, num);

    /// <summary>
    /// Given to PushUpgrade as the callback that records a chosen upgrade.
    /// </summary>
    public void OnPickUpgradeUpdate(HeroUpgradeData heroUpgrade) => BattleData.AddHeroDynamicUpgrade(heroUpgrade);

    protected override void OnStart()
    {
        EventManager.StartListening<UnitDeathEventArgs>(EventNameUnit.EVENT_UNIT_ON_DEAD, PlaceDropOnDeadUnit);
        EventManager.StartListening<ActionArgs>(EventNameAction.EVENT_ON_ACTION, LevelActionHandle);
        EventManager.StartListening<BattleActionArgs>(EventNameAction.EVENT_ON_BATTLE_ACTION, WaveActionHandle);
    }

    /// <summary>The coins of a kill go straight into the run's rewards.</summary>
    private void PlaceDropOnDeadUnit(UnitDeathEventArgs args)
    {
        if (!args.IsPVEEnemy) return;
        // Each chapter adds 5% of the base rate, so chapter 4 multiplies it by 1.2.
        float rate = battleDropRateSheet.GetCoinDropRates(args.unitType, args.unitRace) * (1f + (0.05f * GameData.ChapterID));
        int count = 0;
        // Whole parts of the rate are certain and the rest is a chance. With 2.3, two coins are
        // sure and a third comes in about 30% of cases.
        for (; Rng.Rules.Value() < rate; rate -= 1f) count++;
        // Also called with 0 when no coin fell; only the effect below depends on the count.
        AddItemToData("item_coin", count * BattleFormula.GetItemMultiplier("item_coin"));
        if (count > 0) VFXControl.Instance.OnUIJumpVFX("item_coin", args.position, 0.7f, 3f, 0.6f, true);
    }

    /// <summary>
    /// Decks are dealt at the start of each level, so no deck order carries over from the level
    /// before.
    /// </summary>
    private void LevelActionHandle(ActionArgs args)
    {
        if (args.action == ActionType.LevelStart) DealDecks();
        if (args.action != ActionType.LevelEnd) return;
        supplyLocationDeck = [];
        RemoveAllBattleDrops();
    }

    private void WaveActionHandle(BattleActionArgs args)
    {
        // Clears only the field; the decks stay as they are, as the level has not ended by this.
        if (args.battleAction == BattleActionType.PlayerDead) RemoveAllBattleDrops();
    }
}
