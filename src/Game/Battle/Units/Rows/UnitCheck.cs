namespace Gridhold;

/// <summary>Enemies show their faces before a level and in a battle's preview; the icon is found by the unit's name.</summary>
internal sealed class UnitCheck : ContentCheck
{
    public override int Order => 21;

    public override void Run(Action<string> fault)
    {
        foreach (ContentRow row in RowSets.Rows(typeof(UnitArgs)))
        {
            if (Sprites.Exists("icon_" + row.Key)) continue;
            fault($"{row.File}({row.Line}): {row.Key}: there is no sprite icon_{row.Key}");
        }
    }
}
