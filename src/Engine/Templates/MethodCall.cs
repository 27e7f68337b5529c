/*
 * Turns authored text into a call on a component in two stages. Find works on types alone: it
 * splits the text, lets Fit choose a method with its arguments, and remembers the answer for that
 * receiver, text and kind of event. Bind and Listen then attach this shared result to one
 * component, as an Action or as a listener of a UIEvent. Common signatures get a typed delegate;
 * the rest go through reflection in Invoke.
 */
using System.Reflection;

namespace Gridhold.Engine;

/// <summary>A method that authored text calls: <c>OnPlay</c>, or with an argument <c>OnTab(2)</c>.</summary>
internal sealed class MethodCall
{
    /// <summary>
    /// DeclaredOnly goes with the walk up the base types in Find: reflection on a subclass doesn't
    /// return the private methods of its base, so each level is asked for its own.
    /// </summary>
    private const BindingFlags everything = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
    /// <summary>
    /// Failures are kept as null, so a text that fits nothing isn't searched for again.
    /// </summary>
    private static readonly Dictionary<(Type, string, Type?), MethodCall?> known = [];
    private readonly MethodInfo method;
    private readonly object?[] arguments;

    private MethodCall(MethodInfo method, object?[] arguments)
    {
        this.method = method;
        this.arguments = arguments;
    }

    /// <summary>
    /// Finds the method a text calls on a class, private ones too. The value of an <paramref name="raisedBy"/> event is
    /// handed over if the method takes one.
    /// </summary>
    public static MethodCall? Find(Type receiver, string text, Type? raisedBy = null)
    {
        if (known.TryGetValue((receiver, text, raisedBy), out MethodCall? call)) return call;
        int bracket = text.IndexOf('(', StringComparison.Ordinal);
        string name = bracket < 0 ? text : text[..bracket].Trim();
        // "OnTab(2)" gives the name OnTab and the argument "2"; single quotes around an argument
        // are dropped. Empty brackets give an empty argument, which is not the same as none.
        string? argument = bracket < 0 ? null : text[(bracket + 1)..].TrimEnd(' ', ')').Trim('\'');
        Type? value = raisedBy is { IsGenericType: true } ? raisedBy.GetGenericArguments()[0] : null;
        // Goes from the most derived class up, so a fitting method there comes before one of a
        // base. It stops short of Component, whose own methods can't be called from text.
        for (Type? level = receiver; level is not null && level != typeof(Component) && call is null; level = level.BaseType)
        {
            foreach (MethodInfo method in level.GetMethods(everything))
            {
                if (method.Name == name && !method.ContainsGenericParameters) call ??= Fit(method, argument, value);
            }
        }
        return known[(receiver, text, raisedBy)] = call;
    }

    /// <summary>The call on one component, to be made any number of times.</summary>
    public Action Bind(object receiver)
    {
        if (arguments.Length == 0 && method.ReturnType == typeof(void)) return method.CreateDelegate<Action>(receiver);
        if (arguments.Length == 0 && method.ReturnType == typeof(Task))
        {
            var start = method.CreateDelegate<Func<Task>>(receiver);
            return () => start().Forget();
        }
        if (arguments.Length == 1 && method.ReturnType == typeof(void))
        {
            // What counts is the type of the stored value. Others, such as null, leave the switch
            // and go through Invoke.
            switch (arguments[0])
            {
                case int number: return With(receiver, number);
                case float number: return With(receiver, number);
                case bool flag: return With(receiver, flag);
                case string text: return With(receiver, text);
            }
        }
        return () => Invoke(receiver, arguments);
    }

    /// <summary>Adds the call to a <see cref="UIEvent"/> of any kind.</summary>
    public void Listen(object raised, object receiver)
    {
        // The delegate types must be known at compile time, so a new kind of event needs a branch
        // of its own here.
        if (raised is UIEvent plain) plain.Add(Bind(receiver));
        else if (raised is UIEvent<bool> flag) flag.Add(Take<bool>(receiver));
        else if (raised is UIEvent<float> number) number.Add(Take<float>(receiver));
        else if (raised is UIEvent<int> whole) whole.Add(Take<int>(receiver));
        else if (raised is UIEvent<string> text) text.Add(Take<string>(receiver));
        else if (raised is UIEvent<Vector2> point) point.Add(Take<Vector2>(receiver));
        else throw new NotSupportedException($"Templates can't listen to {raised.GetType()}");
    }

    private static MethodCall? Fit(MethodInfo method, string? argument, Type? value)
    {
        ParameterInfo[] parameters = method.GetParameters();
        if (parameters.Length == 0) return argument is null ? new MethodCall(method, []) : null;
        // Text can give only the first parameter. C# lets no ordinary required parameter follow an
        // optional one, so a look at the second is enough.
        if (parameters.Length > 1 && !parameters[1].HasDefaultValue) return null;
        Type type = parameters[0].ParameterType;
        object?[] given = [.. parameters.Select(static parameter => parameter.HasDefaultValue ? parameter.DefaultValue : null)];
        // Without a written argument, the first parameter needs a default or exactly the type of
        // the event's value. In the latter case its entry stays null, which Take reads as room for
        // that value.
        if (argument is null) return parameters[0].HasDefaultValue || type == value ? new MethodCall(method, given) : null;
        try
        {
            given[0] = ValueReader.Read(type, argument);
            return new MethodCall(method, given);
        }
        catch (Exception exception) when (exception is FormatException or OverflowException)
        {
            // This is no fault yet: the search goes on, and an overload whose type can read the
            // text may still fit.
            return null;
        }
    }

    /// <summary>The usual arguments are called without garbage: clips of fighting units do it all the time.</summary>
    private Action With<T>(object receiver, T value)
    {
        var call = method.CreateDelegate<Action<T>>(receiver);
        return () => call(value);
    }

    private Action<T> Take<T>(object receiver)
    {
        // The raised value goes only to a method that takes just that, returns nothing and has no
        // argument stored. With OnTab(2), the stored 2 is used and the raised value is dropped.
        if (method.GetParameters() is [{ } only] && only.ParameterType == typeof(T) && arguments[0] is null && method.ReturnType == typeof(void))
        {
            return method.CreateDelegate<Action<T>>(receiver);
        }
        Action call = Bind(receiver);
        return _ => call();
    }

    private void Invoke(object receiver, object?[] given)
    {
        try
        {
            if (method.Invoke(receiver, given) is Task task) task.Forget();
        }
        catch (TargetInvocationException exception)
        {
            // Reflection wraps what the method throws. The inner exception is logged and ends
            // here, whereas one from a direct delegate reaches whoever raised the call.
            Log.Exception(exception.InnerException!, $"{receiver.GetType().Name}.{method.Name}");
        }
    }
}
