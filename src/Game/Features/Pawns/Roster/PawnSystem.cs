namespace Gridhold;

/// <summary>The player's pawns. Each comes with its gear and fights at the gear's level and stars.</summary>
public sealed partial class PawnSystem : Singleton<PawnSystem>
{
    private const string SHARD_PET = "item_shard_pet_";

    private static UserGear UserGear => GameData.userData.userGear;

    private static Dictionary<string, PawnData> All => GameData.allPawn.dictPawnData;

    public void Init()
    {
        uiPawnArgs = new UIPawnArgs();
        dictHealthBonus.Clear();
        dictAttackBonus.Clear();
        CalculateAllBonus();
    }

    /// <summary>Whether the player can bring this pawn.</summary>
    public static bool IsAvailable(string pawnName) => All.TryGetValue(pawnName, out PawnData? pawn) && UserGear.IsGearUnlocked(pawn.gearName);

    /// <summary>All pawns the player has, with the records of their gears.</summary>
    public OrderedDictionary<string, UserGearArgs> OnGetUnlockPawn() =>
        new(All.Keys.Where(IsAvailable).Select(static pawnName => KeyValuePair.Create(pawnName, UserGear.dictGear[All[pawnName].gearName])));

    /// <summary>For the developers' tools.</summary>
    public void OnDebugGetPawn() => RewardSystem.Instance.OnReward(
        [.. All.Keys.Select(static pawnName => new RewardArgs { reward = SHARD_PET + pawnName, num = 100 })], RewardViewType.Overlay, null);
}
