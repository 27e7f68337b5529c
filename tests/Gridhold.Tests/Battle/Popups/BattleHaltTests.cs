/*
 * Checks when a battle held by several owners may go on. The constructor builds a lesson and a
 * popup as holders, together with the managers; each test begins and ends halts in their name and
 * reads IsPaused.
 */
namespace Gridhold.Tests;

public sealed class BattleHaltTests : GameTest
{
    private readonly BattleBehaviourManager battle;
    private readonly Component lesson;
    private readonly Component popup;

    public BattleHaltTests()
    {
        battle = new SceneObject("[Battle]").AddComponent<BattleBehaviourManager>();
        lesson = new SceneObject("lesson").AddComponent<PlotSystem>();
        popup = new SceneObject("popup").AddComponent<PopupBase>();
        battle.Init();
        new SceneObject("[Popup]").AddComponent<PopupManager>();
        new SceneObject("[Story]").AddComponent<PlotSequenceSystem>();
        new SceneObject("[System]").AddComponent<BattleSystem>();
    }

    [Fact]
    public void The_battle_waits_for_the_last_who_holds_it()
    {
        BattleHalt.Begin(popup);
        BattleHalt.Begin(lesson);
        BattleHalt.End(lesson);
        Assert.True(battle.IsPaused);
        BattleHalt.End(popup);
        Assert.False(battle.IsPaused);
    }

    [Fact]
    public void Whoever_vanishes_holds_nothing_any_more()
    {
        BattleHalt.Begin(popup);
        BattleHalt.Begin(lesson);
        // The popup goes without ever calling End. The lesson's End below must therefore not count
        // it as a holder any more.
        popup.Object.Destroy();
        BattleHalt.End(lesson);
        Assert.False(battle.IsPaused);
    }

    [Fact]
    public void A_decided_battle_stays_halted()
    {
        BattleHalt.Begin(popup);
        // Settled while the popup still holds the battle, so the last End must not set it going
        // again.
        BattleSystem.Instance.Settle();
        BattleHalt.End(popup);
        Assert.True(battle.IsPaused);
    }
}
