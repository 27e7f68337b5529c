namespace Gridhold.Tests;

/// <summary>The whole game, from nothing to its first screen.</summary>
public sealed class StartTests : GameTest
{
    private const string Record = "user/userdata.json";

    [Fact]
    public void Returning_player_reaches_home()
    {
        Files.Write(Record, SaveFormat.Write(Returning()));
        StartToHome();
        Run(1);
        Assert.False(UILanding.Exists);
    }

    [Fact]
    public void New_player_lands_in_the_opening_battle()
    {
        GameProgram.Start();
        for (int i = 0; i < 900 && !(Game.Exists && Game.Instance.CurrentState == GameStates.Battle); i++) Tick();
        Assert.Equal(GameStates.Battle, Game.Instance.CurrentState);
        Run(3);
    }

    [Fact]
    public void A_record_of_an_older_game_still_opens()
    {
        UserData player = Returning();
        player.userItem.userItemDict["item_long_gone"] = 3;
        player.userGear.listEquipGear[0] = "gear_long_gone";
        player.userGear.dictGear["gear_long_gone"] = new() { level = 4 };
        player.userPromo = null!;
        player.userAccount.loginTime = 1;
        Files.Write(Record, SaveFormat.Write(player));
        StartToHome();
        Run(3);
    }

    [Fact]
    public void A_restart_begins_from_the_file_at_normal_speed()
    {
        Files.Write(Record, SaveFormat.Write(Returning()));
        StartToHome();
        UserData before = GameData.userData;
        before.userStats.mergeCount = 5;
        GameData.OnSave();
        before.userStats.mergeCount = 6;
        int heard = 0;
        EventManager.StartListening<ActionArgs>(EventNameAction.EVENT_ON_ACTION, _ => heard++);
        GameTime.Scale = 2;

        Game.Instance.Restart();
        Run(0.6);
        Assert.Equal(1, GameTime.Scale);
        WaitForHome();
        EventManager.TriggerEvent(EventNameAction.EVENT_ON_ACTION, new ActionArgs());
        Assert.Equal(0, heard);
        Assert.Equal(5, GameData.userData.userStats.mergeCount);
        Run(1);
    }

    private static UserData Returning()
    {
        var player = new UserData();
        player.Init();
        player.userProgress.isFirstGame = false;
        return player;
    }

    private void StartToHome()
    {
        GameProgram.Start();
        WaitForHome();
    }

    private void WaitForHome()
    {
        for (int i = 0; i < 600 && !IsHome(); i++) Tick();
        Assert.True(IsHome());

        static bool IsHome() => Game.Exists && Game.Instance.CurrentState == GameStates.Home;
    }
}
