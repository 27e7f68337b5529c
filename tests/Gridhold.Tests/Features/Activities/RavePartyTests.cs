/*
 * Plays the dance floor through its page: keys open tiles, the exit leads to a question about the
 * rest, and the answer brings the next floor. Open starts at home with a number of keys and enters
 * by the event's entrance, Tap opens a tile and CloseReward confirms what it gave. The tests
 * compare the page with the board that is stored as text in the event's record, so they see what a
 * restart would find.
 */
namespace Gridhold.Tests;

/// <summary>The dance floor, from the first tile to the next floor.</summary>
public sealed class RavePartyTests : UiTest
{
    private static UserActivityData Record => ActivitySystem.Instance.GetRecord(ActivityType.Short)!;

    /// <summary>
    /// Reads the text anew at each use, so the result is a copy. A change to it counts once it is
    /// written back to the record.
    /// </summary>
    private static UIRavePartyArgs Board => SaveFormat.Read<UIRavePartyArgs>(Record.activityInfo!)!;

    /// <summary>
    /// Throws unless the floor has exactly one exit.
    /// </summary>
    private static int Exit => Board.dictRavePartySlot.Single(static slot => slot.Value.isExit).Key;

    private static int Keys => ItemSystem.Instance.GetItemNum(RavePartyActivity.KEY);

    [Fact]
    public void The_exit_leads_up_and_the_crew_fetches_the_rest_once()
    {
        Open(keys: 3);
        Assert.Equal((1, 9), (Board.level, Board.dictRavePartySlot.Count));
        List<RavePartyMapRewardData> pool = GameData.allRavePartyMapData.dictRavePartyMapData["rave_map_1"].listRavePartyMapRewardData;
        // Compares counts by pool row and not places: a row with a rewardCount of 3 must be found
        // in three tiles, wherever they lie.
        Assert.Equal(pool.Select(static row => row.rewardCount), pool.Select(static (_, i) => Board.dictRavePartySlot.Values.Count(slot => slot.rewardIndex == i)));

        // Picks a tile that isn't the exit: tile 0, or tile 1 if the exit is at 0.
        int first = Exit == 0 ? 1 : 0;
        Tap(first);
        Assert.Equal((2, 1, false, 1), (Keys, Record.fundData!.point, Board.dictRavePartySlot[first].isLock, Board.level));
        CloseReward();
        // The tile is open already, so a second tap must cost no key.
        Tap(first);
        Assert.Equal(2, Keys);
        // What the crew still has to fetch: closed tiles of the first pool row, at 150 coins each
        // on this floor. It has to be counted before the exit opens and the floor is replaced.
        int coins = Board.dictRavePartySlot.Where(slot => slot.Value.isLock && slot.Key != Exit && slot.Value.rewardIndex == 0).Count() * 150;
        Tap(Exit);
        // Opening the exit doesn't raise the level. That happens after the question, so a game
        // closed in between can ask again.
        Assert.Equal(1, Board.level);
        CloseReward();
        // Whoever closes the game now is asked again.
        Assert.Equal((1, true), (Board.level, IsShown("nextLevelInfo")));
        int before = ItemSystem.Instance.GetItemNum(ConstantItem.COIN);
        // The second half of a hasty double tap takes nothing away.
        Player.Tap(new Vector2(Screen.Width / 2f, 200f));
        Run(0.3);
        Assert.True(IsShown("nextLevelInfo"));
        // Pays for the closed tiles and moves on in one step; the new floor then starts with all
        // its tiles closed.
        Player.Tap(Find("btnFetch"));
        Run(3);
        Assert.Equal(before + coins, ItemSystem.Instance.GetItemNum(ConstantItem.COIN));
        Assert.False(IsShown("nextLevelInfo"));
        Assert.Equal((2, true), (Board.level, Board.dictRavePartySlot.Values.All(static slot => slot.isLock)));
    }

    [Fact]
    public void An_exit_that_was_interrupted_doesnt_lock_the_floor()
    {
        Open(keys: 1);
        // Spends the one key, and the game ends before the reward is confirmed. If the restart
        // didn't bring the question back, the player would have an open exit and no way on.
        Tap(Exit);
        Assert.Equal(1, Board.level);
        ReadWrite.Flush();
        GameProgram.Start();
        for (int i = 0; i < 600 && !(Game.Exists && Game.Instance.CurrentState == GameStates.Home); i++) Tick();
        Run(1.5);
        RavePartyActivity.Instance.OnOpenActivity(Record.activityName!);
        Run(1);
        Assert.True(IsShown("nextLevelInfo"));
        Player.Tap(Find("btnFetch"));
        Run(3);
        Assert.Equal((2, true), (Board.level, Board.dictRavePartySlot.Values.All(static slot => slot.isLock)));
    }

