namespace Gridhold.Engine;

/// <summary>Listeners of a control. All that are there when it is raised are called, also if one takes another off.</summary>
public sealed class UIEvent
{
    private Action[] listeners = [];

    public int Count => listeners.Length;

    public void Add(Action listener) => listeners = [.. listeners, listener];

    public void Remove(Action listener)
    {
        int at = Array.IndexOf(listeners, listener);
        if (at >= 0) listeners = [.. listeners[..at], .. listeners[(at + 1)..]];
    }

    public void RemoveAll() => listeners = [];

    public void Invoke()
    {
        foreach (Action listener in listeners) listener();
    }
}

/// <summary>Listeners that are told a value.</summary>
public sealed class UIEvent<T>
{
    private Action<T>[] listeners = [];

    public int Count => listeners.Length;

    public void Add(Action<T> listener) => listeners = [.. listeners, listener];

    public void Remove(Action<T> listener)
    {
        int at = Array.IndexOf(listeners, listener);
        if (at >= 0) listeners = [.. listeners[..at], .. listeners[(at + 1)..]];
    }

    public void RemoveAll() => listeners = [];

    public void Invoke(T value)
    {
        foreach (Action<T> listener in listeners) listener(value);
    }
}
