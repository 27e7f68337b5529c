/*
 * Carries a bullet object through rest and reuse. Init stores its queue, scale, behaviours and
 * trails; Wake restores the look and registers the behaviours, and Rest undoes that and puts the
 * object back in its queue.
 */
namespace Gridhold;

/// <summary>Marks the object of a bullet as one that is used again, and remembers how it looked when new.</summary>
public sealed class PooledBullet : Component
{
    private readonly List<BattleBehaviour> behaviours = [];
    private readonly List<TrailRenderer> trails = [];
    private Queue<PooledBullet> home = null!;
    private Vector2 scale;
    private bool isResting;

    public BattleBehaviour Bullet { get; private set; } = null!;

    /// <summary>The frame in which it was spent.</summary>
    public long RestingSince { get; private set; }

    /// <summary>The bullet's copy of its launcher's values.</summary>
    public BattleBulletArgs Values { get; } = new();

    /// <summary>
    /// Meant to run once for an object: a second call would add the same behaviours and trails to
    /// the lists again.
    /// </summary>
    public void Init(BattleBehaviour bullet, Queue<PooledBullet> home)
    {
        Bullet = bullet;
        this.home = home;
        scale = Object.LocalScale;
        behaviours.AddRange(Object.GetComponentsInChildren<BattleBehaviour>(true));
        trails.AddRange(Object.GetComponentsInChildren<TrailRenderer>(true));
    }

    public void Wake(Vector2 position)
    {
        isResting = false;
        Object.LocalScale = scale;
        Object.LocalRotation = 0f;
        Object.Position = position;
        // Cleared after the move, or a trail could stretch from where the bullet was last spent to
        // its new place.
        foreach (TrailRenderer trail in trails) trail.Clear();
        Object.Active = true;
        if (!BattleBehaviourManager.Exists) return;
        foreach (BattleBehaviour behaviour in behaviours) BattleBehaviourManager.Instance.RegisterBehaviour(behaviour);
    }

    public void Rest()
    {
        // A bullet may be released twice. Without this check it would stand in the queue twice and
        // be handed out for two shots at once.
        if (isResting) return;
        isResting = true;
        Object.Active = false;
        RestingSince = GameTime.Frame;
        home.Enqueue(this);
        if (!BattleBehaviourManager.Exists) return;
        foreach (BattleBehaviour behaviour in behaviours) BattleBehaviourManager.Instance.UnregisterBehaviour(behaviour);
    }
}
