/*
 * Restarts the game within the same process and checks that the old one ends. One test follows an
 * animated popup through the change; the other plays a battle, restarts and lets the garbage
 * collector show whether anything still holds the old scene. For this the objects are known only
 * through weak references, and the steps that touch them are methods of their own.
 */
using System.Runtime.CompilerServices;
using Gridhold.Workshop;

namespace Gridhold.Tests;

public sealed class RestartTests : UiTest
{
    /// <summary>The old interface is seen until the new game is there, but nothing in it goes on without the old one.</summary>
    [Theory]
    [InlineData("popup_video_info")]
    [InlineData("popup_battle_gear_branch")]
    [InlineData("popup_battle_skill")]
    public void What_plays_on_the_screen_stops_with_the_game(string popup)
    {
        StartToHome();
        // Looks the popup up by name among all pages and opens it with sample arguments.
        PopupManager.Instance.OnPopup(PopupSamples.For(PageList.Find().Select(static page => page.Root).OfType<PopupBase>().First(page => page.Object.Name == popup), popup));
        Run(2);
        StartAnew();
        // Shortly after the restart the old popup is still on the screen; six seconds later it
        // must be gone.
        Run(0.4);
        Assert.True(IsShown(popup));
        Run(6);
        Assert.Equal((GameStates.Home, false), (Game.Instance.CurrentState, IsShown(popup)));
    }

    [Fact]
    public void A_game_that_starts_anew_keeps_nothing_of_the_last_one()
    {
        // Gears on the board and a running fight fill the scene with objects that something might
        // hold on to.
        var harness = new BattleHarness(Loop);
        harness.Open();
        harness.Start(1, 1);
        harness.OpenBoard();
        foreach (string gear in (string[])["101_gatling", "102_missile", "104_frost"]) harness.Place(gear, 3);
        harness.Fight();
        // Roots that outlive the scene are left out, as they are meant to remain.
        List<WeakReference<SceneObject>> old = Remember();
        StartAnew();
        Run(6);
        Assert.Equal(GameStates.Home, Game.Instance.CurrentState);
        GC.Collect();
        GC.WaitForPendingFinalizers();
        // The second collection takes what the first had to keep until its finalizers had run.
        GC.Collect();
        Assert.Equal([], Left(old));
    }

    /// <summary>Such calls stand on their own, so that no variable of the test holds an object.</summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    private static List<WeakReference<SceneObject>> Remember() => 
        [.. Scene.Current.Roots.Where(static root => !root.OutlivesScene).SelectMany(Below).Select(static each => new WeakReference<SceneObject>(each))];

    [MethodImpl(MethodImplOptions.NoInlining)]
    private static void StartAnew() => Game.Instance.Restart();

    /// <summary>
    /// Returns names and not objects, so a failure tells what is left without holding it.
    /// </summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    private static List<string> Left(List<WeakReference<SceneObject>> old) =>
        [.. old.Select(static each => each.TryGetTarget(out SceneObject? left) ? left.Name : "").Where(static name => name.Length > 0)];
}
