using static Gridhold.Engine.Lifetime;

namespace Gridhold;

/// <summary>A component of which one is in charge: the one created last, until it is destroyed.</summary>
public abstract class Singleton<T> : Component where T : Singleton<T>
{
    private static T? m_instance;

    /// <summary>
    /// The one in charge. Systems live as long as the game runs, so their users needn't ask; code that may run while the
    /// game is torn down tests <see cref="Exists"/> first.
    /// </summary>
    public static T Instance => Alive(m_instance) ? m_instance : null!;

    public static bool Exists => Alive(m_instance);

    /// <summary>Whoever overrides this calls it first.</summary>
    protected override void OnCreate() => m_instance = (T)this;

    /// <summary>Whoever overrides this calls it too, or a game that is over would stay in memory.</summary>
    protected override void OnDestroy()
    {
        if (m_instance == this) m_instance = null;
    }
}
