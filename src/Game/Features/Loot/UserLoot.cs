/*
 * Holds the player's loot points, which UILoot measures against the milestone.
 */
namespace Gridhold;

public sealed class UserLoot
{
    public int point;
    public int lockIndex;
}
