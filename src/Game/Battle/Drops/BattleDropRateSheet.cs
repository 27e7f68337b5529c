namespace Gridhold;

/// <summary>The data asset "battle_droprate_sheet": how much loot a kill is worth.</summary>
public sealed class BattleDropRateSheet
{
    public List<UnitDropRates> dropRates = [];
    public List<RaceToCoinRateMulti> raceDropRateMulti = [];

    public BattleDropRates GetDropRates(UnitType unitType)
    {
        foreach (UnitDropRates rates in dropRates)
        {
            if (rates.unitType == unitType) return rates.dropRates;
        }
        return default;
    }

    /// <summary>Coins expected for a kill. A race without an entry brings none.</summary>
    public float GetCoinDropRates(UnitType unitType, UnitRace race)
    {
        foreach (RaceToCoinRateMulti multi in raceDropRateMulti)
        {
            if (multi.unitRace == race) return GetDropRates(unitType).coinRate * multi.dropRateMulti;
        }
        return 0f;
    }
}

/// <summary>Drops expected for a kill.</summary>
public struct BattleDropRates
{
    public float coinRate;
    public float barCoinRate;
    public float commonShardRate;
    public float uncommonShardRate;
    public float rareShardRate;
}

public struct UnitDropRates
{
    public UnitType unitType;
    public BattleDropRates dropRates;
}

public struct RaceToCoinRateMulti
{
    public UnitRace unitRace;
    public float dropRateMulti;
}
