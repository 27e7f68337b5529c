namespace Gridhold;

/// <summary>Lets the objects below drift across a field; those that leave it come in again on the other side.</summary>
public sealed class VFX_MovingCloud : Component
{
    private readonly List<SceneObject> clouds = [];

    /// <summary>The whole width and height of the field.</summary>
    public Vector2 cloudRange { get; set; }

    /// <summary>Smallest and largest scale of a cloud that comes in again.</summary>
    public Vector2 rescaleRange { get; set; } = Vector2.One;

    /// <summary>World units per second, to the right.</summary>
    public float speed { get; set; }

    protected override void OnStart() => Collect(Object);

    protected override void OnUpdate()
    {
        float edge = cloudRange.X / 2f;
        foreach (SceneObject cloud in clouds)
        {
            Vector2 place = cloud.LocalPosition + new Vector2(speed * GameTime.Delta, 0f);
            if (MathF.Abs(place.X) > edge)
            {
                place.X = place.X < 0f ? edge : -edge;
                cloud.LocalScale = new Vector2(Rng.Looks.Range(rescaleRange.X, rescaleRange.Y));
            }
            cloud.LocalPosition = place;
        }
    }

    private void Collect(SceneObject above)
    {
        foreach (SceneObject child in above.Children)
        {
            if (!child.Active) continue;
            clouds.Add(child);
            Collect(child);
        }
    }
}
