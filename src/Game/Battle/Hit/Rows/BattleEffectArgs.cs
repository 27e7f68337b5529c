namespace Gridhold;

/// <summary>A row of "battleeffect_data".</summary>
public sealed class BattleEffectArgs
{
    public string effectKey = "";

    public void Init() { }
}
