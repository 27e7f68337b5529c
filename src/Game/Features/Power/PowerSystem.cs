/*
 * Works out the player's power and reports each change. The numbers build on each other:
 * CalculateGearPower caches a gear's power, ChangeGearTeamPower sums the equipped ones,
 * CalculateTalentPower derives the talents' part from that sum, and OnTotalPowerChanged adds the
 * two and tells the rest of the game. Each step calls the next, so a caller enters at the first
 * one that its change touches. The totals are stored, so they go stale until one of these is
 * called.
 */
namespace Gridhold;

/// <summary>One number for the player's strength: the team, the stars of all gears, and the talents.</summary>
public sealed class PowerSystem : Singleton<PowerSystem>
{
    private const string Popup = "popup_power_change";

    /// <summary>Every star of every gear adds this share of the team's power.</summary>
    private const float StarShare = 0.05f;

    /// <summary>
    /// Power by gear name, from rarity and level alone; stars come in later, in TeamPower. Only
    /// Init clears it.
    /// </summary>
    private readonly Dictionary<string, int> dictGearPower = [];
    /// <summary>
    /// True only while Init runs. It keeps ChangeTotalPower quiet, or the climb from 0 would pop up
    /// as a gain.
    /// </summary>
    private bool isInit;

    public int totalGearPower { get; private set; }

    public int totalTalentPower { get; private set; }

    public int totalAllPower { get; private set; }

    private static UserGear UserGear => GameData.userData.userGear;

    public void Init()
    {
        dictGearPower.Clear();
        totalAllPower = 0;
        isInit = true;
        CalculateWeaponPower();
        CalculateTalentPower();
        OnTotalPowerChanged();
        isInit = false;
    }

    public void CalculateWeaponPower()
    {
        foreach (string gearName in UserGear.dictGear.Keys) CalculateGearPower(gearName);
        ChangeGearTeamPower();
    }

    public void CalculateGearPower(string gearName)
    {
        // A gear that the player lacks, or that has no row in the table, is passed over and its
        // cached value stays as it was.
        if (!UserGear.dictGear.TryGetValue(gearName, out UserGearArgs? gear)) return;
        if (!GameData.AllGear[GearType.Gear].TryGetValue(gearName, out GearArgs? row)) return;
        dictGearPower[gearName] = MetaFormula.GetGearPower(gearName, row.rarity, gear.level);
    }

    public void ChangeGearPower(string gearName)
    {
        CalculateGearPower(gearName);
        // The level of a gear outside the team adds nothing to the total, so the cache alone is
        // brought up to date.
        if (UserGear.listEquipGear.Contains(gearName)) ChangeGearTeamPower();
    }

    public void ChangeGearTeamPower()
    {
        // Set before CalculateTalentPower, which reads it.
        totalGearPower = TeamPower(UserGear.listEquipGear);
        CalculateTalentPower();
    }

    public void CalculateTalentPower()
    {
        totalTalentPower = TalentPower(totalGearPower);
        OnTotalPowerChanged();
    }

    /// <summary>Tells everyone who shows, ranks or remembers the power.</summary>
    public void OnTotalPowerChanged()
    {
        // Kept before the total is overwritten, as the popup needs both ends of the change.
        int before = totalAllPower;
        totalAllPower = totalGearPower + totalTalentPower;
        ChangeTotalPower(before, totalAllPower);
        EventManager.TriggerEvent(EventNameHeader.EVENT_HEADER_REFRESH_POWER, new UIHeaderArgs { power = totalAllPower });
        UserProgress progress = GameData.userData.userProgress;
        progress.highestPower = Math.Max(progress.highestPower, totalAllPower);

        List<UserRankStageData> stages = GameData.userData.userRanking.powerStage;
        // The number of stages reached is also the index of the next one. With 3 in the list, the
        // power is held against stage 3, and the new entry gets stage 3. A call adds one stage at
        // most, however far the power has jumped.
        if (totalAllPower < AgentUtility.GetPowerLBStage(stages.Count)) return;
        stages.Add(new UserRankStageData { stage = stages.Count, isPlayer = true });
        ActionArgs.Raise(ActionType.RankUpdate);
    }

    /// <summary>0 for a gear that the player doesn't have.</summary>
    public int GetGearPower(string gearName) => dictGearPower.GetValueOrDefault(gearName);

    public int GetGearTotalStar() => UserGear.dictGear.Values.Sum(static gear => gear.star);

    public int GetTotalGearPower() => totalGearPower;

    public int GetTotalPower() => totalAllPower;

    /// <summary>The total power with another team.</summary>
    public int CalculateTempGearPower(List<string> listGearName)
    {
        // Talents are reckoned from this team's power and not from totalGearPower. Nothing is
        // stored, so comparing teams raises no popup or event.
        int team = TeamPower(listGearName);
        return team + TalentPower(team);
    }

    public void ChangeTotalPower(int oldPower, int newPower)
    {
        if (isInit || oldPower == newPower) return;
        // A popup from an earlier change may still be counting; it makes way, so that two don't
        // overlap.
        PopupManager.Instance.CloseByName(Popup);
        PopupManager.Instance.OnPopup(new PopupPowerChangeArgs { target = Popup, oldPower = oldPower, newPower = newPower });
    }

    private static int TalentPower(int gearPower)
    {
        UserTalent talent = GameData.userData.userTalent;
        return MetaFormula.GetTalentPower(talent.listTalentLevel, talent.advancedLevel, gearPower);
    }

    private int TeamPower(List<string> team)
    {
        // Gears without a cached power count as 0. The star share takes in the stars of all owned
        // gears, not just the team's, and loses its fraction: a team of 251 with 10 stars gets 10
        // * 0.05 * 251 = 125.5, cut to 125, which makes 376.
        int sum = team.Sum(GetGearPower);
        return sum + (int)(GetGearTotalStar() * StarShare * sum);
    }
}
