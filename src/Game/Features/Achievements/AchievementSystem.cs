namespace Gridhold;

/// <summary>The achievements.</summary>
public sealed class AchievementSystem : Singleton<AchievementSystem>
{
    public void Init() { }
}
