/*
 * Checks that work given to HVUThread runs on other threads without flooding them, and that its
 * log lines arrive on the main loop. The first test starts many jobs and counts how many overlap;
 * the second blocks until a single job reports its end or fails. Log lines from workers become
 * visible with a Tick, so the order of waiting, looking and ticking is part of the test.
 */
using Gridhold.PublisherSdk;

namespace Gridhold.Tests.PublisherSdk;

public sealed class HVUThreadTests : LiveOpsTest
{
    public HVUThreadTests() => Bridge.Answers[HInternalCode.UT_GET_GAME_DEBUG] = SdkTexts.Yes;

    [Fact]
    public void Work_runs_beside_the_main_loop_and_logs_on_it()
    {
        const int Count = 30;
        int running = 0, most = 0;
        using var done = new CountdownEvent(Count);
        HVUThread.Instance.Init();
        for (int i = 0; i < Count; i++)
        {
            HVUThread.Instance.StartThreadPool(() =>
            {
                // Several workers change this number at once, so it is counted with Interlocked;
                // the highest value seen is kept under a lock.
                int now = Interlocked.Increment(ref running);
                lock (done) most = Math.Max(most, now);
                HVLog.Log_Test("from ", HVUThread.GetCurThread() == 0 ? "nowhere" : "a worker");
                // Keeps the job busy for a while, so that jobs overlap and the limit of five has
                // something to hold back.
                Thread.SpinWait(100000);
                Interlocked.Decrement(ref running);
                // Comes last, so that when the wait ends the jobs have written their log lines and
                // left the count.
                done.Signal();
            });
        }
        Assert.True(done.Wait(20000));

        Assert.InRange(most, 1, 5);
        // The jobs are done, but their lines must still be waiting for the main loop. The Tick
        // below brings in one line per job.
        Assert.Empty(HVUText.Instance.GetAllText());
        Tick();
        Assert.Equal(Count, HVUText.Instance.GetText("Test").Split('\n', StringSplitOptions.RemoveEmptyEntries).Length);
    }

    [Fact]
    public void Who_waits_goes_on_when_the_work_is_done_or_has_failed()
    {
        int result = 0;
        HVUThread.Instance.StartThreadPoolWait(end =>
        {
            result = 42;
            end.Set();
        });
        Assert.Equal(42, result);

        ExpectError("no such luck");
        // The work throws before it could call Set. The waiting side must be released all the
        // same, or the test would hang here.
        HVUThread.Instance.StartThreadPoolWait(static _ => throw new InvalidOperationException("no such luck"));
        Tick();
    }
}
