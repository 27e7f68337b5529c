/*
 * Holds the lists from which the map is built, and edits the node costs among them. Cells are kept
 * as text, which FlowField parses when it applies the costs.
 */
namespace Gridhold;

/// <summary>A map as its file tells it.</summary>
public sealed class LevelRawData
{
    public int chapterID;
    public int levelID;
    public string? levelType;
    public string? themeName;

    /// <summary>World positions by terrain layer and sprite.</summary>
    public OrderedDictionary<string, OrderedDictionary<string, List<string>>> terrainData = [];

    public OrderedDictionary<string, List<string>> vfxData = [];
    public List<SpawnPointArgs> spawnPointData = [];

    /// <summary>Cells of the walking grid by cost. Later costs win.</summary>
    public OrderedDictionary<int, List<string>>? nodeData = [];

    public List<string> colliderData = [];

    public void AddNode(int cost, int x, int y) => AddNodeToDict(nodeData ??= [], cost, x, y);

    public static void AddNodeToDict(OrderedDictionary<int, List<string>> dictionary, int cost, int x, int y)
    {
        // A new cost goes to the end and so wins over earlier ones, while a known cost keeps its
        // place in the order.
        if (!dictionary.TryGetValue(cost, out List<string>? cells)) dictionary.Add(cost, cells = []);
        cells.Add(Cell(x, y));
    }

    public void RemoveNode(int cost, int x, int y)
    {
        if (nodeData is not null && nodeData.TryGetValue(cost, out List<string>? cells)) cells.Remove(Cell(x, y));
    }

    public void ClearAllNode() => nodeData?.Clear();

    /// <summary>
    /// RemoveNode compares this exact text, so an entry written "3, 7" would not match "3,7".
    /// </summary>
    private static string Cell(int x, int y) => $"{x},{y}";
}
