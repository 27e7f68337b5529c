/*
 * Builds the ground in two passes: first a fixed field of background tiles named after the theme,
 * then the pieces listed in the level data by layer and sprite. TerrainView makes and sorts the
 * pieces, so Init has to run before GenerateTerrain, CreateViewObject or Clear. Once all pieces
 * are there, the view merges them into a still picture.
 */
using System.Globalization;

namespace Gridhold;

/// <summary>Lays the ground of a level.</summary>
public sealed class TerrainControl : Singleton<TerrainControl>
{
    private const float TILE_SIZE = 2f;
    private const int COLUMNS = 16;
    private const int ROWS = 26;
    /// <summary>
    /// With steps of 2, the tiles reach from (-16, -26) to (-16 + 15 * 2, -26 + 25 * 2) = (14, 24).
    /// </summary>
    private static readonly Vector2 firstTile = new(-16f, -26f);

    private TerrainView terrainView = null!;

    public void Init()
    {
        terrainView = AddComponent<TerrainView>();
        terrainView.Init(Object);
    }

    public Task<SceneObject> CreateViewObject(Vector2 pos, string spriteName, TerrainLayer terrainType) =>
        terrainView.CreateView(pos, spriteName, terrainType);

    public async Task GenerateTerrain(LevelAssetData args, LevelRawData level)
    {
        string background = $"ter_{args.themeName}_tile_01";
        for (int x = 0; x < COLUMNS; x++)
        {
            for (int y = 0; y < ROWS; y++)
            {
                await CreateViewObject(firstTile + (new Vector2(x, y) * TILE_SIZE), background, TerrainLayer.BG);
            }
        }
        var tiles = new List<Task>();
        foreach ((string layerName, OrderedDictionary<string, List<string>> sprites) in level.terrainData)
        {
            // Case is ignored, and a name that doesn't parse leaves the value 0, which is BG.
            Enum.TryParse(layerName, true, out TerrainLayer layer);
            foreach ((string spriteName, List<string> cells) in sprites)
            {
                foreach (string cell in cells) tiles.Add(CreateViewObject(ParseCell(cell), spriteName, layer));
            }
        }
        // The picture is taken from the renderers, so every piece needs its sprite before
        // MakeStill runs.
        await Task.WhenAll(tiles);
        terrainView.MakeStill();
    }

    public void Clear() => terrainView.Clear();

    /// <summary>Reads "x,y" as a place in the world, with a point in the numbers wherever the player lives.</summary>
    public static Vector2 ParseCell(string cell)
    {
        int comma = cell.IndexOf(',', StringComparison.Ordinal);
        if (comma < 0) throw new FormatException($"\"{cell}\" is no place on a map");
        return new Vector2(
            float.Parse(cell.AsSpan(0, comma), CultureInfo.InvariantCulture),
            float.Parse(cell.AsSpan(comma + 1), CultureInfo.InvariantCulture));
    }
}
