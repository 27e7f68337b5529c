namespace Gridhold;

/// <summary>A reward that is thrown: its icon in the frame of its rarity. It falls, and the air slows it down.</summary>
public sealed class SupplyRewardWord : Component
{
    private const float Gravity = 9.81f;
    private const float Damping = 1f;

    [Authored] private readonly SpriteRenderer imgItem = null!;
    [Authored] private readonly SpriteRenderer imgFrame = null!;
    [Authored] private readonly Body body = null!;
    [Authored] private readonly SortingGroup group = null!;

    private float gravityScale;

    /// <param name="order">Later ones lie above.</param>
    public void Init(RewardShowArgs args, int order)
    {
        imgFrame.Sprite = Assets.Get<Sprite>(Utility.GetRarityFrameName(args.rarity));
        imgItem.Sprite = Assets.Get<Sprite>(args.name.StartsWith("icon_", StringComparison.Ordinal) ? args.name : "icon_" + args.name);
        group.Order = order;
    }

    public void Throw(Vector2 velocity, float gravityScale)
    {
        body.Velocity = velocity;
        this.gravityScale = gravityScale;
    }

    protected override void OnFixedUpdate() =>
        body.Velocity = (body.Velocity - new Vector2(0f, Gravity * gravityScale * GameTime.FixedStep)) / (1f + (Damping * GameTime.FixedStep));
}
