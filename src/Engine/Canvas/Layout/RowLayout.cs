namespace Gridhold.Engine;

/// <summary>Puts children side by side, from the left.</summary>
public sealed class RowLayout : LineLayout
{
    protected override int Axis => 0;
}
