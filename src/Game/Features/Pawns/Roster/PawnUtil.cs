namespace Gridhold;

/// <summary>What pawns are worth, and what they cost.</summary>
public static class PawnUtil
{
    private const string SHARD_PREFIX = "item_shard_";
    private const int LEVELS_PER_CHAPTER = 20;
    private const float POWER_OF_HEALTH = 0.25f;
    private static readonly int[] firstSteps = [1, 2, 2, 5, 5, 10, 15, 20, 20, 20];

    /// <summary>Shards for a star, by the star that the price holds for no more.</summary>
    private static readonly (int Below, int Cost)[] starUpCost = [(2, 1), (6, 2), (11, 5), (17, 15), (23, 40), (30, 100)];

    public static int GetPawnTotalPower(Dictionary<int, PawnInBattleArgs> team) => team.Values.Sum(static pawn => GetPawnPower(pawn.pawnName, pawn.level, pawn.star));

    /// <summary>What a pawn is worth in a fight. Health tells it, as damage grows with it.</summary>
    public static int GetPawnPower(string pawnName, int level, int star) =>
        Whole(PawnBattleUnitControl.GetPawnStrength(GameData.allPawn.dictPawnData[pawnName], level, star).Health * POWER_OF_HEALTH);

    /// <summary>Measured like that of others, with what talents, relics and stars give the player's own.</summary>
    public static int GetPlayerTeamPower(IEnumerable<string> pawnNames)
    {
        GlobalBonusData.InitGlobalBattleBonus();
        return pawnNames.Sum(static pawnName =>
        {
            PawnData pawn = GameData.allPawn.dictPawnData[pawnName];
            UserGearArgs gear = GameData.userData.userGear.dictGear[pawn.gearName];
            return Whole(GetPawnPower(pawnName, gear.level, gear.star) * GetBonusStrength(pawn));
        });
    }

    /// <summary>The pawns that would make up the player's strongest team.</summary>
    public static IEnumerable<string> GetBestTeam() => PawnSystem.Instance.OnGetUnlockPawn().Keys
        .OrderByDescending(static pawnName => GetPlayerTeamPower([pawnName])).Take(EventNamePawnBattle.EQUIP_SLOT_COUNT);

    public static string GetPawnIconNameFromShard(string shardName)
    {
        if (shardName.StartsWith(SHARD_PREFIX, StringComparison.Ordinal)) return shardName[SHARD_PREFIX.Length..];
        Log.Error($"=== PetUtil :: shardName is not valid: {shardName} ===");
        return "";
    }

    /// <summary>Tokens from this level to the next.</summary>
    public static int GetLevelCost(int level, Rarity rarity) =>
        Enumerable.Range(1, Math.Max(level, 0)).Sum(CalculateDeltaCost) * GetRarityCostValue(rarity);

    public static int CalculateDeltaCost(int level) =>
        level >= 1 && level <= firstSteps.Length ? firstSteps[level - 1] : (int)MathF.Ceiling(level / 10f) * 10;

    public static int GetStarUpCost(int star) => starUpCost.FirstOrDefault(price => star < price.Below).Cost;

    /// <summary>Each chapter allows twenty levels more.</summary>
    public static bool CheckCanUpgrade(int level) =>
        level < EventNamePawn.MAX_LEVEL && level < LEVELS_PER_CHAPTER * GameData.ChapterID;

    public static int GetRarityCostValue(Rarity rarity) => rarity is >= Rarity.Rare and <= Rarity.Arcane ? rarity - Rarity.Rare + 1 : 0;

    /// <summary>What every milestone of such a pawn gives to all, in percent.</summary>
    public static int GetRarityUpgradePercent(Rarity rarity) => rarity is >= Rarity.Rare and <= Rarity.Arcane ? rarity - Rarity.Rare + 3 : 0;

    public static float GetRarityUpgradeValue(Rarity rarity) => GetRarityUpgradePercent(rarity) / 100f;

    /// <summary>A damaged record may hold any level; the powers of a team must still add up.</summary>
    private static int Whole(float power) => (int)Math.Clamp(MathF.Ceiling(power), 0f, 1e8f);

    /// <summary>Damage grows alone, while power stands for damage and health alike: so the root of it counts.</summary>
    private static float GetBonusStrength(PawnData pawn)
    {
        UnitArgs unit = GameData.AllUnit[pawn.unitName];
        BattleDamageTypeBonus bonus = GlobalBonusData.battleDamageTypeBonus[unit.damageType];
        float crits = Crits(unit.criticRate + bonus.critRateBonus, unit.criticDamage + bonus.critDamageBonus) / Crits(unit.criticRate, unit.criticDamage);
        return MathF.Sqrt((1f + bonus.damageBonus) * (1f + bonus.attackSpeedBonus) * crits);

        static float Crits(float rate, float damage) => 1f + (Math.Min(rate, 1f) * (damage + AttackData.CRIT_FACTOR - 1f));
    }

    /// <summary>The next milestone: health and damage take turns, every five levels.</summary>
    public static string GetPawnUpgradeEffect(int level, Rarity rarity)
    {
        int step = level / 5;
        string attribute = LocalizationUtility.GetLocalizationMapping(step % 2 == 1 ? "mapping/attr/mapping_attr_damage" : "mapping/attr/mapping_attr_health");
        return $"Lv.{(step * 5) + 5}{attribute}+{GetRarityUpgradePercent(rarity)}%";
    }
}
