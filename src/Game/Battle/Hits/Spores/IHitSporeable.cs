namespace Gridhold;

/// <summary>Someone on whom a hit can plant spores.</summary>
public interface IHitSporeable
{
    SceneObject gameObject { get; }

    bool IsDead { get; }

    void AddSpore(SporeExcutionerArgs args);

    /// <summary>Makes a staying spore start over. False when the carrier has none of this name.</summary>
    bool RefreshSpore(string sporeName);

    /// <summary>Ends the spores that live only as long as the hit that planted them.</summary>
    void ClearInstantList();
}
