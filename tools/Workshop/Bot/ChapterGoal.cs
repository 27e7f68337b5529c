namespace Gridhold.Workshop;

/// <summary>From the first start through whole chapters, into another.</summary>
public abstract class ChapterGoal(int chapter) : Goal
{
    /// <summary>Long enough for a few more levels.</summary>
    private const double REST = 2 * 3600;

    private readonly BattleHand fighter = new();
    private readonly HomeHand keeper = new();

    public override string Name => $"chapter{chapter}";

    public override bool IsReached => IsHome && GameData.userData.userProgress.normalProgress.chapter >= chapter;

    private static bool IsHome => Game.Exists && Game.Instance.CurrentState == GameStates.Home;

    public override void Act(Bot bot)
    {
        if (fighter.Act(bot))
        {
            keeper.Refresh();
            return;
        }
        if (!Game.Exists || Game.Instance.CurrentState is not (GameStates.Home or GameStates.Battle) || !keeper.Act(bot))
        {
            bot.Wait(0.5);
            return;
        }
        if (!keeper.IsTired || !IsHome || !UIMain.Instance.CheckIsNoActiveUI()) return;
        keeper.IsTired = false;
        bot.Leave(REST);
    }
}

public sealed class SecondChapterGoal() : ChapterGoal(2);

/// <summary>Shows whether the difficulty goes on rising gently.</summary>
public sealed class ThirdChapterGoal() : ChapterGoal(3);
