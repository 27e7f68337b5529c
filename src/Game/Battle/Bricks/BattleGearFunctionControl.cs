/*
 * Keeps a list of bricks for each function and works through three of them when a wave starts.
 * OnBattleAction gives the gains at that moment: tokens, shield and mana. OnMergeViewRefresh comes
 * as an event of its own and shows them without booking tokens itself. Lookups by type go through
 * Bricks, which makes a missing list and drops dead bricks. OnInitBattle empties everything for a
 * new battle.
 */
namespace Gridhold;

/// <summary>Gears that work between the waves: they earn tokens, mend the shield or refill the mana.</summary>
public sealed class BattleGearFunctionControl : Singleton<BattleGearFunctionControl>
{
    private readonly Dictionary<GearFunctionType, List<BattleBrickObject>> gearFunctionDict = [];

    public void Init()
    {
        EventManager.StartListening<BattleActionArgs>(EventNameAction.EVENT_ON_BATTLE_ACTION, OnBattleAction);
        EventManager.StartListening<EventArgs>(EventNameAction.EVENT_ON_MERGEVIEW_REFRESH, OnMergeViewRefresh);
    }

    public void OnInitBattle() => gearFunctionDict.Clear();

    /// <summary>
    /// Nothing checks for duplicates: a brick added twice for a type is served twice a wave, and
    /// the removal by type takes out one entry.
    /// </summary>
    public void AddGearFunction(GearFunctionType gearFunctionType, BattleBrickObject brickObject) => Bricks(gearFunctionType).Add(brickObject);

    public void RemoveGearFunction(GearFunctionType gearFunctionType, BattleBrickObject brickObject) =>
        Bricks(gearFunctionType).Remove(brickObject);

    /// <summary>Takes a brick out of every function, whichever its row tells now.</summary>
    public void RemoveGearFunction(BattleBrickObject brickObject)
    {
        // Changes the lists but no keys, so the dictionary can be walked meanwhile.
        foreach (List<BattleBrickObject> bricks in gearFunctionDict.Values) bricks.Remove(brickObject);
    }

    public void OnBattleAction(BattleActionArgs args)
    {
        if (args.battleAction != BattleActionType.WaveStart) return;
        OnGetChip(Bricks(GearFunctionType.MoneyBag));
        OnShieldRecovery(Bricks(GearFunctionType.ShieldRecovery));
        OnManaRecovery(Bricks(GearFunctionType.ManaRecovery));
    }

    /// <summary>The camera has come to the board: now the player sees what the wave's start has brought.</summary>
    public void OnMergeViewRefresh(EventArgs? e)
    {
        foreach (BattleBrickObject brick in Bricks(GearFunctionType.MoneyBag))
        {
            brick.OnCustomFunctionExcute();
            // The number is worked out again from the level for display; OnGetChip is what adds
            // the tokens.
            VFXControl.Instance.OnVFXFlayerBatch([new RewardArgs { reward = ConstantItem.BATTLE_TOKEN, num = GetChipByLevel(brick.args.level) }]);
        }
        foreach (BattleBrickObject brick in Bricks(GearFunctionType.ShieldRecovery)) brick.OnCustomFunctionExcute();
    }

    public static void OnGetChip(List<BattleBrickObject> brickObjectList)
    {
        foreach (BattleBrickObject brick in brickObjectList) BattleData.AddBattleToken(GetChipByLevel(brick.args.level));
    }

    public static void OnShieldRecovery(List<BattleBrickObject> brickObjectList)
    {
        // The shield is mended by way of a hit on the castle that carries the brick's own bullet
        // values.
        foreach (BattleBrickObject brick in brickObjectList) BattleHitManage.Instance.DoHitCastle(brick.GetBaseBulletArgs(), Vector2.Zero);
    }

    public static void OnManaRecovery(List<BattleBrickObject> brickObjectList)
    {
        foreach (BattleBrickObject brick in brickObjectList)
        {
            // Without a base object nothing happens, and the brick's values aren't even asked for.
            BaseControl.Instance.BaseObject?.GainMana(ValueType.Fixed, brick.GetBaseBulletArgs().manaRecovery);
        }
    }

    /// <summary>
    /// Doubles with each level: 2, 4, 8 and 16 tokens for levels 1 to 4. Any other level earns 0,
    /// so a further level needs a wider range here.
    /// </summary>
    public static int GetChipByLevel(int level) => level is >= 1 and <= 4 ? 1 << level : 0;

    /// <summary>
    /// Hands out the live list, not a copy. Adding or removing bricks of this type while a caller
    /// loops over it breaks that loop, and so can another call of this method, as it may drop dead
    /// bricks.
    /// </summary>
    private List<BattleBrickObject> Bricks(GearFunctionType type)
    {
        if (!gearFunctionDict.TryGetValue(type, out List<BattleBrickObject>? bricks)) gearFunctionDict[type] = bricks = [];
        bricks.RemoveAll(static brick => !Alive(brick));
        return bricks;
    }
}
