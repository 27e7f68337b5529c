/*
 * Checks how map JSON becomes a LevelRawData through MapControl.Parse, and which type names it may
 * carry. The cases are an empty object, odd casing and unknown properties, types that are not part
 * of a map, and a map written and read again.
 */
using Newtonsoft.Json;

namespace Gridhold.Tests;

public sealed class MapFileTests : GameTest
{
    [Fact]
    public void A_map_may_leave_everything_out()
    {
        LevelRawData level = MapControl.Parse("{}");

        // Assert.Empty also fails on null, so the collections have to be there even when the JSON
        // doesn't mention them.
        Assert.Empty(level.spawnPointData);
        Assert.Empty(level.nodeData!);
        Assert.Empty(level.terrainData);
    }

    [Fact]
    public void Properties_are_found_in_any_case_and_keep_their_order()
    {
        LevelRawData level = MapControl.Parse(
            """
            {
              "$type": "LevelRawData, Whatever",
              "NodeData": { "255": ["1,2"], "10": ["1,2"] },
              "spawnPointData": [
                { "$type": "SpawnPointArgs, Whatever", "posX": -3.5, "posY": 17, "spawnPointType": 4, "unlockWaveID": 15 }
              ],
              "somethingNew": [1, 2]
            }
            """);

        // The comparison minds the order: 255 was written before 10, so a reader that sorted the
        // keys would fail here.
        Assert.Equal([255, 10], level.nodeData!.Keys);
        Assert.Equal(SpawnPointRouteType.Boss, level.spawnPointData[0].spawnPointType);
        Assert.Equal(-3.5f, level.spawnPointData[0].posX);
    }

    /// <summary>
    /// The last row names a class of the game itself, so belonging to the game's assembly must not
    /// be enough to be created.
    /// </summary>
    [Theory]
    [InlineData("System.IO.FileInfo, System.Private.CoreLib")]
    [InlineData("System.Collections.Generic.List`1[[System.Object]], System.Private.CoreLib")]
    [InlineData("Gridhold.UnitArgs, Gridhold.Game")]
    public void A_map_creates_nothing_but_maps(string type)
    {
        string json = $$"""{ "spawnPointData": [ { "$type": "{{type}}", "posX": 1 } ] }""";

        Assert.Throws<JsonSerializationException>(() => MapControl.Parse(json));
    }

    [Fact]
    public void A_written_map_reads_the_same()
    {
        var level = new LevelRawData { colliderData = ["0.5,-1.25"] };
        level.AddNode(255, 3, 4);
        level.spawnPointData.Add(new SpawnPointArgs { unitName = "unit_zreep_melee_1", unitNum = 3 });
        // Writes a "$type" into each object, with names chosen by the binder, so that reading them
        // back is tested along with the values.
        var settings = new JsonSerializerSettings
        {
            TypeNameHandling = TypeNameHandling.Objects,
            SerializationBinder = new FeaturePointBinder(),
        };

        LevelRawData read = MapControl.Parse(JsonConvert.SerializeObject(level, settings));

        Assert.Equal(["3,4"], read.nodeData![255]);
        Assert.Equal(3, read.spawnPointData[0].unitNum);
        Assert.Equal(level.colliderData, read.colliderData);
    }
}
