/*
 * Gives the base a kinematic box around its wall pieces; RefreshTransform must run again after the
 * ring has changed.
 */
namespace Gridhold;

/// <summary>The base's hit box, fitted to its walls.</summary>
public sealed class BaseCollisionBox : Component
{
    public const float COLLISION_EXTRUDE = 0.4f;

    public BoxCollider hitbox { get; set; } = null!;

    public BaseCollisionBox Init()
    {
        Object.Layer = Layers.Default;
        hitbox = AddComponent<BoxCollider>();
        RefreshTransform();
        AddComponent<Body>().Kind = BodyKind.Kinematic;
        return this;
    }

    public void RefreshTransform()
    {
        BaseControl.Instance.GetMinMaxWallPoint(out Vector2 min, out Vector2 max);
        hitbox.Offset = (min + max) / 2f;
        // The margin is added to the whole size, so the box stands out 0.2 on either side.
        hitbox.Size = max - min + new Vector2(COLLISION_EXTRUDE);
    }
}
