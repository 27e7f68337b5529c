/*
 * Keeps the player's gears with their level and star, and the names of the team. InitData sets up
 * a new player, and Fit brings levels and stars back into range.
 */
namespace Gridhold;

public sealed class UserGear
{
    /// <summary>The battle team.</summary>
    public List<string> listEquipGear = null!;

    /// <summary>
    /// A gear is unlocked exactly when it has an entry here.
    /// </summary>
    public Dictionary<string, UserGearArgs> dictGear = null!;

    /// <summary>The state of the video reward boxes, per gear.</summary>
    public Dictionary<string, List<int>> dictVolatileData = null!;

    public void InitData()
    {
        listEquipGear = ["101_gatling", "102_missile", "103_bomb", "203_mine", "104_frost", "201_drone"];
        dictGear = [];
        dictVolatileData = [];
        // The dictionary must exist by now. These are the six of the team, so no slot starts with
        // a gear that isn't owned.
        foreach (string gear in (string[])["101_gatling", "102_missile", "103_bomb", "104_frost", "203_mine", "201_drone"]) OnUnlockGear(gear);
    }

    public void Fit()
    {
        foreach (UserGearArgs gear in dictGear.Values)
        {
            gear.star = Math.Clamp(gear.star, 0, EventNameGear.MAX_GEAR_STAR);
            // The cap is that of the highest star, not of the gear's own.
            gear.level = Math.Clamp(gear.level, 0, MetaFormula.GetGearUpgradeNeedLevel(EventNameGear.MAX_GEAR_STAR));
        }
    }

    /// <summary>
    /// An owned gear keeps its level and star.
    /// </summary>
    public void OnUnlockGear(string gearName) => dictGear.TryAdd(gearName, new UserGearArgs { level = 1 });

    public bool IsGearUnlocked(string gearName) => dictGear.ContainsKey(gearName);

    /// <summary>
    /// True from star 3 on, false for a gear that isn't owned.
    /// </summary>
    public bool IsUltimate2Unlock(string gearName) => dictGear.TryGetValue(gearName, out UserGearArgs? gear) && gear.star > 2;
}

public sealed class UserGearArgs
{
    public int level;
    public int star;
}
