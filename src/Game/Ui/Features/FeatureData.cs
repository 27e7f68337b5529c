namespace Gridhold;

/// <summary>A page that opens up, where its button stands and when it unlocks.</summary>
public sealed class FeatureData
{
    public FeatureType featureType;

    [SpriteRef]
    public string iconName = "";

    /// <summary>The unlocking is shown to the player.</summary>
    public bool isUnlockView;

    [TextRef]
    public string displayName = "";

    /// <summary>What it is good for, and what to do there first.</summary>
    [TextRef]
    public string info = "";

    public FeatureEntranceType entranceType;
    public int entrancePriority;

    /// <summary>The feature whose page holds its entrance, if the home screen doesn't.</summary>
    public FeatureType behind;

    public FeatureUnlockConditionType unlockConditionType;
    public int chapterID;
    public int levelID;
}

/// <summary>The bar that holds a feature's button.</summary>
public enum FeatureEntranceType
{
    PreSet = 0,
    TopBar = 1,
    BottomBar = 2,
    LeftBar = 3,
    RightBar = 4,
    BottomRightBar = 5,
    BottomLeftBar = 6,
    Banner = 7,
}

public enum FeatureUnlockConditionType
{
    None = 0,
    Progress = 1,
    Coming = 99,
}

/// <summary>The data asset "all_feature".</summary>
public sealed class FeatureDataCollection
{
    public List<FeatureData> listFeatureData = [];
}

public sealed class AllFeature
{
    public Dictionary<FeatureType, FeatureData> dictFeatureData = [];

    public async Task Init() =>
        dictFeatureData = await DataCollection.Load<FeatureDataCollection, FeatureType, FeatureData>("all_feature", all => all.listFeatureData, row => row.featureType);
}
