namespace Gridhold;

/// <summary>Keeps the spores of one unit.</summary>
public sealed class SporeHandler_Unit : BattleBehaviour
{
    public void AddSpore(SporeExcutionerArgs args) { }

    public void ClearInstantList() { }
}
