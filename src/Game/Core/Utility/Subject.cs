namespace Gridhold;

/// <summary>A value that tells its observers when it changes.</summary>
public sealed class Subject<T>(T initialValue)
{
    private readonly List<Action<T>> _observers = [];
    private T _value = initialValue;

    public T Value
    {
        get => _value;
        set
        {
            if (EqualityComparer<T>.Default.Equals(_value, value)) return;
            _value = value;
            NotifyObservers();
        }
    }

    public static implicit operator T(Subject<T> subject) => subject._value;

    public void Subscribe(Action<T> observer)
    {
        if (!_observers.Contains(observer)) _observers.Add(observer);
    }

    public void Unsubscribe(Action<T> observer) => _observers.Remove(observer);

    /// <summary>For owners that changed something inside the value.</summary>
    public void NotifyObservers()
    {
        // An observer may leave while it is being told.
        for (int i = 0; i < _observers.Count; i++)
        {
            Action<T> observer = _observers[i];
            observer(_value);
            if (i < _observers.Count && _observers[i] != observer) i--;
        }
    }
}
