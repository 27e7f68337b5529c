namespace Gridhold.Engine;

/// <summary>Makes samples on a thread of its own, short sounds first, so that the game never waits for a sound.</summary>
internal static class SoundKitchen
{
    private static readonly PriorityQueue<(Action Work, string Name), float> orders = new();
    private static bool isOpen;

    /// <param name="patience">The order with the least is made next.</param>
    public static void Add(Action work, string name, float patience)
    {
        lock (orders)
        {
            orders.Enqueue((work, name), patience);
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
                if (!orders.TryDequeue(out order, out _))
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
