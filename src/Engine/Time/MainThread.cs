using System.Collections.Concurrent;

namespace Gridhold.Engine;

/// <summary>Brings continuations of awaited work back to the main loop, in the order in which they arrive.</summary>
public sealed class MainThread : SynchronizationContext
{
    private readonly ConcurrentQueue<(SendOrPostCallback Callback, object? State)> posted = new();

    public override void Post(SendOrPostCallback callback, object? state) => posted.Enqueue((callback, state));

    public override void Send(SendOrPostCallback callback, object? state) => callback(state);

    internal void Update()
    {
        // What is posted meanwhile waits for the next update, so that a loop of posts can't stop the game.
        for (int left = posted.Count; left > 0 && posted.TryDequeue(out var item); left--)
        {
            try
            {
                item.Callback(item.State);
            }
            catch (Exception exception)
            {
                Log.Exception(exception, "A continuation on the main thread failed");
            }
        }
    }
}
