using static Gridhold.Engine.Lifetime;

namespace Gridhold;

/// <summary>
/// The event bus. Subsystems know keys, not each other. Listeners are called at once, in the order in which they
/// subscribed; whoever subscribes or leaves during a call does so for the next one. A destroyed component hears nothing
/// any more and needn't leave.
/// </summary>
public sealed class EventManager : Component
{
    private static EventManager? instance;
    private readonly Dictionary<string, Listeners> eventDictionary = [];

    public static EventManager? Instance => Alive(instance) ? instance : null;

    /// <summary>The listeners of all keys, for leak tests.</summary>
    public static int ListenerCount => Instance?.eventDictionary.Values.Sum(static listeners => listeners.All.Length) ?? 0;

    /// <summary>All listeners of a key take the same type. The argument may be none.</summary>
    public static void StartListening<T>(string eventName, Action<T> listener) where T : class
    {
        if (Instance is not { } manager) return;
        if (!manager.eventDictionary.TryGetValue(eventName, out Listeners? listeners))
        {
            manager.eventDictionary[eventName] = listeners = new Listeners<T>();
        }
        ((Listeners<T>)listeners).Add(listener);
    }

    public static void StopListening<T>(string eventName, Action<T> listener) where T : class
    {
        if (Instance is not { } manager) return;
        if (manager.eventDictionary.TryGetValue(eventName, out Listeners? listeners)) ((Listeners<T>)listeners).Remove(listener);
    }

    public static void TriggerEvent<T>(string eventName, T? args) where T : class
    {
        if (Instance is not { } manager) return;
        if (manager.eventDictionary.TryGetValue(eventName, out Listeners? listeners)) listeners.Raise(args);
    }

    /// <summary>Raises an event that carries nothing.</summary>
    public static void TriggerEvent(string eventName) => TriggerEvent<EventArgs>(eventName, null);

    public static void StopAllListening()
    {
        if (Instance is not { } manager) return;
        foreach ((string eventName, Listeners listeners) in manager.eventDictionary)
        {
            Delegate[] calls = listeners.All;
            if (calls.Length == 0) continue;
            Log.Warning($"=== EventManager: Removing all listeners for event: {eventName} ===");
            foreach (Delegate call in calls)
            {
                Log.Warning($"=== EventManager: Removing listener: {call.Method.Name} from event: {eventName} ===");
            }
        }
        manager.eventDictionary.Clear();
        Log.Info("=== EventManager: All listeners have been removed and event dictionary is cleared. ===");
    }

    public static bool AreAllListenersCleared()
    {
        if (Instance is not { eventDictionary.Count: > 0 } manager)
        {
            Log.Info("=== EventManager: no listeners or instance is null. ===");
            return true;
        }
        foreach ((string eventName, Listeners listeners) in manager.eventDictionary)
        {
            if (listeners.All.Length == 0) continue;
            Log.Warning($"=== EventManager: Listeners still present for event: {eventName} ===");
            return false;
        }
        Log.Info("=== EventManager: all listeners are cleared. ===");
        return true;
    }

    protected override void OnCreate()
    {
        if (Instance is null) instance = this;
        else Object.Destroy();
    }

    /// <summary>The listeners of one key, whatever argument they take.</summary>
    private abstract class Listeners
    {
        public abstract Delegate[] All { get; }

        public abstract void Raise(object? args);
    }

    private sealed class Listeners<T> : Listeners where T : class
    {
        /// <summary>Replaced with every change, so that a call under way keeps its own.</summary>
        private Action<T>[] calls = [];

        public override Delegate[] All => Array.FindAll(calls, IsHeard);

        public void Add(Action<T> listener) => calls = [.. calls.Where(IsHeard), listener];

        public void Remove(Action<T> listener)
        {
            int last = Array.LastIndexOf(calls, listener);
            if (last >= 0) calls = [.. calls[..last], .. calls[(last + 1)..]];
        }

        public override void Raise(object? args)
        {
            foreach (Action<T> call in calls)
            {
                if (IsHeard(call)) call((T)args!);
            }
        }

        private static bool IsHeard(Action<T> call) => call.Target is null || Alive(call.Target);
    }
}
