/*
 * Finds by reflection which fields and properties of a type templates may fill, and sorts, reads
 * and writes them. Of gathers the members of a type once and keeps them in a static table shared
 * by all callers; Find picks one of them by attribute name. The type of the member then tells
 * whether it is an event, a reference or a plain value. Get and Set work on a given target at
 * once, while Fix returns a setter that holds its value and can be applied to many targets.
 */
using System.Reflection;

namespace Gridhold.Engine;

/// <summary>A field or property that templates can fill.</summary>
internal sealed class TemplateMember
{
    private const BindingFlags everything = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
    private static readonly Dictionary<Type, Dictionary<string, TemplateMember>> members = [];
    private readonly FieldInfo? field;
    private readonly PropertyInfo? property;

    private TemplateMember(MemberInfo info)
    {
        field = info as FieldInfo;
        property = info as PropertyInfo;
        Name = info.Name;
        Type = field?.FieldType ?? property!.PropertyType;
        Authored = info.GetCustomAttribute<AuthoredAttribute>();
    }

    public string Name { get; }

    public Type Type { get; }

    public AuthoredAttribute? Authored { get; }

    public bool IsEvent => Type == typeof(UIEvent) || (Type.IsGenericType && Type.GetGenericTypeDefinition() == typeof(UIEvent<>));

    /// <summary>An object or component, or several of them.</summary>
    public bool IsReference => IsScenePart(Type) || (ElementType is { } element && IsScenePart(element));

    /// <summary>What a list or array holds.</summary>
    public Type? ElementType
    {
        get
        {
            if (Type.IsArray) return Type.GetElementType();
            // Compared by open form, so List<int> and IReadOnlyList<int> both give int; other
            // generic types give null.
            Type? form = Type.IsGenericType ? Type.GetGenericTypeDefinition() : null;
            return form == typeof(List<>) || form == typeof(IReadOnlyList<>) ? Type.GetGenericArguments()[0] : null;
        }
    }

    /// <summary>Marked so, or declared as something that may be null.</summary>
    public bool IsOptional => Authored?.Optional == true || Nullability() == NullabilityState.Nullable;

    /// <summary>Finds a member by an attribute's name, upper and lower case alike; "click" also finds "OnClick".</summary>
    public static TemplateMember? Find(Type type, string name)
    {
        Dictionary<string, TemplateMember> all = Of(type);
        // An exact name wins. The "On" form is tried only when there is none, and counts only if
        // it is an event.
        return all.GetValueOrDefault(name) ?? (all.GetValueOrDefault("On" + name) is { IsEvent: true } raised ? raised : null);
    }

    public static Dictionary<string, TemplateMember> Of(Type type)
    {
        if (members.TryGetValue(type, out Dictionary<string, TemplateMember>? all)) return all;
        all = new Dictionary<string, TemplateMember>(StringComparer.OrdinalIgnoreCase);
        // Reflection doesn't hand out a base class's private members through a derived type, so
        // each level is asked for its own. Going from the derived class upward, TryAdd keeps the
        // most derived member when a name repeats, also one that differs only in case.
        for (Type? level = type; level is not null && level != typeof(object); level = level.BaseType)
        {
            foreach (MemberInfo info in level.GetMembers(everything))
            {
                if (IsOpen(info)) all.TryAdd(info.Name, new TemplateMember(info));
            }
        }
        return members[type] = all;
    }

    /// <summary>A setter of a fixed value, made once and used for every object built.</summary>
    public TemplateSetter Fix(object? value)
    {
        // Fields are set by reflection each time, properties through a typed delegate: a float
        // property declared in class A gets a PropertySetter<A, float>. The value must already
        // have the member's type, because With casts and doesn't convert; a boxed int for a float
        // fails.
        if (property?.SetMethod is not { } setter) return new FieldSetter(field!, value);
        Type kind = typeof(PropertySetter<,>).MakeGenericType(setter.DeclaringType!, Type);
        return ((PropertySetter)Activator.CreateInstance(kind)!).With(setter, value);
    }

    public void Set(object target, object? value)
    {
        if (field is not null) field.SetValue(target, value);
        else property!.SetValue(target, value);
    }

    public object? Get(object target) => field is not null ? field.GetValue(target) : property!.GetValue(target);

    /// <summary>
    /// Interfaces and Template count only on members marked as authored, since other members may
    /// have such types without meaning a part of the scene.
    /// </summary>
    private bool IsScenePart(Type type) =>
        type == typeof(SceneObject) || type.IsSubclassOf(typeof(Component))
        || (Authored is not null && (type == typeof(Template) || type.IsInterface));

    private static bool IsOpen(MemberInfo info)
    {
        // Backing fields of automatic properties have names such as <Name>k__BackingField; the
        // property stands for them.
        if (info.Name[0] == '<') return false;
        if (info is not (FieldInfo or PropertyInfo)) return false;
        if (info.IsDefined(typeof(AuthoredAttribute))) return true;
        // Without the mark, a member must be public and writable. Properties of an event type need
        // only a public getter, because listeners are added to the event they return and nothing
        // is assigned.
        return info switch
        {
            FieldInfo field => field is { IsPublic: true, IsInitOnly: false },
            PropertyInfo property when property.GetIndexParameters().Length > 0 => false,
            PropertyInfo { SetMethod.IsPublic: true } => true,
            PropertyInfo { GetMethod.IsPublic: true } property => property.PropertyType.Name.StartsWith("UIEvent", StringComparison.Ordinal),
            _ => false,
        };
    }

    private NullabilityState Nullability()
    {
        var context = new NullabilityInfoContext();
        // The write state tells whether null may be assigned. It is unknown for a property without
        // a setter, which therefore is optional only when marked so.
        return (field is not null ? context.Create(field) : context.Create(property!)).WriteState;
    }
}
