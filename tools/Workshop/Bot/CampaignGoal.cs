namespace Gridhold.Workshop;

/// <summary>From the first start to a level of the campaign, the way a sensible new player goes.</summary>
public abstract class CampaignGoal(string name, int chapter, int level) : Goal
{
    private const double HOUR = 3600;

    /// <summary>The hours at which the player has time for a game.</summary>
    private static readonly int[] leisure = [8, 12, 17, 21];

    private readonly BattleHand fighter = new();
    private readonly HomeHand keeper = new();

    public override string Name => name;

    public override bool IsReached => IsHome && GameData.userData.userProgress.normalProgress is var progress && (progress.chapter, progress.level).CompareTo((chapter, level)) >= 0;

    protected static bool IsHome => Game.Exists && Game.Instance.CurrentState == GameStates.Home;

    public override void Act(Bot bot)
    {
        if (fighter.Act(bot))
        {
            keeper.Refresh();
            return;
        }
        if (!Game.Exists || Game.Instance.CurrentState is not (GameStates.Home or GameStates.Battle or GameStates.PawnBattle) || !keeper.Act(bot))
        {
            bot.Wait(0.5);
            return;
        }
        if (!keeper.IsTired || keeper.HasPlans || !IsHome || !UIMain.Instance.CheckIsNoActiveUI()) return;
        bot.Leave(Rest(bot.Time.TimeOfDay.TotalHours));
        keeper.ComeBack();
    }

    /// <param name="time">Hours since midnight.</param>
    private static double Rest(double time)
    {
        int next = leisure.FirstOrDefault(hour => hour > time + 0.5, leisure[0] + 24);
        return (next - time) * HOUR;
    }
}

/// <summary>The first level is won.</summary>
public sealed class LevelGoal() : CampaignGoal("level", 1, 2);

public sealed class SecondChapterGoal() : CampaignGoal("chapter2", 2, 1);

/// <summary>Shows whether the difficulty goes on rising gently.</summary>
public sealed class ThirdChapterGoal() : CampaignGoal("chapter3", 3, 1);

/// <summary>Nearly the whole campaign: do gears and levels grow at the same pace?</summary>
public sealed class LastChapterGoal() : CampaignGoal("chapter7", 7, 1);

/// <summary>The last level of all is won.</summary>
public sealed class EndGoal() : CampaignGoal("end", 0, 0)
{
    public override bool IsReached => IsHome && GameData.userData.userProgress.normalProgress is { isReadyToUnlockSector: true } progress && progress.chapter == GameData.AllChapter.Keys.Max();
}
