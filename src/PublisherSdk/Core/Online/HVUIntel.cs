using System.Collections;
using System.Net.NetworkInformation;

namespace Gridhold.PublisherSdk;

/// <summary>Looks each second whether there is a network.</summary>
public sealed class HVUIntel : SdkService<HVUIntel>
{
    private Action<bool>? onStatus, onChange;
    private bool? last;
    private Routine? watch;

    /// <summary>Who knows it. Tests put themselves here.</summary>
    public static Func<bool> IsReachable { get; set; } = NetworkInterface.GetIsNetworkAvailable;

    /// <summary>Begins to look, or begins anew.</summary>
    public void Init()
    {
        watch?.Stop();
        watch = HelvoSDK.GetInstance()?.StartRoutine(Watch());
    }

    /// <summary>Hears it every second.</summary>
    public void AddNetworkStatusEvent(Action<bool> action) => onStatus = action;

    /// <summary>Hears it once now, and whenever it changes.</summary>
    public void AddNetworkChangeEvent(Action<bool> action) => (onChange, last) = (action, null);

    private IEnumerator Watch()
    {
        var second = Pause.Real(1);
        while (true)
        {
            yield return second;
            bool isReachable = IsReachable();
            onStatus?.Invoke(isReachable);
            if (last == isReachable) continue;
            last = isReachable;
            onChange?.Invoke(isReachable);
        }
    }
}
