/*
 * Loads an effect's template by name and places an instance under this object at the given
 * position; an unknown name throws before anything is created.
 */
using System.Globalization;

namespace Gridhold;

/// <summary>Holds the effects of the map.</summary>
public sealed class EnvVfxView : Component
{
    public async Task CreateView(Vector2 mapPos, string vfxName)
    {
        Template template = await GameAssets.GetPrefabAsync(vfxName)
            ?? throw new FileNotFoundException($"There is no environment effect {vfxName}");
        template.Instantiate(Object).Position = mapPos;
        Log.Info(string.Create(CultureInfo.InvariantCulture, $"=== VfxView: create vfx actor: posX {mapPos.X} PosY{mapPos.Y}"));
    }
}
