/*
 * Places a map_collider instance under this object for each entry of a level's colliderData, one
 * after another; CreateViewObject also returns the wall it made.
 */
namespace Gridhold;

/// <summary>Builds what can't be walked through.</summary>
public sealed class MapColliderControl : Singleton<MapColliderControl>
{
    public async Task GenerateCollider(LevelRawData level)
    {
        foreach (string cell in level.colliderData) await CreateViewObject(TerrainControl.ParseCell(cell));
    }

    public async Task<SceneObject> CreateViewObject(Vector2 pos)
    {
        SceneObject wall = (await GameAssets.GetPrefabAsync("map_collider"))!.Instantiate(Object);
        wall.Position = pos;
        return wall;
    }
}
