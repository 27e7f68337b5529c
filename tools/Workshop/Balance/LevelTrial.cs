using System.Globalization;

namespace Gridhold.Workshop;

/// <summary>A level, fought by a simple player with six gears of one level and the talents that go with them.</summary>
public sealed record LevelTrial(int Chapter, int Level, ChapterMode Mode = ChapterMode.Normal)
{
    /// <summary>What the gears of somebody who plays every day have come to in each chapter.</summary>
    private static readonly int[] usualLevels = [1, 6, 9, 12, 14, 17, 18];

    /// <summary>And their ranks of talents.</summary>
    private static readonly int[] usualRanks = [0, 1, 2, 3, 4, 6, 7];

    public static int Chapters => usualLevels.Length;

    public int UsualGearLevel => usualLevels[Chapter - 1];

    /// <summary>How many levels the enemies gain with each wave, if not what the level says.</summary>
    public float? Growth { get; init; }

    /// <summary>Told after each wave.</summary>
    public Action<string>? Tell { get; init; }

    public static LevelTrial Parse(string name)
    {
        int[] parts = Array.ConvertAll(name.Split('-'), static text => int.Parse(text, CultureInfo.InvariantCulture));
        return new LevelTrial(parts[0], parts[1]);
    }

    /// <param name="owned">The gears the player owns. None: those that everybody begins with.</param>
    /// <param name="gearLevel">Their level.</param>
    /// <param name="seed">Other offers and enemies for each.</param>
    public TrialOutcome Play(IReadOnlyCollection<string> owned, int gearLevel, ulong seed)
    {
        Storage.Current = new MemoryStorage();
        Scene.Current.Clear();
        var loop = new MainLoop(seed);
        UserData player = BattleHarness.NewPlayer();
        if (owned.Count > 0) player.userGear.dictGear = owned.ToDictionary(static name => name, static _ => new UserGearArgs());
        foreach (UserGearArgs args in player.userGear.dictGear.Values) args.level = gearLevel;
        int rank = usualRanks[Chapter - 1];
        player.userTalent.advancedLevel = rank;
        player.userTalent.listTalentLevel = [.. Enumerable.Repeat(rank * TalentUtil.SLOT_LEVELS, 3)];
        var harness = new BattleHarness(loop) { Help = SimplePlayer.Help };
        harness.Open(player);
        if (owned.Count > 0) GameData.userData.userGear.listEquipGear = [.. GearSystem.StrongestFirst(owned).Take(EventNameGear.MAX_GEAR_EQUIP)];
        var hand = new SimplePlayer();
        harness.Start(Chapter, Level, Mode);
        BattleData.unitLevelGrowth = Growth ?? BattleData.unitLevelGrowth;
        double start = GameTime.Now;
        BattlePhase phase = BattlePhase.Prepare;
        float health = 1f;
        while (phase == BattlePhase.Prepare)
        {
            hand.Prepare();
            int wave = BattleData.currentWave;
            double began = GameTime.Now;
            phase = harness.Fight();
            health = BaseControl.Instance.BaseObject!.GetHealthPercent();
            Tell?.Invoke(FormattableString.Invariant($"{wave,4}  base {health,4:P0}  {GameTime.Now - began,3:0} s  skill level {BattleData.inGameLevel.Value}  tokens {BattleData.battleToken.Value} of {BattleData.battleTokenEarned}, rolls {BattleData.refreshCountTotal}  {Board()}"));
        }
        int waves = BattleData.currentWave - (BattleData.isPassLevel ? 0 : 1);
        return new TrialOutcome(BattleData.isPassLevel, waves, BattleData.totalWave, health, GameTime.Now - start);
    }

    private static string Board() =>
        string.Join(' ', BattleGridControl.Instance.listBrickArgs.Values.OrderByDescending(static brick => brick.level).Select(static brick => $"{brick.gearName}:{brick.level}"));
}
