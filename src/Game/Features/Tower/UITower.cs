/*
 * Builds the tower page anew each time TowerSystem sends the init event, and closes it on the
 * close event. The old rows are removed, then one row for each floor and the chest are cloned from
 * their templates. The page keeps no state of its own between events; progress and room types come
 * with the arguments, names and heights from the tower's data.
 */
using System.Globalization;

namespace Gridhold;

/// <summary>The current tower, floor above floor, with the great reward on its top.</summary>
public sealed class UITower : UIBase
{
    private const float SCROLL_SECONDS = 0.5f;

    [Authored] private readonly ScrollView scrollRect = null!;
    [Authored] private readonly TowerSlotView floorTemplate = null!;
    [Authored] private readonly TowerRewardSlotView chestTemplate = null!;
    [Authored] private readonly Label textTowerName = null!;
    [Authored] private readonly SlicedBar bar = null!;
    [Authored] private readonly Label textTowerBar = null!;
    [Authored] private readonly SceneObject container = null!;

    protected override void OnCreate()
    {
        EventManager.StartListening<UITowerArgs>(EventNameTower.EVENT_TOWER_INIT_TOWER_UI, OnInitTowerUI);
        EventManager.StartListening<UITowerArgs>(EventNameTower.EVENT_TOWER_CLOSE_UI, OnCloseUI);
    }

    private void OnInitTowerUI(UITowerArgs args)
    {
        TowerArgs tower = GameData.allTower[args.currentTowerName];
        textTowerName.Text = LocalizationUtility.GetLocalization(tower.displayName);
        bar.OnSetFill((float)args.currentTowerProgress / tower.towerHeight, 0f);
        textTowerBar.Text = string.Create(CultureInfo.InvariantCulture, $"{args.currentTowerProgress}/{tower.towerHeight}");
        // The ground floor stays: it belongs to every tower.
        foreach (SceneObject child in container.Children.ToArray())
        {
            // The loop runs over a copy of the children, so removing one doesn't disturb it.
            if (child.Name != "tower_first") child.Destroy();
        }
        for (int floor = 1; floor <= tower.towerHeight; floor++)
        {
            TowerSlotView view = floorTemplate.Clone(container);
            // Each row goes in front of the earlier ones, so a tower of three floors ends up as
            // chest, 3, 2, 1, ground floor.
            view.Object.SiblingIndex = 0;
            // The arguments count cleared floors, the row wants the one to be fought: 4 cleared
            // makes floor 5 current. With all cleared no floor is current.
            view.Init(floor, args.currentTowerProgress + 1, args.towerDynamicDataDict[floor]);
        }
        TowerRewardSlotView chest = chestTemplate.Clone(container);
        chest.Object.SiblingIndex = 0;
        chest.Init(args.isClaimable, args.isClaimed);
        scrollRect.VerticalPosition = 0f;
        // Divided by one less than the height, so that 9 cleared of 10 gives exactly 1. Math.Max
        // keeps a tower of one floor from dividing by zero.
        scrollRect.TweenScroll(new Vector2(0f, (float)args.currentTowerProgress / Math.Max(1, tower.towerHeight - 1)), SCROLL_SECONDS);
    }

    private void OnCloseUI(UITowerArgs args) => CloseUI();
}
