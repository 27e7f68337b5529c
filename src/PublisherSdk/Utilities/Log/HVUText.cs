namespace Gridhold.PublisherSdk;

/// <summary>Keeps the log's lines for the panels for developers: all in one list, and again by tag and by placement node.</summary>
public sealed class HVUText : SdkService<HVUText>
{
    /// <summary>In a list of tags: all lines.</summary>
    public const string AllLines = "all";

    /// <summary>Between tag and text of a line from the native side.</summary>
    public const string NativeSeparator = "##";

    /// <summary>Before a line that stands out.</summary>
    internal const string HighlightStart = "<color=#FFD400>";

    private const int PageLines = 25;
    private const int MostLines = 20000;

    /// <summary>Lines are ordered by these numbers, which all have six digits.</summary>
    private const int FirstIndex = 100000, LastIndex = 999999;

    private static readonly HVUStringComparer byNumber = new();

    private readonly List<string> all = [];
    private readonly Dictionary<string, List<string>> byNode = [], byTag = [], byNativeTag = [];
    private int lineIndex = FirstIndex;

    /// <summary>While set, the lines are also gathered in <see cref="m_SubsecLog"/>.</summary>
    public bool m_IsSubsecLog { get; set; }

    public string m_SubsecLog { get; set; } = "";

    /// <summary>Hears the native side's lines from now on.</summary>
    public void Init() => HVUCallback.Instance.AddListener(HInternalCode.EV_LOG, OnNativeLog);

    public void SetText(string tag, string text, int level, string node)
    {
        string line = Keep(text, level != -1);
        if (node.Length > 0) Add(byNode, node, line);
        Add(byTag, tag, line);
    }

    public string GetText(string tag) => Join(byTag.GetValueOrDefault(tag) ?? []);

    /// <summary>The lines of some tags or nodes, oldest first, in pages.</summary>
    public List<string> GetText(IEnumerable<string> tags) =>
        Paginate(tags.SelectMany(tag => Holder(tag)?[tag] ?? []).Order(byNumber));

    public List<string> GetAllText() => Paginate(all);

    /// <summary>The lines of each node.</summary>
    public Dictionary<string, string> GetNodeLog() => byNode.ToDictionary(static node => node.Key, static node => Join(node.Value));

    public List<string> GetNodeNames() => [.. byNode.Keys];

    /// <summary>Forgets the lines under one name; the list of all lines keeps them.</summary>
    public void RemoveText(string tag) => Holder(tag)?.Remove(tag);

    public void RemoveText(IEnumerable<string> tags)
    {
        foreach (string tag in tags)
        {
            if (tag != AllLines)
            {
                RemoveText(tag);
                continue;
            }
            Clear();
            return;
        }
    }

    private void OnNativeLog(string message)
    {
        if (message.Split(NativeSeparator) is [var tag, var text, ..]) Add(byNativeTag, tag, Keep(text, false));
    }

    private string Keep(string text, bool isHighlighted)
    {
        if (lineIndex == LastIndex)
        {
            Clear();
            lineIndex = FirstIndex;
        }
        string line = $"{++lineIndex}{text}";
        if (isHighlighted) line = $"{HighlightStart}{line}</color>";
        if (m_IsSubsecLog) m_SubsecLog += line + "\n";
        all.Add(line);
        if (all.Count > MostLines) DropOldest();
        return line;
    }

    private void Clear()
    {
        all.Clear();
        byNode.Clear();
        byTag.Clear();
        byNativeTag.Clear();
    }

    /// <summary>Days of debugging mustn't fill the memory. A tenth goes at once, so that it happens rarely.</summary>
    private void DropOldest()
    {
        string first = all[MostLines / 10];
        foreach (List<string> lines in (IEnumerable<List<string>>)[all, .. byNode.Values, .. byTag.Values, .. byNativeTag.Values])
        {
            lines.RemoveAll(line => byNumber.Compare(line, first) < 0);
        }
    }

    private Dictionary<string, List<string>>? Holder(string tag) =>
        byNode.ContainsKey(tag) ? byNode : byNativeTag.ContainsKey(tag) ? byNativeTag : byTag.ContainsKey(tag) ? byTag : null;

    private static void Add(Dictionary<string, List<string>> lists, string name, string line)
    {
        if (!lists.TryGetValue(name, out List<string>? lines)) lists[name] = lines = [];
        lines.Add(line);
    }

    private static List<string> Paginate(IEnumerable<string> lines) => [.. lines.Chunk(PageLines).Select(Join)];

    private static string Join(IEnumerable<string> lines) => string.Concat(lines.Select(static line => line + "\n"));
}
