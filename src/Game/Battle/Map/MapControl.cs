using Newtonsoft.Json;

namespace Gridhold;

/// <summary>Reads a level's map and builds it: the walking grid, the ground and the walls.</summary>
public sealed class MapControl : Singleton<MapControl>
{
    private TerrainControl groupTerrain = null!;
    private MapNodeControl mapNode = null!;
    private MapColliderControl mapCollider = null!;
    private EnvVfxControl groupVFX = null!;

    public LevelRawData LevelData { get; private set; } = new();

    public void Init()
    {
        groupTerrain = Group("Terrain").AddComponent<TerrainControl>();
        mapNode = Group("MapNode").AddComponent<MapNodeControl>();
        mapCollider = Group("MapCollider").AddComponent<MapColliderControl>();
        groupVFX = Group("VFX").AddComponent<EnvVfxControl>();
        groupTerrain.Init();
        mapNode.Init();
        groupVFX.Init();
    }

    /// <summary>Builds a level's map on top of what stands already; whoever leaves a level clears it.</summary>
    public async Task OpenLevel(LevelAssetData args, bool isEditor)
    {
        TextAsset? text = await GameAssets.GetAssetAsync<TextAsset>(args.levelName);
        LevelData = Parse(text?.Text ?? throw new FileNotFoundException($"Level {args.levelName} has no map"));
        Log.Info($"=== MapControl: open map: {args.levelName} ===");
        mapNode.OnEnableMapNode(LevelData.nodeData ??= []);
        await groupTerrain.GenerateTerrain(args, LevelData);
        await mapCollider.GenerateCollider(LevelData);
        await groupVFX.CreateViewObject(Vector2.Zero, $"vfx_env_{args.themeName}");
    }

    /// <summary>Removes all that can be seen or touched. The walking grid stays until the next level opens.</summary>
    public void Clear()
    {
        groupTerrain.Clear();
        groupVFX.Object.DestroyChildren();
        mapCollider.Object.DestroyChildren();
    }

    /// <summary>Maps are data: the only types that may be named in them are those a map is made of.</summary>
    public static LevelRawData Parse(string text)
    {
        var settings = new JsonSerializerSettings
        {
            TypeNameHandling = TypeNameHandling.Objects,
            SerializationBinder = new FeaturePointBinder(),
        };
        return JsonConvert.DeserializeObject<LevelRawData>(text, settings)
            ?? throw new JsonSerializationException("An empty text is no map");
    }

    private SceneObject Group(string name) => new(name, Object);
}
