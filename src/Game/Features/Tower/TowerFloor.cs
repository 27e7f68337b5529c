namespace Gridhold;

/// <summary>Who holds a floor of a tower.</summary>
public static class TowerFloor
{
    private const string OPPONENT = "avatar_901";

    /// <summary>A higher floor keeps the pawns of the lower ones, adds to them, and all are stronger.</summary>
    public static TowerBattleArgs Build(TowerArgs tower, int floor, int seed)
    {
        var battle = new TowerBattleArgs { towerArgs = tower, floor = floor, opponentAvatarName = OPPONENT };
        string[] names = [.. GameData.allPawn.dictPawnData.Keys];
        var dice = new SeededRandom(seed);
        int level = GetLevel(tower, floor);
        int count = Between(tower.enemyMinSlot, tower.enemyMaxSlot, tower, floor);
        for (int slot = 0; slot < count; slot++)
        {
            battle.enemyPawnDict[slot] = new() { pawnName = names[dice.Next(0, names.Length)], level = level, star = 1 };
        }
        return battle;
    }

    public static int GetLevel(TowerArgs tower, int floor) => Between(tower.enemyMinLevel, tower.enemyMaxLevel, tower, floor);

    private static int Between(int lowest, int highest, TowerArgs tower, int floor)
    {
        float share = Math.Clamp((float)floor / tower.towerHeight, 0f, 1f);
        return (int)MathF.Round(lowest + ((highest - lowest) * share));
    }
}
