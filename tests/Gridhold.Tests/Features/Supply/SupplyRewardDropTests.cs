/*
 * Instantiates the reward camera by itself and follows one throw from the start to the clearing.
 * Init comes first, then the texture is fetched, and OnReward switches the camera on until the
 * pieces are gone. The checks at 2.4 and 2.9 seconds lie on either side of the end, where the
 * callback runs.
 */
namespace Gridhold.Tests;

/// <summary>Rewards thrown into a tray, which the game doesn't start.</summary>
public sealed class SupplyRewardDropTests : UiTest
{
    [Fact]
    public void Every_piece_is_thrown_comes_to_rest_and_is_cleared_away()
    {
        StartToHome();
        SupplyRewardCamera drop = Assets.Get<Template>("supply_reward_camera")!.Instantiate().GetComponent<SupplyRewardCamera>()!;
        drop.Init();
        Camera camera = drop.Object.GetComponentInChildren<Camera>()!;
        Assert.Equal((1200f, 600f), (drop.GetRenderTexture()!.Size.X, camera.Target!.Size.Y));
        // The texture is handed out once; a second request gets null, so the first caller has to
        // keep it.
        Assert.Null(drop.GetRenderTexture());
        Assert.False(camera.Enabled);

        bool isOver = false;
        drop.OnReward([new() { name = "icon_item_coin", num = 10 }, new() { name = "item_gem", num = 5, rarity = Rarity.Epic }], () => isOver = true);
        Run(2.4);
        SupplyRewardWord[] pieces = [.. drop.Object.GetComponentsInChildren<SupplyRewardWord>()];
        // One piece is thrown for each unit of a reward: 10 coins and 5 gems make 15.
        Assert.Equal((15, true, false), (pieces.Length, camera.Enabled, isOver));
        Assert.All(pieces, piece => Assert.True(camera.View.Overlaps(Bounds.Around(piece.Object.Position, new Vector2(3f)))));
        // They lie beside and upon each other.
        Assert.All(pieces, piece => Assert.DoesNotContain(pieces, other => other != piece && Vector2.Distance(piece.Object.Position, other.Object.Position) < 2.5f));
        Run(0.5);
        Assert.Equal((0, false, true), (drop.Object.GetComponentsInChildren<SupplyRewardWord>().Count(), camera.Enabled, isOver));
    }
}
