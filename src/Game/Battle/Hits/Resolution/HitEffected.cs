namespace Gridhold;

/// <summary>The bullets that may not hit this actor again.</summary>
public sealed class HitEffected : Component
{
    private readonly List<int> listUniqueID = [];

    public void AddHitEffected(int uniqueID) => listUniqueID.Add(uniqueID);

    public bool isHitEffected(int uniqueID) => listUniqueID.Contains(uniqueID);
}
