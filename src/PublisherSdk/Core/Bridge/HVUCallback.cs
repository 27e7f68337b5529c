namespace Gridhold.PublisherSdk;

/// <summary>Brings each answer of the native part to those who wait for its code.</summary>
public sealed class HVUCallback : SdkService<HVUCallback>
{
    private readonly Dictionary<int, List<HVCallbackHandle>> handlers = [];
    private bool isListening;

    /// <summary>From now on answers arrive. Calling it again changes nothing, or every answer would count twice.</summary>
    public void Init()
    {
        if (!isListening) HelvoSDK.CallBack += Dispatch;
        isListening = true;
    }

    public void AddListener(int type, HVCallbackHandle callback) => ListOf(type).Add(callback);

    /// <summary>Waits for one answer: the first that comes goes to everybody who waits for this code.</summary>
    public void AddOnce(int type, HVCallbackHandle callback)
    {
        List<HVCallbackHandle> list = ListOf(type);
        list.Add(msg =>
        {
            // Another of them may have asked anew already, and waits for the next answer.
            if (handlers.GetValueOrDefault(type) == list) RemoveListener(type);
            callback(msg);
        });
    }

    /// <summary>Makes this the only one who hears the code.</summary>
    public void AddOneListener(int type, HVCallbackHandle callback) => handlers[type] = [callback];

    public void RemoveListener(int type) => handlers.Remove(type);

    private List<HVCallbackHandle> ListOf(int type)
    {
        if (!handlers.TryGetValue(type, out List<HVCallbackHandle>? list)) handlers[type] = list = [];
        return list;
    }

    private void Dispatch(int code, string msg)
    {
        if (!handlers.TryGetValue(code, out List<HVCallbackHandle>? list)) return;
        // Whoever joins meanwhile hears this answer too, even when the list has been dropped by the first.
        for (int i = 0; i < list.Count; i++) list[i](msg);
    }
}
