namespace Gridhold;

/// <summary>A row of "construct_data".</summary>
public sealed class ConstructArgs
{
    public string constructKey = "";
    public string _body = "";
    public string _destroiedBody = "";

    public void Init() { }
}
