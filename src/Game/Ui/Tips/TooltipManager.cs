/*
 * Gives tooltips a singleton whose Init does nothing.
 */
namespace Gridhold;

/// <summary>Tooltips.</summary>
public sealed class TooltipManager : Singleton<TooltipManager>
{
    public void Init() { }
}
