namespace Gridhold;

/// <summary>
/// Bullets are made by the hundred and live for seconds, so their objects are used again. A spent one waits, switched off,
/// where it was made.
/// </summary>
public sealed class BulletPool
{
    private readonly Dictionary<(Template?, SceneObject, Type), Queue<PooledBullet>> idle = [];

    /// <summary>
    /// Gives an object of the template, or an empty one, with its bullet component, puts it into the battle's loop and
    /// copies the launcher's values into the bullet's own record.
    /// </summary>
    public T Take<T>(Template? template, SceneObject parent, Vector2 position, BattleBulletArgs values, out BattleBulletArgs own)
        where T : BattleBehaviour, new()
    {
        if (!idle.TryGetValue((template, parent, typeof(T)), out Queue<PooledBullet>? spent))
        {
            idle[(template, parent, typeof(T))] = spent = new Queue<PooledBullet>();
        }
        // One that hit something in this frame may still hear of others it touched.
        if (spent.TryPeek(out PooledBullet? bullet) && bullet.RestingSince < GameTime.Frame) spent.Dequeue();
        if (bullet is null || bullet.IsDestroyed || bullet.RestingSince >= GameTime.Frame)
        {
            SceneObject made = template?.Instantiate(parent) ?? new SceneObject(typeof(T).Name, parent);
            T component = made.AddComponent<T>();
            bullet = made.AddComponent<PooledBullet>();
            bullet.Init(component, spent);
        }
        bullet.Wake(position);
        bullet.Values.CopyFrom(values);
        own = bullet.Values;
        return (T)bullet.Bullet;
    }

    /// <summary>Ends a bullet, whether it came from the pool or not.</summary>
    public static void Release(SceneObject bullet)
    {
        if (bullet.GetComponent<PooledBullet>() is { } pooled) pooled.Rest();
        else bullet.Destroy();
    }

    /// <summary>Ends everything under a parent.</summary>
    public static void ReleaseChildren(SceneObject parent)
    {
        for (int i = parent.Children.Count - 1; i >= 0; i--) Release(parent.Children[i]);
    }
}
