/*
 * Holds dictAdGear, null until assigned; InitData puts an empty dictionary there.
 */
namespace Gridhold;

public sealed class UserAdGear
{
    public Dictionary<int, int> dictAdGear = null!;

    public void InitData() => dictAdGear = [];
}
