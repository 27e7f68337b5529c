namespace Gridhold;

/// <summary>
/// The crew has its hands full in a battle. A few times it can be spared: for new gears, a deck tile, a gear of a higher
/// level or a second skill. Whoever uses it early has nothing left for the last waves.
/// </summary>
public static class CrewHelp
{
    /// <summary>One help for so many waves of the level.</summary>
    private const int WAVES = 5;

    public static int Max => BattleData.IsFirstLevel ? 0 : (BattleData.totalWave + WAVES - 1) / WAVES;

    public static int Left => Math.Max(0, Max - BattleData.crewHelpCount);

    public static bool IsReady => Left > 0;

    public static string Text => LocalizationUtility.GetLocalization("battle/crew_help_left", $"{Left}", $"{Max}");

    /// <summary>Asks for help. A voucher can take its place, and then it doesn't count.</summary>
    public static void Ask(AdType type, Action onHelp, Action? onRefused = null) =>
        AdsManager.Instance.OnVideoAdSkippable(GameData.allAd.dictAdData[type], onHelp, onRefused);

    /// <summary>The crew has helped. Repairing a fallen ship, and what comes after the battle, is no favour.</summary>
    public static void Count(AdType type)
    {
        if (type is >= AdType.BattleTilePurchase and <= AdType.BattleGearAdvanced) BattleData.crewHelpCount.Value++;
    }
}
