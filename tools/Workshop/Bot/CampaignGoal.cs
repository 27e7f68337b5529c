namespace Gridhold.Workshop;

/// <summary>From the first start to a level of the campaign, the way a sensible new player goes.</summary>
public abstract class CampaignGoal(string name, int chapter, int level) : Goal
{
    /// <summary>Long enough for a few more levels.</summary>
    private const double REST = 2 * 3600;

    private readonly BattleHand fighter = new();
    private readonly HomeHand keeper = new();

    public override string Name => name;

    public override bool IsReached => IsHome && GameData.userData.userProgress.normalProgress is var progress && (progress.chapter, progress.level).CompareTo((chapter, level)) >= 0;

    private static bool IsHome => Game.Exists && Game.Instance.CurrentState == GameStates.Home;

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
        if (!keeper.IsTired || !IsHome || !UIMain.Instance.CheckIsNoActiveUI()) return;
        keeper.IsTired = false;
        bot.Leave(REST);
    }
}

/// <summary>The first level is won.</summary>
public sealed class LevelGoal() : CampaignGoal("level", 1, 2);

public sealed class SecondChapterGoal() : CampaignGoal("chapter2", 2, 1);

/// <summary>Shows whether the difficulty goes on rising gently.</summary>
public sealed class ThirdChapterGoal() : CampaignGoal("chapter3", 3, 1);

/// <summary>Nearly the whole campaign: do gears and levels grow at the same pace?</summary>
public sealed class LastChapterGoal() : CampaignGoal("chapter7", 7, 1);
