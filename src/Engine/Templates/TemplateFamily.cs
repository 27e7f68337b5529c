/*
 * Resolves a template address to its file and the parameters hidden in the address. A file with
 * exactly that name comes first; otherwise the families are tried in order, each matching its
 * pattern and then checking the values against its cases. The same cases, read the other way,
 * produce the list of addresses. The families are built on first use and dropped when the content
 * changes.
 */
using System.Text.RegularExpressions;
using System.Xml.Linq;

namespace Gridhold.Engine;

/// <summary>
/// A file that serves many addresses: <c>battle_gear_{gear}_{level}.xml</c>. The pieces of the address are parameters of
/// the template; its cases say which values there are and what else belongs to them.
/// </summary>
internal sealed partial class TemplateFamily
{
    private static List<TemplateFamily>? all;
    private readonly string[] names;
    private readonly Regex pattern;
    private readonly string form;
    private readonly string path;

    static TemplateFamily() => Content.Changed += static () => all = null;

    private TemplateFamily(string form, string path)
    {
        this.form = form;
        this.path = path;
        names = [.. Pieces().Matches(form).Select(static match => match.Groups[1].Value)];
        // Escape puts a backslash before the opening brace only; it is taken off again so that
        // Pieces can find the names.
        string text = Regex.Escape(form).Replace("\\{", "{", StringComparison.Ordinal);
        // The form from the summary becomes ^battle_gear_(?<gear>.+)_(?<level>.+)$. The first
        // piece takes as much as it can: battle_gear_iron_sword_3 gives gear "iron_sword" and
        // level "3".
        pattern = new Regex($"^{Pieces().Replace(text, "(?<$1>.+)")}$", RegexOptions.CultureInvariant);
    }

    /// <summary>Families, the most exact first.</summary>
    public static IReadOnlyList<TemplateFamily> All => all ??= [.. Content.Files("templates")
        .Where(static file => file.Key.Contains('{', StringComparison.Ordinal))
        .Select(static file => new TemplateFamily(file.Key, file.Value))
        .OrderByDescending(static family => Pieces().Replace(family.form, "").Length)
        .ThenBy(static family => family.form, StringComparer.Ordinal)];

    /// <summary>Finds the file that serves an address, with the parameters the address gives.</summary>
    public static (TemplateFile File, Dictionary<string, string> Parameters)? Find(string address)
    {
        // The dictionary is a new one on either path, so the expander may write its own values
        // into it.
        if (Content.Find("templates", address) is { } path) return (TemplateFile.Open(path), []);
        foreach (TemplateFamily family in All)
        {
            if (family.Match(address) is { } parameters) return (TemplateFile.Open(family.path), parameters);
        }
        return null;
    }

    public static IEnumerable<string> Addresses() =>
        Content.Files("templates").Keys.Where(static name => !name.Contains('{', StringComparison.Ordinal))
            .Concat(All.SelectMany(static family => family.Members()))
            .Distinct();

    private Dictionary<string, string>? Match(string address)
    {
        Match match = pattern.Match(address);
        if (!match.Success) return null;
        var parameters = names.ToDictionary(static name => name, name => match.Groups[name].Value);
        TemplateFile file = TemplateFile.Open(path);
        // Without cases any address that fits the pattern is accepted; with them at least one has
        // to apply.
        bool isKnown = file.Cases.Count == 0;
        foreach (XElement entry in file.Cases)
        {
            // A case applies if each piece is either not mentioned or listed among its values,
            // which are separated by spaces.
            if (!names.All(name => entry.Attribute(name) is not { } values || Values(values).Contains(parameters[name]))) continue;
            isKnown = true;
            foreach (XAttribute extra in entry.Attributes())
            {
                // The other attributes become parameters as well. If several cases apply, they add
                // up and a later one overwrites an earlier one.
                if (!names.Contains(extra.Name.LocalName)) parameters[extra.Name.LocalName] = extra.Value;
            }
        }
        return isKnown ? parameters : null;
    }

    /// <summary>The addresses that the cases name in full.</summary>
    private IEnumerable<string> Members()
    {
        foreach (XElement entry in TemplateFile.Open(path).Cases)
        {
            IEnumerable<string> addresses = [form];
            foreach (string name in names)
            {
                string[] values = entry.Attribute(name) is { } attribute ? Values(attribute) : [];
                // Each piece multiplies the list: two gears and three levels give six addresses. A
                // case that leaves a piece out yields none, as its values cannot be listed.
                addresses = addresses.SelectMany(address => values.Select(value => address.Replace($"{{{name}}}", value, StringComparison.Ordinal)));
            }
            foreach (string address in addresses) yield return address;
        }
    }

    private static string[] Values(XAttribute attribute) => attribute.Value.Split(' ', StringSplitOptions.RemoveEmptyEntries);

    [GeneratedRegex(@"\{(\w+)\}")]
    private static partial Regex Pieces();
}
