namespace Gridhold.Workshop;

/// <summary>The tower and the harder modes: tried again when the player has grown.</summary>
public sealed partial class HomeHand
{
    /// <summary>So much more power makes a lost fight worth another try.</summary>
    private const float GROWTH = 1.1f;

    /// <summary>Enough of the harder modes for one evening.</summary>
    private const int CHALLENGES_A_VISIT = 3;

    private int challenges;

    /// <summary>The power with which each fight was tried last.</summary>
    private readonly Dictionary<string, int> trials = [];

    private string NextFloor => $"floor {TowerSystem.Instance.GetTotalCompleteTowerHeight() + 1}";

    private bool WantsTower() => GlobalFeatureData.CheckIsUnlock(FeatureType.Tower) && (TowerSystem.Instance.IsClaimable || IsWorthTrying(NextFloor));

    private bool AtTower(Bot bot)
    {
        if (Tap(bot, "objClaim")) return true;
        if (!WantsTower() || Find("objCurrent") is not { } fight) return Tap(bot, "btnClose");
        trials[NextFloor] = PowerSystem.Instance.totalAllPower;
        return Tap(bot, fight);
    }

    /// <summary>The hardest mode that is open and not yet found too hard.</summary>
    private (ChapterMode Mode, string Level)? NextChallenge()
    {
        foreach (ChapterMode mode in (ChapterMode[])[ChapterMode.Nightmare, ChapterMode.Hell, ChapterMode.Hard])
        {
            (int chapter, int level) = ChallengeRules.GetNext(ChallengeRules.GetProgress(User.userProgress, mode)!);
            if (ChallengeRules.CheckClearance(User.userProgress, mode, level, chapter) != ChallengeState.Challenge) continue;
            string name = $"{mode} {chapter}-{level}";
            if (IsWorthTrying(name)) return (mode, name);
        }
        return null;
    }

    private bool WantsChallenge() => challenges < CHALLENGES_A_VISIT && GlobalFeatureData.CheckIsUnlock(FeatureType.Challenge) && NextChallenge() is not null;

    private bool AtChallenges(Bot bot)
    {
        if (Tap(bot, "objClaim") || TakeGifts(bot)) return true;
        if (!IsTired || !WantsChallenge() || NextChallenge() is not { } next) return Tap(bot, "btnClose");
        if (ChallengeSystem.Instance.GetChapterMode() != next.Mode)
        {
            Button[] tabs = [.. buttons.Where(static button => button.Object.Path.Contains("footerSub", StringComparison.Ordinal))];
            return Tap(bot, tabs[next.Mode - ChapterMode.Hard]);
        }
        if (Find("objChallenge") is not { } fight) return Tap(bot, "btnClose");
        challenges++;
        trials[next.Level] = PowerSystem.Instance.totalAllPower;
        return Tap(bot, fight);
    }

    private bool IsWorthTrying(string fight) => PowerSystem.Instance.totalAllPower >= trials.GetValueOrDefault(fight) * GROWTH;
}
