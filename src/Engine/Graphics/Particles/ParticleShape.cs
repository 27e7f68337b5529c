namespace Gridhold.Engine;

/// <summary>Where particles start and which way they fly.</summary>
public enum ParticleShape
{
    /// <summary>From the middle, within the angle about the object's up.</summary>
    Cone,

    /// <summary>From anywhere in a disc, outwards.</summary>
    Disc,

    /// <summary>From the edge of a disc, outwards.</summary>
    Ring,

    /// <summary>From anywhere in a rectangle, within the angle about the object's up.</summary>
    Box,
}
