namespace Gridhold;

/// <summary>The lane between two teams, which they race along to meet in its middle.</summary>
public sealed class ArenaBackground : Component
{
    [Authored] private readonly List<ParticleSystem> battleSpeedParticle = [];
    [Authored] private readonly ClipPlayer arenaAnimation = null!;

    [Authored]
    public SceneObject playerCamPos = null!;

    /// <summary>What the second look at the world follows.</summary>
    [Authored]
    public SceneObject enemyCamPos = null!;

    /// <summary>Both teams set off: the air rushes by, and the look at the enemy travels with him.</summary>
    public void BackgroundSpeedUp(Curve travel, float seconds)
    {
        foreach (ParticleSystem wind in battleSpeedParticle) wind.Play();
        arenaAnimation.Play();
        enemyCamPos.TweenMove(Vector2.Zero, seconds).SetEase(travel);
    }
}
