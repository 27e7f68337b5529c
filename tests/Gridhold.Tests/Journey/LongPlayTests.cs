namespace Gridhold.Tests;

/// <summary>An evening of battles one after another leaves the game as light as it was.</summary>
public sealed class LongPlayTests : GameTest
{
    [Fact]
    public void Twenty_battles_leave_nothing_behind()
    {
        var harness = new BattleHarness(Loop);
        harness.Open();
        // The first ones make what is kept for good, such as pages and pools.
        for (int i = 0; i < 3; i++) Play(harness);
        (int Objects, int Components, int Listeners, int Tweens) before = Count();
        for (int i = 0; i < 20; i++) Play(harness);
        (int Objects, int Components, int Listeners, int Tweens) after = Count();
        Assert.Equal((before.Components, before.Listeners, before.Tweens), (after.Components, after.Listeners, after.Tweens));
        // Now and then a pool needs one more than ever before.
        Assert.InRange(after.Objects, before.Objects - 5, before.Objects + 5);
    }

    private static void Play(BattleHarness harness)
    {
        harness.Start(1, 1);
        harness.Place("101_gatling", 3, 2, 3);
        BattleSystem.Instance.OnWaveFight();
        harness.Run(10);
        LevelControl.OnQuitLevel(false);
        harness.Run(5);
    }

    private static (int Objects, int Components, int Listeners, int Tweens) Count() =>
        // A pool is made when something of its kind is first seen, which may be late.
        (Scene.Current.Roots.Sum(CountObjects), Scene.Current.FindAll<Component>().Count(static part => part is not Pool), EventManager.ListenerCount, Tween.RunningCount);

    private static int CountObjects(SceneObject below) => 1 + below.Children.Sum(CountObjects);
}
