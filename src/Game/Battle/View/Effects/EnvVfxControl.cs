namespace Gridhold;

/// <summary>Places the effects that belong to a map, such as clouds.</summary>
public sealed class EnvVfxControl : Singleton<EnvVfxControl>
{
    public void Init() { }
}
