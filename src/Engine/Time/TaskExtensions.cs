namespace Gridhold.Engine;

public static class TaskExtensions
{
    /// <summary>Starts work nobody waits for. A fault in it reaches the log.</summary>
    public static async void Forget(this Task task)
    {
        try
        {
            await task;
        }
        catch (OperationCanceledException)
        {
            // Whoever cancelled it knows.
        }
        catch (Exception exception)
        {
            Log.Exception(exception, "A task that nobody awaits failed");
        }
    }
}
