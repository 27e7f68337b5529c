namespace Gridhold.Workshop;

/// <summary>From the first start through the whole first chapter, into the second.</summary>
public sealed class ChapterGoal : Goal
{
    private const double REST = 2 * 3600;

    private readonly BattleHand fighter = new();
    private readonly HomeHand keeper = new();

    public override string Name => "chapter2";

    public override bool IsReached => IsHome && GameData.userData.userProgress.normalProgress.chapter > 1;

    private static bool IsHome => Game.Exists && Game.Instance.CurrentState == GameStates.Home;

    public override void Act(Bot bot)
    {
        if (fighter.Act(bot))
        {
            keeper.Refresh();
            return;
        }
        if (Game.Exists && UIMain.Exists && Game.Instance.CurrentState is GameStates.Home or GameStates.Battle && keeper.Act(bot))
        {
            if (!keeper.IsTired || !IsHome || !UIMain.Instance.CheckIsNoActiveUI()) return;
            keeper.IsTired = false;
            bot.Leave(REST);
            return;
        }
        bot.Wait(0.5);
    }
}
