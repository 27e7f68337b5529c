using System.Reflection;

namespace Gridhold.PublisherSdk;

/// <summary>
/// Calls a plug-in that a build may have beside it, by the names of its classes and methods, so that the SDK runs with and
/// without it. Where the plug-in, the class or the method is missing, nothing is called.
/// </summary>
public sealed class HVUDllInvoke : SdkService<HVUDllInvoke>
{
    private readonly Dictionary<E_EventId, List<EventFunc>> listeners = [];
    private Assembly? plugin;

    /// <summary>The assembly that holds the plug-in.</summary>
    public string Plugin { get; set; } = "HelvoPlugin";

    public void InvokeMethod(string _className, string methodName) => Call(_className, methodName, [], []);

    public void InvokeMethod(string _className, string methodName, string value) => Call(_className, methodName, [typeof(string)], [value]);

    public void InvokeMethod(string _className, string methodName, string val1, double val2, string val3) =>
        Call(_className, methodName, [typeof(string), typeof(double), typeof(string)], [val1, val2, val3]);

    /// <param name="types">Chooses among methods of one name.</param>
    public void InvokeMethod(string _className, string methodName, Type[] types, object[] parameters) => Call(_className, methodName, types, parameters);

    /// <summary>What the method answers, or nothing at all where it is missing.</summary>
    public string? InvokeMethod_Return(string _className, string methodName, string value, string defaultValue) =>
        Call(_className, methodName, [typeof(string), typeof(string)], [value, defaultValue])?.ToString();

    public void Register(E_EventId e_EventId, EventFunc eventFunc)
    {
        if (!listeners.TryGetValue(e_EventId, out List<EventFunc>? list)) listeners[e_EventId] = list = [];
        list.Add(eventFunc);
    }

    public void Unregister(E_EventId e_EventId) => listeners.Remove(e_EventId);

    /// <summary>Tells everybody who has registered, also those who join meanwhile.</summary>
    public void Send(E_EventId e_EventId, params object[] array_Args)
    {
        if (!listeners.TryGetValue(e_EventId, out List<EventFunc>? list)) return;
        List<object> arguments = [.. array_Args];
        for (int i = 0; i < list.Count; i++) list[i](arguments);
    }

    /// <summary>The same as the plug-in calls it.</summary>
    public void SendDLL(E_EventId e_EventId, params object[] array_Args) => Send(e_EventId, array_Args);

    private object? Call(string className, string methodName, Type[] types, object[] parameters)
    {
        try
        {
            plugin ??= Assembly.Load(Plugin);
            return plugin.GetType(className) is { } type && type.GetMethod(methodName, types) is { } method
                ? method.Invoke(Activator.CreateInstance(type), parameters)
                : null;
        }
        catch (Exception exception) when (exception is IOException or BadImageFormatException or TypeLoadException or MemberAccessException)
        {
            return null;
        }
        catch (TargetInvocationException exception)
        {
            Log.Exception(exception.InnerException!, $"The plug-in failed in {methodName}");
            return null;
        }
    }
}
