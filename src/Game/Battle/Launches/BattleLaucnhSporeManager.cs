/*
 * Keeps one record for each spore name, either asleep (isStop) or awake. UpdateTimeType moves the
 * records by elapsed time and UpdateLaunchCountType by finished launches. What wakes a spore and
 * what ends it are separate settings, so one may wake by time and fall asleep by launches. Wake
 * and Sleep add and remove the granted skill in listSporeSkillName.
 */
namespace Gridhold;

/// <summary>The spores of one brick: buffs that wake after some time or some launches, and sleep again.</summary>
public sealed class BattleLaucnhSporeManager : Component
{
    private readonly OrderedDictionary<string, GearLaucnhSporeData> dictGearLaucnhSporeData = [];

    /// <summary>The skills that spores grant at the moment.</summary>
    public List<string> listSporeSkillName { get; } = [];

    public void Init() => Clear();

    public void AddLaunchSpore(string launchSporeName)
    {
        // A name that is already held or has no row is ignored, so adding a spore again neither
        // restarts it nor gives back its used wakes.
        if (dictGearLaucnhSporeData.ContainsKey(launchSporeName) || GearRows.LaunchSpore(launchSporeName) is not { } row) return;
        // A triggerCount of -1 in the row means practically without limit.
        dictGearLaucnhSporeData.Add(launchSporeName, new GearLaucnhSporeData
        {
            launchSporeData = row,
            triggerCount = row.triggerCount == -1 ? int.MaxValue : row.triggerCount,
        });
    }

    /// <summary>Lets time pass; true when a spore woke or fell asleep.</summary>
    public bool UpdateTimeType(float deltaTime)
    {
        bool isChanged = false;
        foreach ((_, GearLaucnhSporeData spore) in dictGearLaucnhSporeData)
        {
            LaunchSporeData row = spore.launchSporeData;
            if (spore.isStop && row.launchSporeType == LaunchSporeType.Time)
            {
                // One timer counts first to the waking, then to the end, and a call takes a spore
                // through one change at most. With an interval of 5 and a duration of 3, a step of
                // 10 wakes it and the surplus is dropped.
                spore.timer += deltaTime;
                // The |= calls Wake even if isChanged is already true; a short-circuiting || would
                // skip the later spores.
                if (spore.timer >= row.triggerInterval && spore.triggerCount > 0) isChanged |= Wake(spore);
            }
            else if (!spore.isStop && row.durationType == BuffDurationType.OverTime)
            {
                spore.timer += deltaTime;
                if (spore.timer >= row.duration) isChanged |= Sleep(spore);
            }
        }
        return isChanged;
    }

    /// <summary>Counts a finished launch; true when a spore woke or fell asleep.</summary>
    public bool UpdateLaunchCountType()
    {
        bool isChanged = false;
        foreach ((_, GearLaucnhSporeData spore) in dictGearLaucnhSporeData)
        {
            LaunchSporeData row = spore.launchSporeData;
            if (spore.isStop && row.launchSporeType == LaunchSporeType.LaunchCount)
            {
                spore.count++;
                if (spore.count >= row.launchCount && spore.triggerCount > 0) isChanged |= Wake(spore);
            }
            else if (!spore.isStop && row.durationType == BuffDurationType.Permanent)
            {
                // The launch that wakes a spore does not count toward its end: woken by launch 3
                // with a durationLaunchCount of 2, it sleeps after launch 5.
                spore.count++;
                if (spore.count >= row.durationLaunchCount) isChanged |= Sleep(spore);
            }
        }
        return isChanged;
    }

    public void Clear()
    {
        listSporeSkillName.Clear();
        dictGearLaucnhSporeData.Clear();
    }

    private bool Wake(GearLaucnhSporeData spore)
    {
        // A wake is spent on waking, so a spore at 0 still finishes its present spell.
        spore.triggerCount--;
        Restart(spore, false);
        if (!listSporeSkillName.Contains(spore.launchSporeData.skillName)) listSporeSkillName.Add(spore.launchSporeData.skillName);
        return true;
    }

    private bool Sleep(GearLaucnhSporeData spore)
    {
        Restart(spore, true);
        listSporeSkillName.Remove(spore.launchSporeData.skillName);
        return true;
    }

    private static void Restart(GearLaucnhSporeData spore, bool isStop) => (spore.isStop, spore.timer, spore.count) = (isStop, 0f, 0);
}
