/*
 * Keeps stars by relic name, and replaces a missing dictionary with an empty one.
 */
namespace Gridhold;

public sealed class UserRelic
{
    public Dictionary<string, int> dictRelic = null!;

    public void UpdateOrInitializeData()
    {
        if (dictRelic is not { Count: > 0 }) dictRelic = [];
    }
}
