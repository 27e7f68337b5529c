namespace Gridhold;

/// <summary>The player's pawns. Each comes with its gear and fights at the gear's level and stars.</summary>
public sealed partial class PawnSystem : Singleton<PawnSystem>
{
    private static UserGear UserGear => GameData.userData.userGear;

    public void Init() { }

    /// <summary>Whether the player can bring this pawn.</summary>
    public static bool IsAvailable(string pawnName) =>
        GameData.allPawn.dictPawnData.TryGetValue(pawnName, out PawnData? pawn) && UserGear.IsGearUnlocked(pawn.gearName);

    /// <summary>All pawns the player has, with the records of their gears.</summary>
    public OrderedDictionary<string, UserGearArgs> OnGetUnlockPawn() =>
        new(GameData.allPawn.dictPawnData.Keys.Where(IsAvailable).Select(static pawnName =>
            KeyValuePair.Create(pawnName, UserGear.dictGear[GameData.allPawn.dictPawnData[pawnName].gearName])));
}