    [Fact]
    public void An_event_that_ends_under_the_players_hands_takes_no_keys()
    {
        Open(keys: 2);
        // Ends the event at the present second while the page is open. The tap must then leave
        // both keys alone, and the page must be gone.
        Record.endTime = (int)TimeManager.Instance.GetCurrentTimeSpan();
        Tap(0);
        Assert.Equal((2, false), (Keys, IsShown("ui_rave_party")));
    }

    [Fact]
    public void Prizes_wait_for_their_floor_and_come_once()
    {
        // Without a key a tap leaves the tile closed.
        Open(keys: 0);
        Tap(0);
        Assert.True(Board.dictRavePartySlot[0].isLock);
        UIRavePartyArgs state = Board;
        (state.level, state.takeLevel) = (12, 5);
        Record.activityInfo = SaveFormat.Write(state);
        Assert.True(RavePartyActivity.HasLevelReward(Record));
        // The record was changed behind the page's back, so the page has to be told.
        RavePartyActivity.Instance.RefreshUI();
        int gems = ItemSystem.Instance.GetItemNum(ConstantItem.GEM);
        SceneObject prize = Find("objNextReward");
        // The second click finds takeLevel at 10 and nothing due before 15, so the 40 gems come
        // once.
        for (int i = 0; i < 2; i++) RavePartyActivity.Instance.OnClickNextLevelReward(prize);
        Assert.Equal((gems + 40, 10, 15), (ItemSystem.Instance.GetItemNum(ConstantItem.GEM), Board.takeLevel, RavePartyActivity.Instance.GetNextRewardLevel()));
        Assert.False(RavePartyActivity.HasLevelReward(Record));
        Assert.Equal(100, RavePartyActivity.Instance.GetAllReward().Count);
    }

    [Fact]
    public void A_pack_may_be_closed_before_what_it_brought()
    {
        Open(keys: 0);
        PopupManager.Instance.OnPopup(new PopupActivityPackArgs { target = "popup_activity_pack", activityID = (int)ActivityType.Short });
        Run(0.5);
        PopupActivityPack popup = Find("popup_activity_pack").GetComponent<PopupActivityPack>()!;
        popup.Object.GetComponentInChildren<FooterSub>()!.OnTab(1);
        Run(0.3);
        Player.Tap(Player.Reachable<Button>().First(static button => button.Object.Name == "objIap").Object);
        Run(0.5);
        // The confirming button is known by not being btnClose, as the dialog has to be answered
        // before the pack pays.
        Player.Tap(Player.Reachable<Button>().First(static button => button.Object.Path.Contains("msg_purchase") && button.Object.Name != "btnClose").Object);
        Run(0.5);
        // Closes the pack while its reward still lies open. The reward has to remain usable and
        // close by its own button.
        popup.OnClose();
        Run(0.7);
        Player.Tap(Find("objBtnConfirm"));
        Run(0.5);
        Assert.False(IsShown("ui_reward"));
    }

    [Theory]
    [InlineData(1, true, 5)]
    [InlineData(1, false, 0)]
    [InlineData(6, true, 10)]
    [InlineData(6, false, 10)]
    public void Rewards_grow_with_the_floor(int level, bool isCeil, int num)
    {
        var row = new RavePartyMapRewardData { divideValue = 3, multiplyValue = 5, itemName = ConstantItem.COIN };
        // The floor is divided, rounded and multiplied, in that order: floor 1 gives 1/3, rounded
        // up to 1 and times 5 is 5, rounded down it is 0. Floor 6 divides evenly to 2, so both
        // ways give 10.
        Assert.Equal(num, new SceneObject("party").AddComponent<RavePartyActivity>().GetRewardArgs(row, level, isCeil).num);
    }

    private void Open(int keys)
    {
        StartToHome(change: player =>
        {
            // Events open during chapter 2, so chapter 3 makes sure that the entrance is there.
            player.userProgress.normalProgress.chapter = 3;
            player.userItem.userItemDict[RavePartyActivity.KEY] = keys;
        });
        Player.Tap(Scene.Current.FindAll<ActivityEntranceView>().Single(static view => view.Object.ActiveInHierarchy).Object);
        Run(1);
        Assert.True(IsShown("ui_rave_party"));
    }

    private void Tap(int index)
    {
        // Counts the active slots in the order of the scene, and relies on that order being the
        // same as the keys of the board.
        Player.Tap(Scene.Current.FindAll<RavePartySlot>().Where(static slot => slot.Object.ActiveInHierarchy).ElementAt(index).Object);
        Run(1);
    }

    private void CloseReward()
    {
        // The pauses let the reward appear before the tap and disappear after it; a tap that comes
        // too early would miss the button.
        Run(0.5);
        Player.Tap(Find("objBtnConfirm"));
        Run(0.8);
    }
}
