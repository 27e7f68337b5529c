using System.Globalization;

namespace Gridhold.Workshop;

/// <summary>
/// Turns a sketch into a level: walls that stop walkers, and ground that looks grown. Rock and pools are laid out of
/// squares as large as fit, each in layers that melt into one outline.
/// </summary>
public sealed class MapPainter(string name, MapSketch sketch)
{
    private const int LARGEST = 4;
    private static readonly (int, int)[] diagonals = [(-1, -1), (1, -1), (-1, 1), (1, 1)];
    private readonly LevelRawData level = new();
    private readonly Rng rng = new(name.Aggregate(17UL, (seed, letter) => (seed * 31) + letter));
    private readonly FlowField field = new(
        MapNodeControl.nodeRadius,
        (MapNodeControl.row, MapNodeControl.col),
        MapNodeControl.offsetX,
        MapNodeControl.offsetY);

    public LevelRawData Paint()
    {
        string[] numbers = name.Split('_');
        level.levelType = CultureInfo.InvariantCulture.TextInfo.ToTitleCase(numbers[1]);
        level.chapterID = int.Parse(numbers[^2], CultureInfo.InvariantCulture);
        level.levelID = int.Parse(numbers[^1], CultureInfo.InvariantCulture);
        level.themeName = sketch.Theme;
        level.spawnPointData = [.. sketch.SpawnPoints()];
        foreach ((int x, int y) in Cells().Where(cell => IsBlocked(cell.X, cell.Y)))
        {
            level.AddNode((int)NodeCostType.Block, x, y);
            level.colliderData.Add(Place(Centre(x, y)));
        }
        PaintGround();
        PaintTrails();
        PaintBlocks('#', "cliff");
        PaintBlocks('o', "pool");
        PaintScatter();
        PaintLandmarks();
        // The ship's light lies over all of it, and the night around.
        Add(TerrainLayer.Decor, $"ter_{(sketch.Light == "day" ? "light" : sketch.Light)}_{sketch.Theme}", Vector2.Zero);
        if (sketch.Light != "day") PaintGlow();
        return level;
    }

    private static IEnumerable<(int X, int Y)> Cells() =>
        from y in Enumerable.Range(0, MapNodeControl.col) from x in Enumerable.Range(0, MapNodeControl.row) select (x, y);

    private static Vector2 Centre(int x, int y) =>
        new(x + 0.5f + MapNodeControl.offsetX, y + 0.5f + MapNodeControl.offsetY);

    private static string Place(Vector2 position) =>
        string.Create(CultureInfo.InvariantCulture, $"{position.X:0.##},{position.Y:0.##}");

    /// <summary>A landmark stands on rock.</summary>
    private char At(int x, int y) => sketch.IsMark(x, y) ? '#' : sketch.At(x, y);

    private bool IsBlocked(int x, int y) => At(x, y) is '#' or 'o';

    private void PaintGround()
    {
        for (int i = 0; i < 26; i++)
        {
            var position = new Vector2(rng.Range(-10f, 10f), rng.Range(-19f, 19f));
            Add(TerrainLayer.Hole, $"ter_patch{rng.Range(1, 4)}_{sketch.Theme}", position);
        }
    }

    /// <summary>Where everyone walks the ground is worn, so players see the roads before the enemies do.</summary>
    private void PaintTrails()
    {
        field.OnCreateNode();
        field.UpdateCostField(level.nodeData!);
        field.UpdateIntegrationField(field.GetNodeFromWorldPos(Vector2.Zero));
        field.CreateFlowField();
        var worn = new HashSet<(int, int)>();
        foreach (SpawnPointArgs point in level.spawnPointData.Where(point => point.spawnPointType != SpawnPointRouteType.Random))
        {
            NodeArgs node = field.GetNodeFromWorldPos(new Vector2(point.posX, point.posY));
            for (int step = 0; step < 100 && worn.Add(node.gridXY) && node.bestDirection != NodeDirectionUtility.None; step++)
            {
                Vector2 jitter = rng.InsideCircle() * 0.25f;
                Add(TerrainLayer.Hole, $"ter_trail{rng.Range(1, 3)}_{sketch.Theme}", node.worldPos + jitter);
                node = field.GetNodeAtRelativePos(node.gridXY, node.bestDirection)!;
            }
        }
    }

