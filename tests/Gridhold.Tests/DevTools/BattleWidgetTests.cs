/*
 * Plays a real battle and uses the developers' buttons in it, both between waves and during a
 * fight. StartBattle goes from the start of the game to the battle page, and Fight then places a
 * brick and begins the wave; a test has to set GameConfig.isDebugStart before StartBattle to get
 * the tools. The flag is static, so Dispose clears it for the tests that follow.
 */
namespace Gridhold.Tests;

/// <summary>The developers' tools on the pages of the battle.</summary>
public sealed class BattleWidgetTests : UiTest
{
    public override void Dispose()
    {
        GameConfig.isDebugStart = false;
        base.Dispose();
    }

    [Fact]
    public void Without_the_option_the_battle_has_none()
    {
        StartBattle();
        Assert.False(IsShown("OnDebugOpen"));
        Fight();
        Assert.False(IsShown("OnClickDebugButton"));
    }

    [Fact]
    public void Between_the_waves_they_pay_jump_and_change_luck_within_bounds()
    {
        GameConfig.isDebugStart = true;
        StartBattle();
        Tap("OnDebugOpen");
        int tokens = BattleData.battleToken.Value;
        Tap("OnDebugGetChip");
        Assert.Equal(tokens + 500, BattleData.battleToken.Value);
        // More taps than the range allows: luck stops at 3, and six steps down from there stop at
        // -1 instead of -3.
        for (int i = 0; i < 5; i++) Tap("IncreaseLuck");
        Assert.Equal(3, GameData.userData.userStats.luck);
        for (int i = 0; i < 6; i++) Tap("DecreaseLuck");
        Assert.Equal(-1, GameData.userData.userStats.luck);

        TextInput wave = Find("inputFieldWave").GetComponent<TextInput>()!;
        // Zero, text that is no number and one wave too many must all leave the wave at 1. The
        // valid jump comes last because it alone changes the wave.
        foreach ((string typed, int expected) in new[] { ("0", 1), ("x", 1), ($"{BattleData.totalWave + 1}", 1), ($"{BattleData.totalWave}", BattleData.totalWave) })
        {
            wave.Text = typed;
            Tap("OnDebugWaveJump");
            Assert.Equal(expected, BattleData.currentWave.Value);
        }
    }

    [Fact]
    public void In_a_fight_they_protect_the_ship_and_end_the_wave()
    {
        GameConfig.isDebugStart = true;
        StartBattle();
        Fight();
        Tap("OnClickDebugButton");
        Tap("OnDebugInvincible");
        Assert.True(BattleData.isInvincible);
        float health = BaseControl.Instance.BaseObject!.currentHealth;
        // Invincibility is already on, so the damage button must leave the health as it was.
        Tap("OnDamageBase");
        Assert.Equal(health, BaseControl.Instance.BaseObject.currentHealth);

        Tap("OnDebugSkillPopup");
        int level = BattleData.inGameLevel;
        // Once OnDebugSkillPopup has been tapped, OnEXP must not raise the level.
        Tap("OnEXP");
        Assert.Equal(level, BattleData.inGameLevel.Value);
        Tap("OnPassWave");
        Run(3);
        Assert.Equal(2, BattleData.currentWave.Value);
    }

    private void StartBattle()
    {
        StartToHome();
        LevelControl.OnPlayLevel(LevelType.Normal, 3, 1, ChapterMode.Normal, null);
        // The state changes some ticks after OnPlayLevel; the limit keeps a battle that never
        // opens from hanging the test.
        for (int i = 0; i < 600 && Game.Instance.CurrentState != GameStates.Battle; i++) Tick();
        Run(3);
    }

    private void Fight()
    {
        BattleBrickArgs brick = BattleBrickShopControl.Instance.Object.GetComponentsInChildren<BattleBrickObjectUI>().First().args;
        (int x, int y) = (from column in Enumerable.Range(0, 9) from row in Enumerable.Range(0, 9)
            where GearShapes.Cells(brick.shape).ToArray().All(cell => BattleGridControl.Instance.GetGridArgs(column + cell.dx, row + cell.dy) is { available: true })
            select (column, row)).First();
        (brick.x, brick.y) = (x, y);
        BattleGridControl.Instance.Place(brick, default);
        Assert.True(BattleSystem.Instance.OnWaveFight());
        Run(1);
    }

    private void Tap(string name)
    {
        Player.Tap(Find(name).GetComponent<Button>()!);
        // Buttons don't take a second tap at once.
        Run(0.6);
    }
}
