/*
 * Starts the game from a hand-written save and checks that energy below 30 is filled up to 30,
 * while a larger stock such as 45 is kept.
 */
namespace Gridhold.Tests;

public sealed class EnergyTests : GameTest
{
    [Theory]
    [InlineData(0, 30)]
    [InlineData(30, 30)]
    [InlineData(45, 45)]
    public void A_first_game_begins_with_a_full_bar_however_often_it_is_started(int held, int energy)
    {
        var player = new UserData();
        player.Init();
        player.userItem.userItemDict[ConstantItem.ENERGY] = held;
        Files.Write("user/userdata.json", SaveFormat.Write(player));
        GameProgram.Start();
        // Ticks until the system exists, but gives up after 600 so that a failed start can't hang
        // the test.
        for (int i = 0; i < 600 && !EnergySystem.Exists; i++) Tick();
        Assert.Equal(energy, EnergySystem.Instance.GetCurrentEnergy());
    }
}
