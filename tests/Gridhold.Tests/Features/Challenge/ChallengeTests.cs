/*
 * Plays one hard level from the home screen to its paid reward, mostly by tapping as a player
 * would. The path goes through the world tab and the challenge entrance into the battle, then over
 * the end screen back to the challenge list. At the end the progress is read from disk, to show
 * that the reward and the claim were saved together.
 */
namespace Gridhold.Tests;

/// <summary>The harder modes as they are played.</summary>
public sealed class ChallengeTests : UiTest
{
    private static LevelProgressData Hard => GameData.userData.userProgress.hardProgress;

    private static int Gems => ItemSystem.Instance.GetItemNum(ConstantItem.GEM);

    [Fact]
    public void A_victory_leads_back_to_its_list_and_pays_one_reward()
    {
        StartToHome(change: static player => player.userProgress.normalProgress.chapter = 5);
        Player.Tap(Find("tab_world"));
        Run(1);
        Player.Tap(Scene.Current.FindAll<FeatureHandler>().First(static entrance => entrance is { feature: FeatureType.Challenge, Object.ActiveInHierarchy: true }));
        Run(1);
        Player.Tap(Find("objChallenge"));
        // Waits for the battle for at most 600 ticks, so that a failed start ends in the assertion
        // below and not in an endless loop.
        for (int i = 0; i < 600 && Game.Instance.CurrentState != GameStates.Battle; i++) Tick();
        Assert.Equal((ChapterMode.Hard, 1, 1), (BattleData.chapterMode, BattleData.chapterID, BattleData.levelID));
        Run(4);

        // Declares the victory directly instead of fighting for it.
        EndSystem.Instance.OnOpen(new EndArgs { isWin = true });
        Run(4);
        Player.Tap(Find("objBtnClaim"));
        Run(1);
        // The win is counted, but its reward is still unclaimed.
        Assert.Equal((1, 0), (Hard.level, Hard.rewarded));
        int before = Gems;
        Player.Tap(Find("objWaiting"));
        Run(1);
        Assert.Equal(GameStates.Home, Game.Instance.CurrentState);
        // The row is fetched before the claim and used again after it. The second claim with this
        // old row must pay nothing, so the gems rise by 50 and not by 100.
        ChallengeScrollData row = ChallengeSystem.Instance.GetLevels(ChapterMode.Hard)[0];
        Player.Tap(Find("objClaim"));
        ChallengeSystem.Instance.ClaimReward(row);
        Assert.Equal((1, before + 50), (Hard.rewarded, Gems));

        // Whoever ends the game now has it all.
        ReadWrite.Flush();
        UserData saved = ReadWrite.ReadUserData()!;
        Assert.Equal((1, Gems), (saved.userProgress.hardProgress.rewarded, saved.userItem.userItemDict[ConstantItem.GEM]));
    }
}
