namespace Gridhold.Engine;

/// <summary>Makes samples one after the other on a thread of its own, so that the game never waits for a sound.</summary>
internal static class SoundKitchen
{
    private static readonly Queue<(Action Work, string Name)> orders = new();
    private static bool isOpen;

    public static void Add(Action work, string name)
    {
        lock (orders)
        {
            orders.Enqueue((work, name));
            if (isOpen) return;
            isOpen = true;
        }
        new Thread(Work) { IsBackground = true, Priority = ThreadPriority.BelowNormal, Name = "Sounds" }.Start();
    }

    private static void Work()
    {
        while (true)
        {
            (Action Work, string Name) order;
            lock (orders)
            {
                if (!orders.TryDequeue(out order))
                {
                    isOpen = false;
                    return;
                }
            }
            try
            {
                order.Work();
            }
            catch (Exception exception)
            {
                Log.Exception(exception, $"Making the sound {order.Name}");
            }
        }
    }
}
