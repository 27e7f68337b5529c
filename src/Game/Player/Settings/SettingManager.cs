namespace Gridhold;

/// <summary>The player's settings on this device.</summary>
public sealed class SettingManager : Singleton<SettingManager>
{
    public void Init() { }
}
