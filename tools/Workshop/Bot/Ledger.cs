namespace Gridhold.Workshop;

/// <summary>
/// Writes down where each good comes from and where it goes. A change belongs to the page that was touched last, so after
/// each act there must be a look.
/// </summary>
public sealed class Ledger
{
    private const string TIME = "time";

    /// <summary>They lie over the page that they belong to.</summary>
    private static readonly string[] passing = ["buy_item", "tip", "reward", "pawn_edit", "item_info", "battle_resume"];

    private readonly Dictionary<string, long> flows = [];
    private Dictionary<string, int> known = [];
    private double away;
    private string place = TIME;

    /// <summary>The goods that are worth a line.</summary>
    public IEnumerable<string> Goods => flows.Keys.Select(static flow => flow.Split(' ')[0]).Distinct().Order(StringComparer.Ordinal);

    /// <summary>What the player has of a good, by its name here.</summary>
    public int this[string good] => known.GetValueOrDefault(good);

    public void Look(Bot bot)
    {
        if (!Game.Exists || Game.Instance.CurrentState is not (GameStates.Home or GameStates.Battle or GameStates.PawnBattle)) return;
        if (bot.Away > away) place = TIME;
        else if (PageOf(bot.LastTouched) is { } page && !passing.Contains(page)) place = page;
        away = bot.Away;
        Dictionary<string, int> now = [];
        foreach ((string item, int count) in GameData.userData.userItem.userItemDict) now[NameOf(item)] = now.GetValueOrDefault(NameOf(item)) + count;
        foreach (string good in now.Keys.Union(known.Keys))
        {
            int change = now.GetValueOrDefault(good) - known.GetValueOrDefault(good);
            if (change == 0) continue;
            string flow = $"{good} {(change > 0 ? "from" : "for")} {place}";
            flows[flow] = flows.GetValueOrDefault(flow) + Math.Abs(change);
        }
        known = now;
    }

    /// <summary>All that went into something so far, by good and purpose.</summary>
    public Dictionary<string, long> Spent() => flows.Where(static flow => flow.Key.Contains(" for ", StringComparison.Ordinal)).ToDictionary();

    /// <summary>A good's account: what is left, and the largest flows in and out.</summary>
    public string Tell(string good) => $"{good,-18} {this[good],7}   {Largest(good, "from")}   {Largest(good, "for")}";

    private string Largest(string good, string way)
    {
        var found = flows.Where(flow => flow.Key.StartsWith($"{good} {way} ", StringComparison.Ordinal)).OrderByDescending(static flow => flow.Value).ToArray();
        return found.Length == 0 ? $"none {way} anything" : $"{way} " + string.Join(", ", found.Select(flow => $"{flow.Key[(good.Length + way.Length + 2)..]} {flow.Value}"));
    }

    /// <summary>Shards of one kind are one good.</summary>
    private static string NameOf(string item)
    {
        string name = item.Replace("item_", "", StringComparison.Ordinal);
        if (!name.StartsWith("shard_", StringComparison.Ordinal)) return name;
        return string.Join('_', name.Split('_').Take(2)) + "s";
    }

    /// <summary>The innermost page on the way to an object.</summary>
    private static string? PageOf(string path)
    {
        foreach (string part in path.Split('/').Reverse())
        {
            foreach (string head in (string[])["ui_mode_home_", "ui_mode_", "ui_", "popup_"])
            {
                if (part.StartsWith(head, StringComparison.Ordinal)) return part[head.Length..];
            }
        }
        return null;
    }
}
