namespace Gridhold;

/// <summary>The codex of enemies met.</summary>
public sealed class BioSystem : Singleton<BioSystem>
{
    public void Init() { }

    public void OnCheckNewUnit(List<string> listUnitName) { }
}
