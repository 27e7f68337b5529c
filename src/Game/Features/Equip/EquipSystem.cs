namespace Gridhold;

/// <summary>The ship's equipment. Its feature is announced, nothing opens it yet.</summary>
public sealed class EquipSystem : Singleton<EquipSystem>
{
    public void Open() => TipManager.Instance.OnComingSoon();
}
