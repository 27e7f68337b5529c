namespace Gridhold;

/// <summary>Someone on whom a hit can plant spores.</summary>
public interface IHitSporeable
{
    SceneObject gameObject { get; }

    bool IsDead { get; }

    void AddSpore(SporeExcutionerArgs args);

    /// <summary>Ends the spores that live only as long as the hit that planted them.</summary>
    void ClearInstantList();
}
