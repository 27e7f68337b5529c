using System.Globalization;

namespace Gridhold.Workshop;

/// <summary>
/// A map as its author drew it: a head that names the theme and says what each letter sends, a blank line, and the field,
/// north up, one character for each node. <c>#</c> is rock, <c>o</c> a pool; both stop walkers.
/// <code>
/// theme moss
/// A main 1                                        from wave 1 on
/// Z boss 10 4                                     from wave 10 on, 4 seconds late
/// F fixed 3 5 unit_zreep_tank_1 8 long            in wave 3 only, after 5 seconds, 8 of them with long gaps
/// Z fixed 9 6 unit_zreep_elite_1 1                a letter may send several; this one comes through the boss's gate
/// L mark                                          rock with the world's landmark on it
/// light dusk                                      instead of day; or night
/// like level_normal_001_03 mirror                 another sketch's field, turned about its long axis
/// </code>
/// </summary>
public sealed class MapSketch
{
    private readonly Dictionary<char, List<string[]>> letters = [];
    private MapSketch? model;
    private string[] field = [];

    public string Theme { get; private set; } = "";

    /// <summary>The time of day.</summary>
    public string Light { get; private set; } = "day";

    public static MapSketch Read(string path)
    {
        var sketch = new MapSketch();
        string[] lines = File.ReadAllLines(path);
        int at = 0;
        for (; at < lines.Length && lines[at].Length > 0; at++) sketch.ReadHead(lines[at], path);
        foreach ((char letter, List<string[]> meanings) in sketch.model?.letters ?? []) sketch.letters.TryAdd(letter, meanings);
        if (sketch.field.Length == 0) sketch.field = [.. lines.Skip(at + 1).Where(line => line.Length > 0)];
        if (sketch.field.Length != MapNodeControl.col || sketch.field.Any(line => line.Length != MapNodeControl.row))
        {
            throw new FormatException($"{path}: a field has {MapNodeControl.col} lines of {MapNodeControl.row} characters");
        }
        return sketch;
    }

    /// <summary>What stands on a node; (0, 0) is the south-western one.</summary>
    public char At(int x, int y) =>
        x < 0 || y < 0 || x >= MapNodeControl.row || y >= MapNodeControl.col ? '.' : field[MapNodeControl.col - 1 - y][x];

    public bool IsMark(int x, int y) => letters.TryGetValue(At(x, y), out List<string[]>? meanings) && meanings[0][0] == "mark";

    public int Count(char kind) => field.Sum(line => line.Count(each => each == kind));

    public IEnumerable<SpawnPointArgs> SpawnPoints()
    {
        foreach ((char letter, string[] words) in letters.SelectMany(static entry => entry.Value.Select(words => (entry.Key, words))))
        {
            if (words[0] == "mark") continue;
            bool isDrawn = false;
            for (int x = 0; x < MapNodeControl.row; x++)
            {
                for (int y = 0; y < MapNodeControl.col; y++)
                {
                    if (At(x, y) != letter) continue;
                    isDrawn = true;
                    yield return Point(x, y, words);
                }
            }
            if (!isDrawn) throw new FormatException($"{letter} stands nowhere on the field");
        }
    }

    private static SpawnPointArgs Point(int x, int y, string[] words) => new()
    {
        posX = x + 0.5f + MapNodeControl.offsetX,
        posY = y + 0.5f + MapNodeControl.offsetY,
        spawnPointType = Enum.Parse<SpawnPointRouteType>(words[0], true),
        unlockWaveID = Number(words, 1),
        delay = Number(words, 2),
        unitName = words.ElementAtOrDefault(3) ?? "",
        unitNum = Number(words, 4),
        spawnFrequency = words.ElementAtOrDefault(5) switch
        {
            "short" => SpawnFrequencyType.ShortInterval,
            "long" => SpawnFrequencyType.LongInterval,
            _ => SpawnFrequencyType.Immediate,
        },
    };

    private static int Number(string[] words, int at) =>
        at < words.Length ? int.Parse(words[at], CultureInfo.InvariantCulture) : 0;

    private void ReadHead(string line, string path)
    {
        string[] words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        if (words[0] == "#") return;
        if (words[0] == "theme") Theme = words[1];
        else if (words[0] == "light") Light = words[1];
        else if (words[0] == "like") Borrow(Path.Combine(Path.GetDirectoryName(path)!, $"{words[1]}.txt"), words);
        else if (words[0].Length == 1) letters[words[0][0]] = [.. letters.GetValueOrDefault(words[0][0], []), words[1..]];
        else throw new FormatException($"{path}: what is \"{line}\"?");
    }

    /// <summary>Takes over another field with its letters, unless this sketch gives them another meaning.</summary>
    private void Borrow(string path, string[] words)
    {
        model = Read(path);
        field = model.field;
        if (words.Contains("mirror")) field = [.. field.Select(line => string.Concat(line.Reverse()))];
        if (words.Contains("flip")) field = [.. field.Reverse()];
    }
}
