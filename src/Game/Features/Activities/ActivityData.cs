namespace Gridhold;

/// <summary>An event of some days.</summary>
public sealed class ActivityData
{
    public string activityName = "";

    [TextRef]
    public string displayName = "";

    [TextRef]
    public string activityInfo = "";

    public ActivityType activityType;
    public ActivityViewType activityViewType;
}

/// <summary>The gears all events offer; an empty name leaves the choice to chance.</summary>
public sealed class ActivityGearData
{
    public string resourceName = "";

    [Ref(typeof(GearArgs))]
    public string mythicGearName = "";

    [Ref(typeof(GearArgs))]
    public string arcaneGearName = "";
}

public enum ActivityType
{
    Short = 0,
    Long = 1,
}

/// <summary>The page that shows an event.</summary>
public enum ActivityViewType
{
    RaveParty = 0,
}
