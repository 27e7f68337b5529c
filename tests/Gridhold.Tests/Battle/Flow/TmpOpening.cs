/*
 * Plays the opening level with one gatling placed and writes a line of battle figures per step to
 * a text file. It makes no assertion of its own, so its yield is the log.
 */
namespace Gridhold.Tests.Battle.Flow;
public sealed class TmpOpening : GameTest
{
    [Fact]
    public void Print()
    {
        Tolerate("");
        var harness = new BattleHarness(Loop);
        harness.Open();
        GameData.userData.userProgress.isFirstGame = true;
        LevelControl.OnPlayLevel(LevelType.Normal, 0, 0, ChapterMode.Normal, null);
        harness.Until(() => BattleGridControl.Instance.listBrickObject.Count > 10, "board");
        harness.Run(1);
        harness.Place("101_gatling_5_1", 5, 1, 2);
        BattleSystem.Instance.OnWaveFight();
        var text = new System.Text.StringBuilder();
        double start = GameTime.RealNow;
        var watch = System.Diagnostics.Stopwatch.StartNew();
        // Stops at 45 steps of two seconds, 90 seconds of game time, unless the storyboard opens
        // first. The stopwatch restarts after each line, so the milliseconds show the real cost of
        // one step.
        for (int i = 0; i < 45 && UIMain.Instance.groupActive.Find("ui_storyboard") is null; i++)
        {
            harness.Run(2);
            var home = BaseControl.Instance.BaseObject;
            text.AppendLine($"{GameTime.RealNow - start:0} s  enemies {UnitSystem.Instance.GetCurrentEnemyCount()}  health {home?.Health:0}/{home?.MaxHealth:0} shield {home?.Shield:0} done {BattleSystem.Instance.enemySpawner.isSpawnComplete} dmg {BattleData.totalDamage}  {watch.ElapsedMilliseconds} ms");
            watch.Restart();
        }
        System.IO.File.WriteAllText("/tmp/st/opening.txt", text.ToString());
    }
}
