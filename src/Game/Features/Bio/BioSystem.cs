namespace Gridhold;

/// <summary>The codex: which enemies the player has met, and for which the handbook has paid.</summary>
public sealed class BioSystem : Singleton<BioSystem>
{
    public const int LOCKED = -1;
    public const int SEEN = 0;
    public const int REWARDED = 1;

    private const string POPUP_NEW_UNITS = "popup_battle_bio";

    public UserBio userBio { get; private set; } = null!;

    public UIBioArgs uibioArgs { get; private set; } = new();

    public void Init()
    {
        userBio = GameData.userData.userBio;
        userBio.dictBioData ??= [];
        Dictionary<string, int> states = userBio.dictBioData;
        // Filled anew, because a removal alone would leave its place to the next unit.
        KeyValuePair<string, int>[] known = [.. states.Where(static entry => IsInCodex(entry.Key))];
        states.Clear();
        foreach ((string name, int state) in known) states[name] = state;
        foreach (string name in GameData.AllUnit.Keys.Where(IsInCodex)) states.TryAdd(name, LOCKED);
        uibioArgs = new() { listBioItem = [.. states.Select(static entry => new UIBioItemArgs { name = entry.Key }.With(entry.Value))] };
    }

    /// <summary>Marks those enemies as met that the player has never seen, and shows them beside the fight.</summary>
    public void OnCheckNewUnit(List<string> listEnemyNameOfThisWave)
    {
        if (GameData.userData.userProgress.isFirstGame || BattleData.IsSandbox) return;
        var met = new List<string>();
        foreach (string name in listEnemyNameOfThisWave)
        {
            if (userBio.dictBioData.GetValueOrDefault(name, SEEN) == LOCKED && OnChangeStatus(name, SEEN) is { } entry) met.Add(entry.name);
        }
        if (met.Count == 0) return;
        GameData.OnSave();
        PopupManager.Instance.CloseByName(POPUP_NEW_UNITS);
        PopupManager.Instance.OnPopup(new PopupBattleBioArgs { target = POPUP_NEW_UNITS, listBioName = met });
    }

    public UIBioItemArgs? OnChangeStatus(string unitName, int state)
    {
        userBio.dictBioData[unitName] = state;
        return uibioArgs.listBioItem.Find(entry => entry.name == unitName)?.With(state);
    }

    /// <summary>Opens the unit's card, which halts the battle while it is read.</summary>
    public void OnClickPopupItem(string name) =>
        PopupManager.Instance.OnPopup(new PopupBattleBioInfoArgs { target = "popup_battle_bio_info", unitArgs = GameData.AllUnit[name] });

    private static bool IsInCodex(string name) =>
        GameData.AllUnit.TryGetValue(name, out UnitArgs? unit) && unit.unitType is not (UnitType.Agent or UnitType.Hero);
}
