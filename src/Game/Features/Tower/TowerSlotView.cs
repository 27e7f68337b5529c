using System.Globalization;

namespace Gridhold;

/// <summary>A floor of the tower: cleared, to be fought, or still out of reach.</summary>
public sealed class TowerSlotView : Component
{
    [Authored] private readonly Label textFloor = null!;
    [Authored] private readonly Image imgFloor = null!;
    [Authored] private readonly SceneObject objPassed = null!;
    [Authored] private readonly SceneObject objCurrent = null!;
    [Authored] private readonly SceneObject objUnReach = null!;

    /// <param name="progress">The floor to be fought.</param>
    public void Init(int floor, int progress, TowerDynamicData towerDynamicData)
    {
        textFloor.SetNumber(floor);
        objPassed.Active = floor < progress;
        objCurrent.Active = floor == progress;
        objUnReach.Active = floor > progress;
        GameAssetsManager.Instance.AssignSpriteUI(string.Create(CultureInfo.InvariantCulture, $"pic_tower_room_0{towerDynamicData.roomType}"), imgFloor);
    }

    private void OnFight() => TowerSystem.Instance.OnFight();
}
