using System.Globalization;

namespace Gridhold.PublisherSdk;

/// <summary>Work beside the main loop. What it logs, and its faults, are told on the main loop.</summary>
public sealed class HVUThread : SdkService<HVUThread>
{
    private const int MostAtOnce = 5;

    private static readonly AsyncLocal<SynchronizationContext?> mainOfWork = new();

    private readonly HashSet<int> threads = [];
    private readonly Lock gate = new();
    private SemaphoreSlim? places;

    /// <summary>The main loop, for those who run beside it; none on the main loop itself.</summary>
    internal static SynchronizationContext? MainOfWork => mainOfWork.Value;

    public static int GetCurThread() => Environment.CurrentManagedThreadId;

    public static int GetProcessorCount() => Environment.ProcessorCount;

    /// <summary>From now on only a few pieces of work run at once; the others wait. The rest of the program isn't held up.</summary>
    public void Init() => places ??= new SemaphoreSlim(MostAtOnce);

    public void StartThreadPool(Action? action) => Start(() => action?.Invoke(), static () => { });

    /// <summary>Waits until the work sets the event. Work that fails is over, too.</summary>
    public void StartThreadPoolWait(Action<ManualResetEvent> action)
    {
        // Not disposed of: the work may go on after it has set the event.
        var done = new ManualResetEvent(false);
        Start(() => action(done), () => done.Set());
        done.WaitOne();
    }

    private void Start(Action work, Action onFailure)
    {
        SynchronizationContext? main = MainOfWork ?? SynchronizationContext.Current;
        SemaphoreSlim? place = places;
        Task.Run(async () =>
        {
            mainOfWork.Value = main;
            if (place is not null) await place.WaitAsync();
            try
            {
                work();
                Count();
            }
            catch (Exception exception)
            {
                HVLog.Log_Error("Work beside the main loop failed: ", exception.ToString());
                onFailure();
            }
            finally
            {
                place?.Release();
            }
        });
    }

    private void Count()
    {
        int known;
        lock (gate)
        {
            threads.Add(GetCurThread());
            known = threads.Count;
        }
        HVLog.Log_Thread(string.Create(CultureInfo.InvariantCulture, $"Done by thread {GetCurThread()}, one of {known}"));
    }
}
