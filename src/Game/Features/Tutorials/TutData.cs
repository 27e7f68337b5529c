/*
 * Describes the tutorials as data, and loads them. Each tutorial is a list of steps, and a step's
 * tutActionType says what ends it: the dialog, a press on the button with btnEventKey, or the deed
 * in customAction. AllTutorial reads them from the asset and keeps them by tutName.
 */
namespace Gridhold;

/// <summary>A tutorial.</summary>
public sealed class TutData
{
    public string tutName = "";
    public int totalStep;
    public List<TutDataAction> listAction = [];
}

/// <summary>A step of a tutorial.</summary>
public sealed class TutDataAction
{
    [TextRef]
    public string dialogKey = "";

    public TutActionType tutActionType;

    /// <summary>The button to press.</summary>
    public string btnEventKey = "";

    public TutCustomAction customAction;
    public TutDialogPosition dialogPosition;
    public string joinedActionString = "";
}

/// <summary>What a step waits for.</summary>
public enum TutActionType
{
    DIALOG_ACTION = 0,
    BUTTON_ACTION = 1,
    CUSTOM_ACTION = 2,
}

/// <summary>
/// The deeds that TutCustomActionManager reports. Those from 101 belong to the battle, the one at
/// 201 to the tavern.
/// </summary>
public enum TutCustomAction
{
    None = 0,
    TUT_BATTLE_GEAR_MOVE = 101,
    TUT_BATTLE_TILE_EXPAND = 102,
    TUT_BATTLE_SUPPORT_SKILL_SHOW_UP = 103,
    TUT_TAVERN_SUMMON_GEAR = 201,
}

public enum TutDialogPosition
{
    Hide = 0,
    Top = 1,
    Mid = 2,
    Bottom = 3,
}

/// <summary>The data asset "all_tut".</summary>
public sealed class TutDataCollection
{
    public List<TutData> listTutData = [];
}

public sealed class AllTutorial
{
    public Dictionary<string, TutData> dictTutorialData = [];

    /// <summary>
    /// Await this before looking up a tutorial, since the dictionary is empty until then. It is
    /// replaced, not filled, so a reference taken earlier stays empty.
    /// </summary>
    public async Task Init() =>
        dictTutorialData = await DataCollection.Load<TutDataCollection, string, TutData>("all_tut", all => all.listTutData, row => row.tutName);
}
