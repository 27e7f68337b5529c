namespace Gridhold;

/// <summary>Summons gears.</summary>
public sealed class TavernSystem : Singleton<TavernSystem>
{
    public void Init() { }
}
