namespace Gridhold;

/// <summary>A row of "tavern_data".</summary>
public sealed class TavernArgs
{
    public string tavernName = "";

    public void Init() { }
}
