namespace Gridhold;

/// <summary>The daily tasks.</summary>
public sealed class TaskSystem : Singleton<TaskSystem>
{
    public void Init() { }

    public void Open() => TipManager.Instance.OnComingSoon();
}
