/*
 * Builds the archive entries by race, opens them as the player advances and keeps the red dot up
 * to date. Init groups and sorts the rows, checks them once and then listens for actions; each
 * claimed level reward leads to another check. Entries live in dictArchivesArgs and are shared
 * with the page, so their unlocked and new states hold for both.
 */
namespace Gridhold;

/// <summary>What is known of the races: texts that open with the levels won.</summary>
public sealed partial class ArchivesSystem : Singleton<ArchivesSystem>
{
    public const string ARCHIVES_PIN_ID = "pin_archives";

    private readonly Dictionary<int, List<ArchivesItemArgs>> dictArchivesArgs = [];

    public UIArchivesArgs uiArchivesArgs { get; } = new();

    public void Init()
    {
        // Somebody new plays on this device.
        if (GameData.userData.userProgress.isFirstGame) ArchivesReadMarks.Clear();
        foreach (ArchivesArgs row in GameData.allArchives.Values)
        {
            if (!dictArchivesArgs.TryGetValue((int)row.unitRace, out List<ArchivesItemArgs>? race)) dictArchivesArgs[(int)row.unitRace] = race = [];
            race.Add(new() { archivesArgs = row });
        }
        // The page addresses texts by their place in the list, so this order also decides what the
        // arrows reach next.
        foreach (List<ArchivesItemArgs> race in dictArchivesArgs.Values) race.Sort(static (one, other) => one.archivesArgs.archivesID.CompareTo(other.archivesArgs.archivesID));
        // The result is ignored here, so texts already earned earlier bring no tip at the start.
        CheckArchivesUnlock();
        EventManager.StartListening<ActionArgs>(EventNameAction.EVENT_ON_ACTION, OnAction);
    }

    protected override void OnDestroy()
    {
        EventManager.StopListening<ActionArgs>(EventNameAction.EVENT_ON_ACTION, OnAction);
        base.OnDestroy();
    }

    /// <summary>Opens what the progress has reached. True when it was progress that opened something.</summary>
    public bool CheckArchivesUnlock()
    {
        bool isOpened = false;
        foreach (ArchivesItemArgs entry in dictArchivesArgs.Values.SelectMany(static race => race).Where(static entry => !entry.isUnlock))
        {
            ArchivesArgs row = entry.archivesArgs;
            // The level must lie behind the player: a text for chapter 2, level 5 stays closed at
            // 2/5 and opens at 2/6 or anywhere in chapter 3.
            bool isPassed = row.chapterID < GameData.ChapterID || (row.chapterID == GameData.ChapterID && row.levelID < GameData.LevelID);
            entry.isUnlock = !row.isPassUnlock || isPassed;
            // Texts that need no level open silently: they are neither marked new nor counted as
            // opened by progress.
            if (!entry.isUnlock || !row.isPassUnlock) continue;
            // Unlocking is worked out anew in each run, so the stored marks keep texts already
            // read from looking new again.
            entry.isNew = !ArchivesReadMarks.IsRead(row.archivesName);
            isOpened = true;
        }
        CheckPin();
        return isOpened;
    }

    public bool HasNew(int race) => dictArchivesArgs.TryGetValue(race, out List<ArchivesItemArgs>? texts) && texts.Exists(static entry => entry.isNew);

    private void OnAction(ActionArgs args)
    {
        if (args.action == ActionType.LevelRewardClaimed && CheckArchivesUnlock())
        {
            TipManager.Instance.OnTipUnlock(LocalizationUtility.GetLocalization("page/archives/unlocked"));
        }
    }

    private void CheckPin() =>
        EventManager.TriggerEvent(EventNamePin.EVENT_ON_UPDATE_PIN, new PinUpdateArgs(ARCHIVES_PIN_ID, dictArchivesArgs.Keys.Any(HasNew)));
}
