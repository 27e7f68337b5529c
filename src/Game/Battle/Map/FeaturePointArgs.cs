namespace Gridhold;

/// <summary>A place of note on a map.</summary>
public class FeaturePointArgs
{
    public float posX;
    public float posY;
}

public sealed class SupplyPointArgs : FeaturePointArgs;
