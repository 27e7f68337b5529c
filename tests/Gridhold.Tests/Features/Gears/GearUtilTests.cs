/*
 * Checks the helpers that work on gear names and tile shapes alone, without starting the game.
 */
namespace Gridhold.Tests;

public sealed class GearUtilTests
{
    /// <summary>
    /// The ending of a branch is cut off, but a tile name, which has no such ending, comes back
    /// unchanged.
    /// </summary>
    [Theory]
    [InlineData("101_gatling", "101_gatling")]
    [InlineData("101_gatling_5_2", "101_gatling")]
    [InlineData("tile_hor3", "tile_hor3")]
    public void Base_gear(string gear, string expected) => Assert.Equal(expected, GearUtil.GetBaseGearName(gear));

    /// <summary>
    /// The shard's prefix gives way to the icon's and "_1" is added; an item that isn't a gear
    /// shard gives an empty name.
    /// </summary>
    [Theory]
    [InlineData("item_shard_gear_101_gatling", "gear_101_gatling_1")]
    [InlineData("gem", "")]
    public void Icon_of_a_shard(string shard, string expected) => Assert.Equal(expected, GearUtil.GetGearIconNameFromShard(shard));

    [Theory]
    [InlineData(GearShape.Solo, false)]
    [InlineData(GearShape.Hor2, false)]
    [InlineData(GearShape.Ver3, true)]
    [InlineData(GearShape.CTopLeft1, true)]
    public void Tiles_paid_with_an_ad(GearShape shape, bool expected) => Assert.Equal(expected, GearUtil.isAdShape(shape));
}
