namespace Gridhold.Engine;

/// <summary>Puts children one below the other, from the top.</summary>
public sealed class ColumnLayout : LineLayout
{
    protected override int Axis => 1;
}
