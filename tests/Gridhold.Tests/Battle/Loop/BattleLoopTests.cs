/*
 * Checks how the battle loop ticks its behaviours, pauses them and survives a fault. The
 * constructor creates the manager before any actor, and Add makes actors that write their object's
 * name to one shared list on each battle update. No call here registers a new actor: that comes
 * with being a BattleBehaviour. A first tick only takes newcomers in, so tests tick twice before
 * they expect calls.
 */
namespace Gridhold.Tests;

public sealed class BattleLoopTests : GameTest
{
    private readonly BattleBehaviourManager manager;
    private readonly List<string> calls = [];

    public BattleLoopTests()
    {
        manager = new SceneObject("[Battle]").AddComponent<BattleBehaviourManager>();
        manager.Init();
    }

    [Fact]
    public void The_newest_is_ticked_first_and_never_in_the_frame_that_made_it()
    {
        Add("old");
        Add("new");
        Tick();
        Assert.Empty(calls);
        Tick();
        Assert.Equal(["new", "old"], calls);
    }

    [Fact]
    public void A_pause_halts_everything_but_the_commands()
    {
        Add("unit").AddComponent<Body>();
        Tick(2);
        calls.Clear();
        bool isOver = false;
        manager.SetPause(true);
        // A wait of 0.1 seconds is about six ticks, so it has to end within the ten of the pause.
        manager.AddBattleCommand(new C_Wait<BattleBehaviourManager>(0.1f).OnCommandComplete(() => isOver = true));
        Tick(10);
        Assert.Empty(calls);
        Assert.True(isOver);
        manager.SetPause(false);
        Tick();
        Assert.Equal(["unit"], calls);
    }

    [Fact]
    public void Bodies_freeze_with_the_battle_also_those_that_join_later()
    {
        Body body = Add("unit").Object.AddComponent<Body>();
        Tick();
        manager.SetPause(true);
        Body late = Add("late").Object.AddComponent<Body>();
        // The late body joins during the pause and is frozen by this tick.
        Tick();
        Assert.False(body.Simulated);
        Assert.False(late.Simulated);
        manager.UnregisterBehaviour(late.GetComponent<Actor>()!);
        // Leaving the loop gives the body back its motion even while the pause lasts.
        Assert.True(late.Simulated);
        manager.SetPause(false);
        Assert.True(body.Simulated);
    }

    [Fact]
    public void One_that_comes_back_from_a_pool_at_once_stays_in_the_loop()
    {
        Actor actor = Add("pooled");
        Tick(2);
        manager.UnregisterBehaviour(actor);
        manager.RegisterBehaviour(actor);
        calls.Clear();
        Tick(3);
        // Three calls in three ticks: the actor is neither lost nor ticked twice, nor does it wait
        // a frame as a newcomer does.
        Assert.Equal(3, calls.Count);
    }

    [Fact]
    public void A_fault_in_one_leaves_the_others_ticking()
    {
        Add("first");
        // The newest is ticked first, so the fault comes before the turn of "first" and would stop
        // it if it escaped.
        Add("broken").IsBroken = true;
        ExpectError("Actor on broken");
        Tick(2);
        Assert.Equal(["first"], calls);
    }

    [Fact]
    public void Battle_time_stands_still_in_a_pause()
    {
        bool isOver = false;
        manager.StartRoutine(BattleBehaviourManager.BattleBehaveTimerTick.StartBattleTime(0.1f, () => isOver = true));
        manager.SetPause(true);
        // Thirty ticks are about half a second, well past the 0.1 the timer asks for, but none of
        // it counts in the pause.
        Tick(30);
        Assert.False(isOver);
        manager.SetPause(false);
        Tick(8);
        Assert.True(isOver);
    }

    private Actor Add(string name)
    {
        Actor actor = new SceneObject(name).AddComponent<Actor>();
        // Replaces the actor's own list, so that the order across actors can be seen.
        actor.Calls = calls;
        return actor;
    }

    private sealed class Actor : BattleBehaviour
    {
        public List<string> Calls { get; set; } = [];

        public bool IsBroken { get; set; }

        public override void BattleUpdate()
        {
            if (IsBroken) throw new InvalidOperationException("broken");
            Calls.Add(Object.Name);
        }
    }
}