    private void PaintBlocks(char kind, string sprite)
    {
        (Vector2 Centre, int Size)[] squares = [.. Squares(kind).Concat(Corners(kind))];
        foreach ((Vector2 centre, int size) in squares)
        {
            Add(TerrainLayer.Hole, $"ter_{sprite}{size}_shade_{sketch.Theme}", centre);
            Add(TerrainLayer.Surface, $"ter_{sprite}{size}_edge_{sketch.Theme}", centre);
            Add(TerrainLayer.Detail, $"ter_{sprite}{size}_side_{sketch.Theme}", centre);
            Add(TerrainLayer.Cliff, $"ter_{sprite}{size}_top_{sketch.Theme}", centre);
            if (kind == '#' && size > 1 && rng.Value() < 0.55f)
            {
                Add(TerrainLayer.Decor, $"ter_decor{rng.Range(1, 4)}_{sketch.Theme}", centre + (rng.InsideCircle() * 0.3f));
            }
        }
        // All of them after all tops, so that only the outer edges catch light.
        foreach ((Vector2 centre, int size) in squares) Add(TerrainLayer.Cliff, $"ter_{sprite}{size}_cap_{sketch.Theme}", centre);
    }

    /// <summary>Covers an area with the largest squares that fit; those that add no cell are left out.</summary>
    private IEnumerable<(Vector2 Centre, int Size)> Squares(char kind)
    {
        var covered = new HashSet<(int, int)>();
        for (int size = LARGEST; size >= 1; size--)
        {
            foreach ((int x, int y) in Cells())
            {
                (int, int)[] square = [.. from dx in Enumerable.Range(0, size) from dy in Enumerable.Range(0, size) select (x + dx, y + dy)];
                if (!square.All(cell => At(cell.Item1, cell.Item2) == kind) || square.All(covered.Contains)) continue;
                covered.UnionWith(square);
                yield return (Centre(x, y) + new Vector2((size - 1) / 2f), size);
            }
        }
    }

    /// <summary>A boulder in every inner corner takes the stairs out of slopes.</summary>
    private IEnumerable<(Vector2 Centre, int Size)> Corners(char kind)
    {
        foreach ((int x, int y) in Cells())
        {
            if (At(x, y) == kind) continue;
            foreach ((int dx, int dy) in diagonals)
            {
                if (At(x + dx, y) == kind && At(x, y + dy) == kind)
                {
                    yield return (Centre(x, y) + (new Vector2(dx, dy) * 0.42f), 0);
                }
            }
        }
    }

    /// <summary>Small things stand along the walls and seldom on the road.</summary>
    private void PaintScatter()
    {
        foreach ((int x, int y) in Cells())
        {
            Vector2 centre = Centre(x, y);
            if (Math.Abs(centre.X) < 4.5f && Math.Abs(centre.Y) < 5.5f) continue;
            bool isRock = At(x, y) == '#';
            bool isByWall = !IsBlocked(x, y) && (IsBlocked(x - 1, y) || IsBlocked(x + 1, y) || IsBlocked(x, y - 1) || IsBlocked(x, y + 1));
            float chance = isRock ? 0.2f : isByWall ? 0.4f : 0.09f;
            if (At(x, y) == 'o' || rng.Value() > chance) continue;
            Vector2 position = centre + (rng.InsideCircle() * 0.4f) + (isRock ? new Vector2(0f, 0.3f) : Vector2.Zero);
            Add(TerrainLayer.Scatter, $"ter_scatter{rng.Range(1, 7)}_{sketch.Theme}", position);
        }
    }

    private void PaintLandmarks()
    {
        foreach ((int x, int y) in Cells().Where(cell => sketch.IsMark(cell.X, cell.Y)))
        {
            Add(TerrainLayer.Decor, $"ter_landmark_{sketch.Theme}", Centre(x, y));
        }
    }

    /// <summary>Pools and landmarks shine in the dark.</summary>
    private void PaintGlow()
    {
        IEnumerable<Vector2> pools = Squares('o').Where(static square => square.Size > 1).Select(static square => square.Centre);
        IEnumerable<Vector2> marks = Cells().Where(cell => sketch.IsMark(cell.X, cell.Y)).Select(static cell => Centre(cell.X, cell.Y) + new Vector2(0f, 1.4f));
        foreach (Vector2 place in pools.Concat(marks)) Add(TerrainLayer.Decor, $"ter_glow_{sketch.Theme}", place);
    }

    private void Add(TerrainLayer layer, string sprite, Vector2 position)
    {
        string key = layer.ToString().ToLowerInvariant();
        if (!level.terrainData.TryGetValue(key, out OrderedDictionary<string, List<string>>? sprites))
        {
            level.terrainData.Add(key, sprites = []);
        }
        if (!sprites.TryGetValue(sprite, out List<string>? places)) sprites.Add(sprite, places = []);
        places.Add(Place(position));
    }
}
