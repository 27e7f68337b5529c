namespace Gridhold;

/// <summary>A row of "spore_data".</summary>
public sealed class SporeArgs
{
    public string sporeName = "";

    public void Init() { }
}
