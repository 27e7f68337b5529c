/*
 * Has only an Init that does nothing, and no state.
 */
namespace Gridhold;

/// <summary>The funds.</summary>
public sealed class FundSystem : Singleton<FundSystem>
{
    public void Init() { }
}
