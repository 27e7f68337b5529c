/*
 * Keeps today's purchases by slot name; a missing name means none.
 */
namespace Gridhold;

public sealed class UserMarket
{
    public Dictionary<string, int> dictMarketSlot = null!;

    public void InitData() => dictMarketSlot = [];

    public void OnResetDaily() => dictMarketSlot.Clear();
}
