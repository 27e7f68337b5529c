/*
 * Checks that the names written in loaded rows lead to something. Run takes the rows from RowSets
 * and Walk goes through their fields by reflection: marked fields are split into names and
 * followed, others are entered if they hold objects of the game. It relies on the rows having been
 * loaded before, hence its place behind the checks with a lower order.
 */
using System.Collections;
using System.Reflection;

namespace Gridhold.Engine;

/// <summary>Follows every marked field of every loaded row.</summary>
public sealed class ReferenceCheck : ContentCheck
{
    /// <summary>
    /// Kept per type, as reflection is repeated for many rows. A null Reference means that the
    /// field is not followed itself but may hold objects to enter.
    /// </summary>
    private readonly Dictionary<Type, List<(FieldInfo Field, ReferenceAttribute? Reference)>> fields = [];
    private readonly Dictionary<string, string[]> files = [];

    public override int Order => 20;

    public override void Run(Action<string> fault)
    {
        // Types is a live view of the keys in RowSets, so the copy keeps this loop valid if
        // following a reference adds a set.
        foreach (Type type in RowSets.Types.ToArray())
        {
            foreach (ContentRow row in RowSets.Rows(type)) Walk(row.Row, "", $"{row.File}({Line(row)}): {row.Key}", fault, 0);
        }
    }

    /// <summary>Rows of data assets don't know their line; it is the first one that has their key.</summary>
    private int Line(ContentRow row)
    {
        if (row.Line > 0) return row.Line;
        if (!files.TryGetValue(row.File, out string[]? lines))
        {
            // Row files are named from the content folder's parent, as Content.Display writes
            // them, hence the step up from the root.
            string path = Path.Combine(Content.Root, "..", row.File);
            files[row.File] = lines = File.Exists(path) ? File.ReadAllLines(path) : [];
        }
        return Array.FindIndex(lines, line => line.Contains($"\"{row.Key}\"", StringComparison.Ordinal)) + 1;
    }

    private void Walk(object thing, string path, string place, Action<string> fault, int depth)
    {
        // Ends the walk where objects refer back to each other. The row itself is at depth 0, so
        // objects down to depth 8 are looked at.
        if (depth > 8) return;
        foreach ((FieldInfo field, ReferenceAttribute? reference) in Fields(thing.GetType()))
        {
            if (field.GetValue(thing) is not { } value) continue;
            string name = path + field.Name;
            if (reference is not null)
            {
                foreach (string text in Texts(value).SelectMany(text => Names(reference, text))) Follow(reference, text, $"{place}, {name}", fault);
            }
            else if (value is IDictionary map)
            {
                // Must come before the test for IEnumerable, since a map enumerated as such gives
                // key and value pairs instead of the values.
                foreach (object? item in map.Values) Enter(item, name);
            }
            else if (value is IEnumerable and not string)
            {
                foreach (object? item in (IEnumerable)value) Enter(item, name);
            }
            else
            {
                Enter(value, name);
            }
        }

        void Enter(object? item, string name)
        {
            // The path grows by field names only: a field id inside a list field rewards is told
            // as "rewards.id", without the item's index.
            if (item is not null && IsOwn(item.GetType())) Walk(item, name + ".", place, fault, depth + 1);
        }
    }

    private static IEnumerable<string> Names(ReferenceAttribute reference, string text)
    {
        // With ',' as Separator and ':' as End, "gold:5,gem:2" gives "gold" and "gem". A zero
        // character switches either step off.
        foreach (string part in reference.Separator == 0 ? [text] : text.Split(reference.Separator))
        {
            int end = reference.End == 0 ? -1 : part.IndexOf(reference.End, StringComparison.Ordinal);
            yield return end < 0 ? part : part[..end];
        }
    }

    private static void Follow(ReferenceAttribute reference, string text, string place, Action<string> fault)
    {
        // Also passes over the empty parts that splitting leaves, as in "a,,b".
        if (text.Length == 0) return;
        string address = reference.Prefix + text + reference.Suffix;
        if (!reference.Exists(address)) fault($"{place}: there is no {reference.Kind} {address}");
        else if (reference is TemplateRefAttribute) Assets.Get<Template>(address)?.Inspect();
    }

    /// <summary>
    /// The order of the cases matters: a string is also an IEnumerable, of characters, and would
    /// give no texts there. Of a map, the keys are the names.
    /// </summary>
    private static IEnumerable<string> Texts(object value) => value switch
    {
        string text => [text],
        IDictionary map => map.Keys.OfType<string>(),
        IEnumerable items => items.OfType<string>(),
        _ => [],
    };

    /// <summary>Fields that name something or may hold others that do.</summary>
    private List<(FieldInfo Field, ReferenceAttribute? Reference)> Fields(Type type)
    {
        if (fields.TryGetValue(type, out var known)) return known;
        known = [];
        // Climbs the base types because GetFields leaves out their private fields; DeclaredOnly
        // keeps inherited ones from being listed twice.
        for (Type? level = type; level is not null && level != typeof(object); level = level.BaseType)
        {
            foreach (FieldInfo field in level.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
            {
                // The attribute of an auto-property sits on the property, not on its backing
                // field. From "<Cost>k__BackingField" this cuts "Cost" and looks up that property;
                // without one, the field itself is asked.
                MemberInfo marked = field.Name[0] == '<' ? level.GetProperty(field.Name[1..field.Name.IndexOf('>', StringComparison.Ordinal)], BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic) ?? (MemberInfo)field : field;
                ReferenceAttribute[] references = [.. marked.GetCustomAttributes<ReferenceAttribute>()];
                // A field with several references is listed once for each, so its names must exist
                // for all of them.
                known.AddRange(references.Select(reference => (field, (ReferenceAttribute?)reference)));
                if (references.Length == 0 && !field.FieldType.IsPrimitive && !field.FieldType.IsEnum && field.FieldType != typeof(string)) known.Add((field, null));
            }
        }
        return fields[type] = known;
    }

    /// <summary>Records of the game, not those of the runtime or the engine's living objects.</summary>
    private static bool IsOwn(Type type) =>
        type.IsClass && !type.IsSubclassOf(typeof(Component)) && type.Assembly != typeof(ContentCheck).Assembly
        && type.Assembly.GetReferencedAssemblies().Any(static name => name.Name == typeof(ContentCheck).Assembly.GetName().Name);
}
