namespace Gridhold.Workshop;

/// <summary>Plays with the developers' test battle until the time is up: any tool, any touch of the field, out and in again.</summary>
public sealed class SandboxGoal : WanderGoal
{
    private int visits;

    public override string Name => "sandbox";

    public override void Prepare() => GameConfig.isSandboxStart = true;

    public override IEnumerable<string> Tell() => [$"{visits} visits to the sandbox"];

    public override void Act(Bot bot)
    {
        if (!BattleData.IsSandbox)
        {
            if (bot.TryTap("objBtnPlay") && BattleData.IsSandbox) visits++;
            else base.Act(bot);
            return;
        }
        if (bot.Choice.Value() < 0.4f) TouchField(bot);
        // A second wave at a time is refused as a fault.
        else if (!SandboxBattleLevel.Instance.isOnSandboxWave || !SandboxBattleLevel.Instance.Object.Active || !bot.TryTap("OnShowUnitGroup")) bot.TapSomething();
    }
}
