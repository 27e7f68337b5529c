/*
 * Keeps one parent object per ground layer and puts each new piece under the parent of its layer.
 * Init has to come first, since it fills the dictionary that the other methods read. MakeStill
 * hands the renderers of all layers but Block to one picture, in layer order, and Clear gives that
 * picture up and empties the groups.
 */
namespace Gridhold;

/// <summary>Makes the pieces of the ground and keeps them sorted by layer.</summary>
public sealed class TerrainView : Component
{
    /// <summary>The ground lies below everything that stands on it.</summary>
    private const int GROUND_ORDER = -1000;

    private readonly Dictionary<TerrainLayer, SceneObject> terrainDict = [];

    private StillPicture ground = null!;

    public void Init(SceneObject parent)
    {
        ground = parent.AddComponent<StillPicture>();
        ground.Order = GROUND_ORDER;
        foreach (TerrainLayer layer in Enum.GetValues<TerrainLayer>())
        {
            // BG and Tile share the value 0, so GetValues yields it twice; without this test the
            // second Add would throw.
            if (terrainDict.ContainsKey(layer)) continue;
            var group = new SceneObject(layer.ToString().ToLowerInvariant(), parent);
            // Cliff, for example, gets -1000 + 4 = -996. Block gets no sorting group, because its
            // pieces sort on a layer of their own.
            if (layer != TerrainLayer.Block) group.AddComponent<SortingGroup>().Order = GROUND_ORDER + (int)layer;
            terrainDict.Add(layer, group);
        }
    }

    public async Task<SceneObject> CreateView(Vector2 pos, string spriteName, TerrainLayer terrainLayer)
    {
        SceneObject piece = (await GameAssets.GetPrefabAsync("map_terrain"))!.Instantiate(Object);
        var renderer = piece.GetComponent<SpriteRenderer>()!;
        AssignGroupAndOrder(piece, terrainLayer, renderer);
        piece.Position = pos;
        // The task ends only after the sprite is set, which lets GenerateTerrain wait for finished
        // pieces.
        renderer.Sprite = await GameAssets.GetSpriteAsync(spriteName);
        return piece;
    }

    public void AssignGroupAndOrder(SceneObject piece, TerrainLayer terrainLayer, SpriteRenderer renderer)
    {
        piece.SetParent(terrainDict[terrainLayer]);
        if (terrainLayer == TerrainLayer.Block) renderer.SortingLayer = SortingLayer.TerrainTop;
        else renderer.Order = (int)terrainLayer;
    }

    /// <summary>The ground never changes during a level, so all of it becomes one picture. What hides walkers stays apart.</summary>
    public void MakeStill() => ground.Take(terrainDict
        .Where(pair => pair.Key != TerrainLayer.Block)
        .OrderBy(pair => pair.Key)
        .SelectMany(pair => pair.Value.GetComponentsInChildren<SpriteRenderer>()));

    public void Clear()
    {
        ground.Release();
        // The groups themselves stay, so the next level can use them without another Init.
        foreach (SceneObject group in terrainDict.Values) group.DestroyChildren();
    }
}
