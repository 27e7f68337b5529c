/*
 * Drives the manager of launch spores by hand, one second or one launch per call, and checks when
 * a spore's skill is in its list. Add puts a row in the table and then registers it by name, so
 * the table has to be filled first. The constructor gives each test an empty table.
 */
namespace Gridhold.Tests;

public sealed class LaunchSporeTests : GameTest
{
    private readonly BattleLaucnhSporeManager spores = new SceneObject("brick").AddComponent<BattleLaucnhSporeManager>();

    public LaunchSporeTests() => GameData.allLaunchSpore = new AllLaunchSpore();

    [Fact]
    public void A_timed_spore_wakes_sleeps_and_wakes_again()
    {
        Add(new LaunchSporeData { triggerInterval = 3, durationType = BuffDurationType.OverTime, duration = 5, triggerCount = -1, skillName = "fury" });
        List<int> changes = [];
        for (int second = 1; second <= 17; second++)
        {
            if (spores.UpdateTimeType(1f)) changes.Add(second);
        }
        // True means that the state changed: awake at 3, asleep at 3 + 5 = 8, awake at 8 + 3 = 11,
        // asleep at 16.
        Assert.Equal([3, 8, 11, 16], changes);
    }

    [Fact]
    public void A_counted_spore_lasts_for_some_launches()
    {
        Add(new LaunchSporeData { launchSporeType = LaunchSporeType.LaunchCount, launchCount = 4, durationLaunchCount = 2, triggerCount = 1, skillName = "fury" });
        List<bool> awake = [];
        for (int launch = 1; launch <= 12; launch++)
        {
            spores.UpdateLaunchCountType();
            awake.Add(spores.listSporeSkillName.Contains("fury"));
        }
        // The fourth launch wakes it and counts as the first of its two. A trigger count of 1
        // keeps it asleep at the eighth and after.
        Assert.Equal([4, 5], Enumerable.Range(1, 12).Where(launch => awake[launch - 1]));
    }

    [Fact]
    public void Two_spores_of_one_skill_end_together()
    {
        Add(new LaunchSporeData { launchSporeName = "a", triggerInterval = 1, durationType = BuffDurationType.OverTime, duration = 1, triggerCount = -1, skillName = "fury" });
        Add(new LaunchSporeData { launchSporeName = "b", triggerInterval = 1, durationType = BuffDurationType.OverTime, duration = 9, triggerCount = -1, skillName = "fury" });
        spores.UpdateTimeType(1f);
        Assert.Equal(["fury"], spores.listSporeSkillName);
        spores.UpdateTimeType(1f);
        // The skill is listed once for both. When "a" ends after one second it takes the skill
        // along, though "b" would have eight seconds left.
        Assert.Empty(spores.listSporeSkillName);
    }

    private void Add(LaunchSporeData row)
    {
        GameData.allLaunchSpore.dictLaunchSporeData[row.launchSporeName] = row;
        spores.AddLaunchSpore(row.launchSporeName);
    }
}
