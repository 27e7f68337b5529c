/*
 * Sets up a wall piece from its cell, sprites and side, and reveals it once. Init stores the side
 * before SetOffsetAndDirection reads it, hides the sprite and marks the piece as new.
 * OnShowAnimation spends that mark, so it can be called on the whole wall after each change and
 * moves only the new pieces.
 */
namespace Gridhold;

/// <summary>One piece of the wall. Only what it shows is shifted and turned; its own place marks the base's border.</summary>
public sealed class BaseWall : Component
{
    private static readonly Rgba PreviewColor = new(0.7f, 0.7f, 0.7f, 1f);

    [Authored]
    public SpriteRenderer render = null!;

    [Authored]
    public SpriteRenderer decal = null!;

    /// <summary>How far an edge leans inward.</summary>
    public float offsetX = 0.3f;

    /// <summary>
    /// How far a corner moves inward, along both axes.
    /// </summary>
    public float offsetCorner = 1f;

    /// <summary>
    /// Set by Init and cleared by the first OnShowAnimation.
    /// </summary>
    private bool isNewCreated;

    public BaseWallDirection direction { get; private set; }

    public int x { get; private set; }

    public int y { get; private set; }

    public void Init(int x, int y, string spriteName, string decalSpriteName, Vector2 pos, BaseWallDirection direction, bool isPreview)
    {
        (this.x, this.y, this.direction) = (x, y, direction);
        Object.Name = $"{spriteName}_{x}_{y}";
        Object.Position = pos;
        // Stays hidden until OnShowAnimation switches it on.
        render.Object.Active = false;
        SetOffsetAndDirection();
        isNewCreated = true;
        render.Sprite = Assets.Get<Sprite>(spriteName);
        decal.Sprite = Assets.Get<Sprite>(decalSpriteName);
        // The tint outlasts the fade-in, which changes only the alpha.
        if (isPreview) render.Color = PreviewColor;
    }

    /// <summary>
    /// The shift starts from where the sprite stands now, so every further call pushes it deeper
    /// inward; Init calls it once.
    /// </summary>
    public void SetOffsetAndDirection()
    {
        bool isCorner = BaseControl.IsCorner(direction);
        (Vector2 outward, float rotation) = direction switch
        {
            BaseWallDirection.Top => (new Vector2(0, 1), 0f),
            BaseWallDirection.Bottom => (new Vector2(0, -1), 180f),
            BaseWallDirection.Left => (new Vector2(-1, 0), 90f),
            BaseWallDirection.Right => (new Vector2(1, 0), -90f),
            BaseWallDirection.CornerTopLeft => (new Vector2(-1, 1), 0f),
            BaseWallDirection.CornerTopRight => (new Vector2(1, 1), -90f),
            BaseWallDirection.CornerBottomLeft => (new Vector2(-1, -1), 90f),
            _ => (new Vector2(1, -1), 180f),
        };
        // A left edge at x = 2 has the outward direction (-1, 0), so an offsetX of 0.3 puts its
        // sprite at x = 2.3.
        render.Object.Position -= outward * (isCorner ? offsetCorner : offsetX);
        render.Object.Rotation = decal.Object.Rotation = rotation;
        render.Order = isCorner ? 1 : 0;
        // Measured from the shifted sprite, so it must come after the shift: the decal of that
        // left edge lands at 2.3 - 0.1 = 2.2.
        decal.Object.Position = render.Object.Position + (outward * (isCorner ? 0.15f : 0.1f));
    }

    /// <summary>A new piece fades and grows in; those that stood already stay as they are.</summary>
    public void OnShowAnimation()
    {
        if (!isNewCreated) return;
        isNewCreated = false;
        // Two kills, because the fade is tied to the renderer and the scaling runs on its object.
        Tween.Kill(render);
        Tween.Kill(render.Object);
        // Alpha and scale drop to zero before the object is switched on, so the piece doesn't
        // flash up at full size.
        render.Color = render.Color.WithAlpha(0f);
        render.Object.LocalScale = Vector2.Zero;
        render.Object.Active = true;
        render.Object.TweenScale(1f, 0.2f).SetEase(Ease.OutSine);
        Tween.Value(0f, 1f, 0.3f, alpha => render.Color = render.Color.WithAlpha(alpha)).SetTarget(render).SetEase(Ease.OutSine);
    }

    public void OnKill() => Object.Destroy();
}
