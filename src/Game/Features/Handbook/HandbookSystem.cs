/*
 * Keeps the handbook's entries and turns the saved codex states into what UIHandbook shows. Init
 * groups the codex units by race once; Refresh then picks the current race, reads each state anew
 * and sends the shared uiHandbookArgs by event. GetReward moves a unit from SEEN to REWARDED and
 * pays the gems, after which the red dot is checked again. Init must run before the other calls,
 * as it fills the groups and creates the pin handler.
 */
namespace Gridhold;

/// <summary>The handbook of units: the codex by race, with a few gems for each enemy met.</summary>
public sealed class HandbookSystem : Singleton<HandbookSystem>
{
    private const int REWARD = 5;

    /// <summary>
    /// Keyed by the number of the UnitRace, the same number that tabs pass to ChangeIndex.
    /// </summary>
    private readonly Dictionary<int, List<UIHandbookItemArgs>> dictHandbookItemArgs = [];
    private HandbookPinHandler pinHandler = null!;

    public UIHandbookArgs uiHandbookArgs { get; } = new();

    private static Dictionary<string, int> Codex => GameData.userData.userBio.dictBioData;

    public void Init()
    {
        foreach (string name in Codex.Keys)
        {
            UnitArgs unit = GameData.AllUnit[name];
            if (!dictHandbookItemArgs.TryGetValue((int)unit.unitRace, out List<UIHandbookItemArgs>? race)) dictHandbookItemArgs[(int)unit.unitRace] = race = [];
            race.Add(new() { unitArgs = unit });
        }
        pinHandler = AddComponent<HandbookPinHandler>();
        pinHandler.Init();
    }

    public void Open() => OpenPage().Forget();

    public void ChangeIndex(int index)
    {
        if (index == uiHandbookArgs.currentIndex) return;
        uiHandbookArgs.currentIndex = index;
        Refresh();
    }

    public void Refresh()
    {
        // The list is new but its entries are shared with the dictionary, so flags set on them
        // reach both. A race without units gives an empty list.
        uiHandbookArgs.listHandbookItemArgs = [.. dictHandbookItemArgs.GetValueOrDefault(uiHandbookArgs.currentIndex) ?? []];
        foreach (UIHandbookItemArgs entry in uiHandbookArgs.listHandbookItemArgs)
        {
            int state = Codex[entry.unitArgs.unitName];
            (entry.isUnlock, entry.haveReward) = (state != BioSystem.LOCKED, state == BioSystem.SEEN);
        }
        EventManager.TriggerEvent(EventNameHandbook.EVENT_HANDBOOK_ON_REFRESH_UI, uiHandbookArgs);
    }

    /// <summary>Gems wait for an enemy of this race.</summary>
    public bool HasReward(int race) =>
        dictHandbookItemArgs.TryGetValue(race, out List<UIHandbookItemArgs>? units) && units.Exists(static entry => Codex[entry.unitArgs.unitName] == BioSystem.SEEN);

    /// <summary>Pays for an enemy that was met, once.</summary>
    public void GetReward(string unitName)
    {
        // A unit that is locked, already paid for or missing from the codex earns nothing.
        if (Codex.GetValueOrDefault(unitName, BioSystem.LOCKED) != BioSystem.SEEN) return;
        // Booked first, so that the save of the gems holds both.
        BioSystem.Instance.OnChangeStatus(unitName, BioSystem.REWARDED);
        // The page is not redrawn here, so the flag on the shown entry is cleared by hand.
        if (uiHandbookArgs.listHandbookItemArgs.Find(entry => entry.unitArgs.unitName == unitName) is { } taken) taken.haveReward = false;
        RewardSystem.Instance.OnReward([new() { reward = ConstantItem.GEM, num = REWARD }], RewardViewType.Overlay, null);
        pinHandler.CheckHandbookPin();
    }

    /// <summary>For developers: every unit counts as met and not yet paid for.</summary>
    public void OnDebugUnlockAll()
    {
        // The names are copied first, so that the loop does not walk the codex while its states
        // are being changed.
        foreach (string name in Codex.Keys.ToArray()) BioSystem.Instance.OnChangeStatus(name, BioSystem.SEEN);
        pinHandler.CheckHandbookPin();
        Refresh();
    }

    private async Task OpenPage()
    {
        await UIMain.Instance.OpenUI("handbook", UIPageType.Overlay);
        EventManager.TriggerEvent(EventNameHandbook.EVENT_HANDBOOK_ON_OPEN_UI, uiHandbookArgs);
        // Set directly, since ChangeIndex would return early when the index is already 1 and skip
        // the refresh.
        uiHandbookArgs.currentIndex = 1;
        Refresh();
    }
}
