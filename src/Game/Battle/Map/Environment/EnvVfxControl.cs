namespace Gridhold;

/// <summary>Places effects that belong to a map, such as clouds.</summary>
public sealed class EnvVfxControl : Singleton<EnvVfxControl>
{
    public EnvVfxView envVfxView { get; private set; } = null!;

    public void Init() => envVfxView = AddComponent<EnvVfxView>();

    public Task CreateViewObject(Vector2 mapPos, string vfxName) => envVfxView.CreateView(mapPos, vfxName);
}
