/*
 * Runs commands through a manager by hand and reads their life from a shared list of strings. Step
 * writes an entry when it starts, at each update and when it is cleaned up, and sets its final
 * status after a given number of updates. The list is also the manager's context, so the entry
 * from an update proves that the context was passed on. The tests cover chains, failure, aborting
 * from a callback and waiting in game time.
 */
namespace Gridhold.Tests;

public sealed class CommandTests : GameTest
{
    private readonly List<string> calls = [];
    private readonly CommandManager<List<string>> manager = new();

    public CommandTests() => manager.context = calls;

    [Fact]
    public void A_chain_runs_one_command_after_another()
    {
        var a = new Step(calls, "a", ticks: 1);
        a.AppendCommand(new Step(calls, "b", ticks: 1)).AppendCommand(new Step(calls, "c", ticks: 1));
        a.OnCommandComplete(() => calls.Add("a is done"));
        manager.AddCommand(a);

        manager.UpdateCommand();
        // One update takes a through its whole life, with the completion callback before the
        // clean-up. The next in the chain doesn't start until the following update.
        Assert.Equal(["a starts", "a", "a is done", "a is cleaned up"], calls);
        manager.UpdateCommand();
        Assert.Equal("b is cleaned up", calls[^1]);
        Assert.True(manager.isBusy);
        manager.UpdateCommand();
        Assert.Equal("c is cleaned up", calls[^1]);
        Assert.False(manager.isBusy);
        Assert.True(a.IsDetached);
    }

    [Fact]
    public void A_failure_drops_the_rest_of_the_chain()
    {
        var a = new Step(calls, "a", ticks: 1) { End = CommandStatus.Fail };
        var b = new Step(calls, "b", ticks: 1);
        a.AppendCommand(b);
        manager.AddCommand(a);
        manager.UpdateCommand();
        // A second update gives b the chance to start, which the failure of a has to prevent.
        manager.UpdateCommand();
        Assert.False(manager.isBusy);
        Assert.DoesNotContain("b starts", calls);
    }

    [Fact]
    public void Aborting_from_a_callback_is_safe()
    {
        var last = new Step(calls, "last", ticks: 1);
        // The command added last is updated first, so it aborts the other two before their first
        // update.
        last.OnCommandComplete(manager.AbortAllCommands);
        manager.AddCommand(new Step(calls, "first", ticks: 5));
        manager.AddCommand(new Step(calls, "second", ticks: 5));
        manager.AddCommand(last);
        manager.UpdateCommand();
        Assert.False(manager.isBusy);
        manager.UpdateCommand();
        // Looks for the exact entry of an update, so "first starts" would not count.
        Assert.DoesNotContain("first", calls);
    }

    [Fact]
    public void A_wait_ends_after_its_game_time()
    {
        bool isOver = false;
        manager.AddCommand(new C_Wait<List<string>>(0.5f).OnCommandComplete(() => isOver = true));
        // At 60 steps a second, 29 make 0.483 seconds, just short of the wait.
        for (int i = 0; i < 29; i++) Step();
        Assert.False(isOver);
        // With a scale of 0 the ten steps add no game time.
        GameTime.Scale = 0f;
        for (int i = 0; i < 10; i++) Step();
        Assert.False(isOver);
        GameTime.Scale = 1f;
        // Two steps make 31 in all, or 0.517 seconds, which keeps clear of rounding at exactly 30.
        for (int i = 0; i < 2; i++) Step();
        Assert.True(isOver);

        void Step()
        {
            // Time has to move first, so that the update sees the new step.
            Tick();
            manager.UpdateCommand();
        }
    }

    private sealed class Step(List<string> calls, string name, int ticks) : Command<List<string>>
    {
        private int left = ticks;

        public CommandStatus End { get; init; } = CommandStatus.Success;

        public override void Init() => calls.Add($"{name} starts");

        public override void CommandUpdate(List<string> context)
        {
            context.Add(name);
            // Sets the status in the update that uses up the last tick: with ticks at 1, in the
            // first.
            if (--left == 0) SetStatus(End);
        }

        public override void CleanUp() => calls.Add($"{name} is cleaned up");
    }
}
