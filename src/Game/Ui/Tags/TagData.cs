/*
 * Holds the tags by key, where TagView looks up name, colour and explanation; the dictionary stays
 * empty until AllTag.Init has finished loading.
 */
namespace Gridhold;

/// <summary>A chip that says what something is. Races have resistances.</summary>
public sealed class TagData
{
    public string tagKey = "";
    public TagType tagType;

    [TextRef]
    public string displayName = "";

    [TextRef]
    public string contentKey = "";

    public Rgba color;
    public List<Resistance> resistanceList = [];
}

public enum TagType
{
    RaceTag = 0,
    UnitTag = 1,
    GearTag = 2,
    PawnTag = 3,
}

/// <summary>The data asset "all_tag".</summary>
public sealed class TagDataCollection
{
    public List<TagData> listTagData = [];
}

public sealed class AllTag
{
    /// <summary>
    /// Init puts a new dictionary here instead of filling this one, so a reference taken earlier
    /// goes stale.
    /// </summary>
    public Dictionary<string, TagData> dictTagData = [];

    public async Task Init() =>
        dictTagData = await DataCollection.Load<TagDataCollection, string, TagData>("all_tag", all => all.listTagData, row => row.tagKey);
}
