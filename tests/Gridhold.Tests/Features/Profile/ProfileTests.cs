/*
 * Checks the player's name, face and frame: what a new or damaged profile is filled with, what the
 * frame adds in battle, and how the pages change them. Open starts the game with a prepared or a
 * fresh player, and the tests then act through ProfileSystem or by tapping controls. Changes land
 * in the shared GameData.userData, which User reads. The last test stands apart and pins the
 * numbers of SeededRandom.
 */
namespace Gridhold.Tests;

public sealed class ProfileTests : GameTest
{
    private static UserProfile User => GameData.userData.userProfile;

    private static ProfileSystem Profile => ProfileSystem.Instance;

    [Theory]
    [InlineData(123, "0123")]
    [InlineData(9999, "9999")]
    [InlineData(10000, "0000")]
    [InlineData(1234567, "4567")]
    public void A_new_player_is_called_captain_and_a_number(int userID, string number)
    {
        UserData player = BattleHarness.NewPlayer();
        (player.userAccount.userID, player.userAccount.udid) = (userID, "known");
        Open(player);
        // The name ends in the last four digits of the ID, filled up with zeros: 123 gives 0123
        // and 10000 gives 0000.
        Assert.Equal(("Captain" + number, "avatar_001", "avatar_frame_01"), (User.userName, User.userAvatar, User.userFrame));
        Assert.Equal(GameData.allAvatar.GetPlayerAvatarNameList(), GameData.userData.userAvatar.listUnlockedAvatar);
    }

    [Fact]
    public void Without_a_service_the_player_gets_a_number_of_their_own()
    {
        Open();
        int number = GameData.userData.userAccount.userID;
        // The number made up here has five digits, so the name again shows only its last four.
        Assert.InRange(number, 10_000, 99_999);
        Assert.EndsWith($"{number}"[^4..], User.userName);
    }

    [Theory]
    [InlineData("avatar_005", "avatar_005")]
    [InlineData("avatar_801", "avatar_001")]
    [InlineData("avatar_gone", "avatar_001")]
    public void A_face_that_is_no_players_is_replaced(string saved, string expected)
    {
        UserData player = BattleHarness.NewPlayer();
        player.userProfile = new() { userName = "Ada", userAvatar = saved, userFrame = "avatar_frame_02" };
        Open(player);
        // Only the face is replaced, whether it is unknown or not one for players; the name and
        // the frame of the save stay.
        Assert.Equal(("Ada", expected, "avatar_frame_02"), (User.userName, User.userAvatar, User.userFrame));
    }

    [Fact]
    public void The_worn_frame_helps_in_battles()
    {
        Open();
        User.userFrame = "avatar_frame_04";
        // The bonuses are worked out only in this call, so it has to follow each change of the
        // frame. The difference between two frames is compared, because other sources may add to
        // the totals.
        GlobalBonusData.InitGlobalBattleBonus();
        (float damage, float health) = (GlobalBonusData.gearDamageBonus, GlobalBonusData.baseHealthBonus);
        User.userFrame = "avatar_frame_01";
        GlobalBonusData.InitGlobalBattleBonus();
        Assert.Equal(0.01f, damage - GlobalBonusData.gearDamageBonus, 1e-6f);
        Assert.Equal(25f, health - GlobalBonusData.baseHealthBonus);
    }

    [Fact]
    public void What_is_locked_can_be_marked_but_not_taken()
    {
        Open();
        // Removing the frame makes it locked. It can still be selected, but setting it neither
        // changes the profile nor runs the callback that closes the page.
        GameData.userData.userAvatar.listUnlockedAvatarFrame.Remove("avatar_frame_03");
        bool isClosed = false;
        Profile.OnSelectAvatarFrame("avatar_frame_03");
        Profile.SetUserAvatarFrame(() => isClosed = true);
        Assert.Equal((false, "avatar_frame_01"), (isClosed, User.userFrame));
        Profile.OnSelectAvatarFrame("avatar_frame_02");
        Profile.SetUserAvatarFrame(() => isClosed = true);
        Assert.Equal((true, "avatar_frame_02"), (isClosed, User.userFrame));
    }

