namespace Gridhold.Workshop;

/// <summary>From the first start to a won level: lands, buys, drags, merges, fights and learns.</summary>
public sealed class LevelGoal : Goal
{
    /// <summary>The buttons that lead from a battle's end into the next one.</summary>
    private static readonly string[] way = ["objBtnClaim", "objBattle", "btnPlay"];

    private readonly BattleHand hand = new();

    public override string Name => "level";

    public override bool IsReached =>
        Game.Exists && Game.Instance.CurrentState == GameStates.Home
        && GameData.userData.userProgress.normalProgress is { } progress && (progress.chapter > 1 || progress.level > 1);

    public override void Act(Bot bot)
    {
        if (!hand.Act(bot) && !way.Any(bot.TryTap)) bot.TapSomething();
    }
}
