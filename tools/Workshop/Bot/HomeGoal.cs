namespace Gridhold.Workshop;

/// <summary>From the first start to Home, through whatever a new player meets before.</summary>
public sealed class HomeGoal : Goal
{
    public override string Name => "home";

    public override bool IsReached => Game.Exists && Game.Instance.CurrentState == GameStates.Home;
}