    [Fact]
    public void The_first_page_takes_name_and_face_and_lets_the_story_go_on()
    {
        Open();
        int ended = 0;
        Profile.OpenProfileID(() => ended++);
        Run(0.5);
        PopupManager.Instance.OnPopup(new PopupChangeAvatarArgs { target = "popup_change_avatar" });
        Run(0.5);
        // Index 4 is the fifth face, avatar_005. Paths limit the search to the popup, because the
        // page below has controls of its own.
        Tap(control => control.Object.Path.Contains("popup_change_avatar/") && control.Object.GetComponent<AvatarSlotView>() is not null, 4);
        Tap(control => control.Object.Path.Contains("popup_change_avatar/") && control.Object.Path.EndsWith("/row/button", StringComparison.Ordinal), 0);
        Run(1.5);
        Assert.Equal("avatar_005", User.userAvatar);
        // Confirming a face must not end the first page; only its own button does, and just once.
        Assert.Equal(0, ended);
        Tap(control => control.Object.Path.Contains("ui_profile_id") && control is Button, 2);
        Assert.Equal(1, ended);
    }

    /// <summary>
    /// The second name is cut to 16 characters. Each astronaut is one visible letter made of five
    /// UTF-16 units, so a cut by units could split it; null means that the exact length is left
    /// open.
    /// </summary>
    [Theory]
    [InlineData("Ada", "Ada")]
    [InlineData("A very long name for such a small pass", "A very long name")]
    [InlineData("👩‍🚀👩‍🚀👩‍🚀👩‍🚀👩‍🚀👩‍🚀👩‍🚀👩‍🚀👩‍🚀👩‍🚀👩‍🚀👩‍🚀👩‍🚀👩‍🚀👩‍🚀👩‍🚀👩‍🚀👩‍🚀", null)]
    public void Names_are_cut_between_letters(string typed, string? expected)
    {
        Open();
        string taken = "";
        PopupManager.Instance.OnPopup(new PopupChangeNameArgs { target = "popup_change_name", onConfirm = name => taken = name });
        Run(1);
        // The popup needs its second to open, because the text goes into whichever field has the
        // focus.
        TextInput.Focused!.Text = typed;
        string shown = TextInput.Focused.Text;
        Assert.Equal(expected ?? shown, shown);
        Assert.StartsWith(shown, typed);
        // A text ending in a high surrogate or a zero-width joiner would have been cut inside a
        // letter.
        Assert.False(char.IsHighSurrogate(shown[^1]) || shown[^1] == '\u200D');
        Tap(control => control.Object.Path.Contains("popup_change_name") && control.Object.Path.EndsWith("/row/button", StringComparison.Ordinal), 0);
        Assert.Equal(shown, taken);
    }

    [Fact]
    public void Seeds_give_the_same_numbers_for_ever()
    {
        // Fixed numbers are expected, since whatever is drawn from a seed would change if the
        // generator did.
        Assert.Equal(1559595546, new SeededRandom(0).Next());
        Assert.Equal([7, 6], new[] { 0, 42 }.Select(seed => new SeededRandom(seed).Next(0, 10)));
        Assert.Equal(new SeededRandom(-5).Next(), new SeededRandom(5).Next());
        // int.MinValue has no positive counterpart in an int, so dropping its sign needs care; the
        // range from 3 to below 4 leaves only 3.
        Assert.Equal(3, new SeededRandom(int.MinValue).Next(3, 4));
    }

    private void Open(UserData? player = null) => new BattleHarness(Loop).Open(player);

    private void Tap(Func<Control, bool> which, int index)
    {
        List<Control> found = Player.Reachable<Control>().Where(which).ToList();
        // On failure the message lists the paths of all reachable controls, which shows what
        // covered or replaced the one wanted.
        Assert.True(found.Count > index, string.Join("\n", Player.Reachable<Control>().Select(control => control.Object.Path)));
        new Player(Loop).Tap(found[index]);
        Tick(2);
    }
}
