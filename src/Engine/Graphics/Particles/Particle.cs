/*
 * Holds one particle's state; Rotation and Spin are in radians.
 */
namespace Gridhold.Engine;

internal struct Particle
{
    public Vector2 Place;
    public Vector2 Velocity;
    public float Age;
    public float Life;
    public float Size;
    public float Rotation;
    public float Spin;
}
