using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Gridhold.Workshop;

/// <summary>
/// How long the calling thread itself has worked. Unlike a stopwatch it leaves out what a busy machine gives to others, so
/// that its figures can be compared from one day to the next. Windows has no such clock that is fine enough.
/// </summary>
public static class WorkClock
{
    private const int LINUX_THREAD_CLOCK = 3;
    private const int MAC_THREAD_CLOCK = 16;

    public static double Milliseconds
    {
        get
        {
            if (OperatingSystem.IsWindows()) return Stopwatch.GetElapsedTime(0).TotalMilliseconds;
            _ = GetTime(OperatingSystem.IsMacOS() ? MAC_THREAD_CLOCK : LINUX_THREAD_CLOCK, out Time time);
            return (time.Seconds * 1e3) + (time.Nanoseconds / 1e6);
        }
    }

    [DllImport("libc", EntryPoint = "clock_gettime")]
    private static extern int GetTime(int clock, out Time time);

    [StructLayout(LayoutKind.Sequential)]
    private struct Time
    {
        public long Seconds;
        public long Nanoseconds;
    }
}
