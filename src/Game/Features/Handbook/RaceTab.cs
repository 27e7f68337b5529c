/*
 * Base of the race tabs: CreateAll clears the parent and clones, fills and returns a tab for each
 * race except None. Owners then set the selection and the red dot, while a subclass decides in
 * OnClickItem what a click does, using itemIndex.
 */
namespace Gridhold;

/// <summary>The tab of a race, with a picture of its smallest.</summary>
public abstract class RaceTab : Component
{
    [Authored] private readonly Label textName = null!;
    [Authored] private readonly Image icon = null!;
    [Authored] private readonly SceneObject objSelected = null!;
    [Authored] private readonly SceneObject objPin = null!;

    protected int itemIndex { get; private set; }

    public void Init(int index, UnitRace unitRace)
    {
        itemIndex = index;
        string race = unitRace.ToString().ToLowerInvariant();
        textName.Text = LocalizationUtility.GetLocalizationMapping("mapping/race/mapping_" + race);
        GameAssetsManager.Instance.AssignIcon($"unit_{race}_melee_1", icon);
    }

    public void SetSelected(bool isSelected) => objSelected.Active = isSelected;

    /// <summary>The red dot: something new stands below this tab.</summary>
    public void SetPin(bool isWaiting) => objPin.Active = isWaiting;

    /// <summary>Makes a tab for each race.</summary>
    public static List<T> CreateAll<T>(T template, SceneObject parent) where T : RaceTab
    {
        parent.DestroyChildren();
        var tabs = new List<T>();
        // Enum.GetValues sorts by value, so tabs stand in ascending order. UIHandbook takes
        // position i for race i + 1, which holds while the races are numbered from 1 without gaps.
        foreach (UnitRace race in Enum.GetValues<UnitRace>().Where(static race => race != UnitRace.None))
        {
            T tab = template.Clone(parent);
            tab.Init((int)race, race);
            tabs.Add(tab);
        }
        return tabs;
    }

    protected abstract void OnClickItem();
}
