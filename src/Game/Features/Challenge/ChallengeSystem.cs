namespace Gridhold;

/// <summary>The harder modes of the chapters.</summary>
public sealed class ChallengeSystem : Singleton<ChallengeSystem>
{
    public void Init() { }

    public void Open() => TipManager.Instance.OnComingSoon();

    /// <summary>A battle of a harder mode is over, and its page is wanted again.</summary>
    public void OnBattleEnd(ChapterMode chapterMode) { }
}
