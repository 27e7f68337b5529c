namespace Gridhold.Workshop;

/// <summary>
/// What a player has come to: all that makes battles easier. One for each chapter, as the bot began it in a usual campaign,
/// lies in Players, so that levels are always measured with the growth they meet.
/// </summary>
public sealed class PlayerRecord
{
    /// <summary>In each chapter.</summary>
    private const int LEVELS = 5;

    private const int CHAPTERS = 7;

    public UserGear userGear = null!;
    public UserTalent userTalent = null!;
    public UserRelic userRelic = null!;
    public UserBattleBase userBattleBase = null!;
    public int luck;

    /// <summary>Records to use instead of those in the program.</summary>
    public static string? Folder { get; set; }

    public static PlayerRecord Of(UserData player) => new()
    {
        userGear = player.userGear,
        userTalent = player.userTalent,
        userRelic = player.userRelic,
        userBattleBase = player.userBattleBase,
        luck = player.userStats.luck,
    };

    /// <summary>Whoever arrives at a level has come a part of the way from this chapter's record to the next one.</summary>
    public static PlayerRecord Arriving(int chapter, int level)
    {
        PlayerRecord before = Read(chapter);
        PlayerRecord after = Read(chapter + 1);
        float way = (level - 1f) / LEVELS;
        PlayerRecord nearest = way > 0.5f ? after : before;
        foreach ((string gear, UserGearArgs args) in nearest.userGear.dictGear)
        {
            int from = before.userGear.dictGear.GetValueOrDefault(gear)?.level ?? 1;
            args.level = (int)MathF.Round(from + ((after.userGear.dictGear[gear].level - from) * way));
        }
        return nearest;
    }

    /// <summary>Who has such a power: somebody on the way through the campaign, with the team's gears raised by what is missing.</summary>
    public static PlayerRecord WithPower(int power)
    {
        PlayerRecord player = Enumerable.Range(1, CHAPTERS + 1).Select(Read).LastOrDefault(record => record.Power() <= power) ?? Read(1);
        while (player.Power() < power)
        {
            foreach (string gear in player.userGear.listEquipGear) player.userGear.dictGear[gear].level++;
        }
        return player;
    }

    public UserData ToPlayer()
    {
        UserData player = BattleHarness.NewPlayer();
        (player.userGear, player.userTalent, player.userRelic, player.userBattleBase) = (userGear, userTalent, userRelic, userBattleBase);
        player.userStats.luck = luck;
        return player;
    }

    /// <summary>The same player with another team.</summary>
    /// <param name="level">Of its gears; 0 for what those of the record have on average.</param>
    public PlayerRecord With(IReadOnlyCollection<string> gears, int level)
    {
        if (level == 0) level = (int)MathF.Round((float)userGear.listEquipGear.Average(gear => userGear.dictGear[gear].level));
        if (gears.Count == 0) gears = [.. userGear.dictGear.Keys];
        userGear.dictGear = gears.ToDictionary(static gear => gear, _ => new UserGearArgs { level = level });
        userGear.listEquipGear = [.. GearSystem.StrongestFirst(gears).Take(EventNameGear.MAX_GEAR_EQUIP)];
        return this;
    }

    private int Power()
    {
        GameData.userData = ToPlayer();
        PowerSystem.Instance.Init();
        return PowerSystem.Instance.GetTotalPower();
    }

    private static PlayerRecord Read(int chapter)
    {
        string name = $"chapter{chapter}.json";
        using Stream file = Folder is null ? typeof(PlayerRecord).Assembly.GetManifestResourceStream(name)! : File.OpenRead(Path.Combine(Folder, name));
        using var text = new StreamReader(file);
        return SaveFormat.Read<PlayerRecord>(text.ReadToEnd())!;
    }
}
