/*
 * Checks the event bus, on which listeners sign up under a text key and TriggerEvent calls them
 * before it returns. The constructor puts an EventManager into the scene before a test uses the
 * static methods. Handlers write into calls, which starts empty for each test and shows at the end
 * who was called and in which order. The last test turns to SettingManager, which settles a second
 * instance the other way round.
 */
namespace Gridhold.Tests;

public sealed class EventManagerTests : GameTest
{
    private readonly List<string> calls = [];

    public EventManagerTests() => new SceneObject("[Event]").AddComponent<EventManager>();

    [Fact]
    public void Listeners_are_called_in_their_order_with_the_same_argument()
    {
        var sent = new ActionArgs { action = ActionType.None };
        // Nobody listens yet; this must pass quietly and leave nothing to be delivered later.
        EventManager.TriggerEvent("key", sent);
        EventManager.StartListening<ActionArgs>("key", args => calls.Add("A" + ReferenceEquals(args, sent)));
        EventManager.StartListening<ActionArgs>("key", args => calls.Add("B" + ReferenceEquals(args, sent)));
        EventManager.TriggerEvent("key", sent);
        EventManager.TriggerEvent("other", sent);
        Assert.Equal(["ATrue", "BTrue"], calls);
    }

    [Fact]
    public void Subscribing_twice_calls_twice_until_one_of_them_leaves()
    {
        EventManager.StartListening<ActionArgs>("key", First);
        EventManager.StartListening<ActionArgs>("key", First);
        EventManager.TriggerEvent("key", new ActionArgs());
        EventManager.StopListening<ActionArgs>("key", First);
        EventManager.TriggerEvent("key", new ActionArgs());
        // Two calls from the first event and one from the second: StopListening takes away a
        // single subscription, not all of the same method.
        Assert.Equal(["first", "first", "first"], calls);
    }

    [Fact]
    public void One_that_leaves_while_called_keeps_nobody_from_hearing()
    {
        // It signs up before First on purpose: when it leaves during the call, a list that closes
        // the gap would skip the one behind it.
        EventManager.StartListening<ActionArgs>("key", LeaveAtOnce);
        EventManager.StartListening<ActionArgs>("key", First);
        EventManager.TriggerEvent("key", new ActionArgs());
        EventManager.TriggerEvent("key", new ActionArgs());
        Assert.Equal(["leaving", "first", "first"], calls);
    }

    [Fact]
    public void A_destroyed_component_hears_nothing_any_more()
    {
        var ear = new SceneObject("ear").AddComponent<Ear>();
        EventManager.StartListening<ActionArgs>("key", ear.Hear);
        EventManager.TriggerEvent("key", new ActionArgs());
        ear.Object.Destroy();
        // Sent without a Tick after Destroy, so the component must be deaf at once and not only
        // from the next frame on.
        EventManager.TriggerEvent("key", new ActionArgs());
        Assert.Equal(1, ear.heard);
        // The bus has also forgotten the listener, though nobody called StopListening.
        Assert.True(EventManager.AreAllListenersCleared());
    }

    [Fact]
    public void After_all_stopped_nobody_hears_anything()
    {
        EventManager.StartListening<ActionArgs>("key", First);
        Assert.False(EventManager.AreAllListenersCleared());
        EventManager.StopAllListening();
        EventManager.TriggerEvent("key", new ActionArgs());
        Assert.True(EventManager.AreAllListenersCleared());
        Assert.Empty(calls);
    }

    [Fact]
    public void A_second_bus_gives_way_to_the_first()
    {
        EventManager.StartListening<ActionArgs>("key", First);
        EventManager second = new SceneObject("second").AddComponent<EventManager>();
        // Gives the surplus bus the time to be removed; the listener from before must still be
        // there afterwards.
        Tick();
        EventManager.TriggerEvent("key", new ActionArgs());
        Assert.False(Lifetime.Alive(second));
        Assert.Equal(["first"], calls);
    }

    [Fact]
    public void Of_two_singletons_the_last_is_in_charge()
    {
        new SceneObject("one").AddComponent<SettingManager>();
        SettingManager last = new SceneObject("two").AddComponent<SettingManager>();
        Assert.Same(last, SettingManager.Instance);
        last.Object.Destroy();
        Tick();
        // The first SettingManager was not destroyed here, yet it doesn't move up again when the
        // last one goes.
        Assert.False(SettingManager.Exists);
    }

    private sealed class Ear : Component
    {
        public int heard;

        public void Hear(ActionArgs args) => heard++;
    }

    private void First(ActionArgs args) => calls.Add("first");

    private void LeaveAtOnce(ActionArgs args)
    {
        calls.Add("leaving");
        // This makes a new delegate, but delegates are equal when target and method are, so the
        // subscription is found.
        EventManager.StopListening<ActionArgs>("key", LeaveAtOnce);
    }
}
