/*
 * Builds the level rows of Hard, Hell and Nightmare once and keeps their states in step with the
 * player's progress. Opening the page or ending a battle refreshes the states and raises an event;
 * UIChallenge answers by choosing a tab, and the Click methods record that mode and send its list
 * back. The chosen mode is shared state: claims, fights and lock tips act on it, so a row passed
 * in has to belong to the chosen tab. ChallengeRules decides what is open.
 */
namespace Gridhold;

/// <summary>
/// The harder modes of the chapters. Each lists all levels; one opens when it is won in the mode below, and its reward is
/// taken before the next is fought.
/// </summary>
public sealed class ChallengeSystem : Singleton<ChallengeSystem>
{
    private readonly UIHardArgs uiHardArgs = new();
    private readonly UIHellArgs uiHellArgs = new();
    private readonly UINightmareArgs uiNightmareArgs = new();

    private UserProgress userProgress = null!;

    /// <summary>The mode of the chosen tab.</summary>
    private ChapterMode chapterMode;

    public void Init()
    {
        userProgress = GameData.userData.userProgress;
        InitData();
        AddComponent<ChallengePinHandler>().Init();
    }

    public void Open() => OpenPage(EventNameChallenge.EVENT_CHALLENGE_INIT_UI).Forget();

    /// <summary>A battle of a harder mode is over: its list is wanted again.</summary>
    public void OnBattleEnd(ChapterMode chapterMode)
    {
        // Set before the page opens, because UIChallenge picks its tab from this mode.
        this.chapterMode = chapterMode;
        OpenPage(EventNameChallenge.EVENT_CHALLENGE_BATTLE_END_REFRESH).Forget();
    }

    public void ClickHard() => Show(ChapterMode.Hard, EventNameChallenge.EVENT_CHALLENGE_REFRESH_HARD_UI);

    public void ClickHell() => Show(ChapterMode.Hell, EventNameChallenge.EVENT_CHALLENGE_REFRESH_HELL_UI);

    public void ClickNightmare() => Show(ChapterMode.Nightmare, EventNameChallenge.EVENT_CHALLENGE_REFRESH_NIGHTMARE_UI);

    public ChapterMode GetChapterMode() => chapterMode;

    public List<ChallengeScrollData> GetLevels(ChapterMode mode) => GetArgs(mode).listLevel;

    /// <summary>
    /// Only a stored 0 counts as waiting; a mode without progress gives false.
    /// </summary>
    public bool HasReward(ChapterMode mode) => ChallengeRules.GetProgress(userProgress, mode) is { rewarded: 0 };

    /// <summary>The current mode has a reward to claim.</summary>
    public bool CheckHaveReward() => HasReward(chapterMode);

    /// <summary>
    /// Writes the states into the existing rows, so lists already handed to the page change too,
    /// but visible cells must still be redrawn.
    /// </summary>
    public void RefreshState()
    {
        foreach (ChapterMode mode in (ChapterMode[])[ChapterMode.Hard, ChapterMode.Hell, ChapterMode.Nightmare])
        {
            foreach (ChallengeScrollData row in GetLevels(mode)) row.state = ChallengeRules.CheckClearance(userProgress, mode, row.level, row.chapter);
        }
    }

    public void ClaimReward(ChallengeScrollData data)
    {
        // The second test reads the saved progress, so a repeated click or an outdated row cannot
        // pay twice.
        if (data.state != ChallengeState.Claim || !CheckHaveReward()) return;
        // The reward is saved as it is granted, and must be crossed off by then.
        ChallengeRules.GetProgress(userProgress, chapterMode)!.rewarded = 1;
        // The next level needs no new state: it is already Challenge and was only shown as
        // waiting.
        data.state = ChallengeState.Rewarded;
        RewardSystem.Instance.OnReward(data.listReward, RewardViewType.Overlay, null);
        EventManager.TriggerEvent(EventNameChallenge.EVENT_CHALLENGE_CLAIM_REWARD);
        ActionArgs.Raise(ActionType.ChallengeClaimed);
    }

    /// <summary>Into battle, unless the last victory's reward still waits.</summary>
    public void OnClickView(ChallengeScrollData data)
    {
        if (data.state != ChallengeState.Challenge) return;
        if (CheckHaveReward())
        {
            Tip("page/challenge/page_challenge_claim");
            return;
        }
        LevelControl.OnPlayLevel(LevelType.Normal, data.chapter, data.level, chapterMode, SectorSystem.Instance.OnClose);
        EventManager.TriggerEvent(EventNameChallenge.EVENT_CHALLENGE_CLOSE_UI);
    }

    /// <summary>Tells why the level is locked.</summary>
    public void OnClickLock(ChallengeScrollData data)
    {
        if (data.state != ChallengeState.Locked || ChallengeRules.GetProgress(userProgress, chapterMode) is not { } progress) return;
        // With 2-3 won last in a chapter of five levels, 2-4 is next and can only be locked by the
        // mode below, while 2-5 is locked by the levels before it.
        bool isNext = ChallengeRules.GetNext(progress) == (data.chapter, data.level);
        Tip(isNext ? "page/challenge/page_challenge_lock_difficulty" : "page/challenge/page_challenge_lock_level");
    }

    private static void Tip(string key) => TipManager.Instance.OnTip(LocalizationUtility.GetLocalization(key));

    /// <summary>
    /// Adds rows without clearing the lists, so a second run would double each level. Rows follow
    /// the order of the chapters, which is also the order on screen.
    /// </summary>
    private void InitData()
    {
        foreach (ChapterData chapter in GameData.AllChapter.Values)
        {
            for (int level = 1; level <= chapter.totalLevel; level++)
            {
                string name = UtilityParse.GetLevelName(chapter.chapterID, level, LevelType.Normal);
                if (!GameData.allLevel.dictLevelData.TryGetValue(name, out LevelAssetData? row))
                {
                    Log.Error($"=== ChallengeSystem: there is no level {name} ===");
                    // A level without data is logged and left out of all three lists, and the rest
                    // still load.
                    continue;
                }
                // Each mode gets its own row, because state, rewards and power differ between
                // modes.
                foreach (ChapterMode mode in (ChapterMode[])[ChapterMode.Hard, ChapterMode.Hell, ChapterMode.Nightmare]) GetLevels(mode).Add(new()
                {
                    title = LocalizationUtility.GetLocalization(chapter.displayName),
                    chapter = chapter.chapterID,
                    level = level,
                    listReward = ChallengeRules.GetDefaultRewards(mode),
                    power = ChallengeRules.GetPower(row, mode),
                });
            }
        }
        RefreshState();
    }

    private async Task OpenPage(string eventName)
    {
        // The event waits for the page, since UIChallenge starts listening only in OnCreate.
        await UIMain.Instance.OpenUI("challenge", UIPageType.Normal);
        HeaderControl.OnShowUIHideHub("ui_challenge", ["coin", "gem"]);
        RefreshState();
        EventManager.TriggerEvent(eventName);
    }

    private void Show(ChapterMode mode, string eventName)
    {
        // Comes before the event, because the cells read the mode while they are being filled.
        chapterMode = mode;
        EventManager.TriggerEvent(eventName, GetArgs(mode));
    }

    /// <summary>
    /// A mode other than Hard or Hell, Normal included, ends up with Nightmare's record.
    /// </summary>
    private UIChallengeArgs GetArgs(ChapterMode mode) => mode switch
    {
        ChapterMode.Hard => uiHardArgs,
        ChapterMode.Hell => uiHellArgs,
        _ => uiNightmareArgs,
    };
}
