namespace Gridhold;

/// <summary>A row of "construct_data".</summary>
public sealed class ConstructArgs
{
    public string constructKey = "";

    public void Init() { }
}
