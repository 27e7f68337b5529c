namespace Gridhold;

/// <summary>Opens chests.</summary>
public sealed class ChestSystem : Singleton<ChestSystem>
{
    public void Init() { }
}
