namespace Gridhold;

/// <summary>A gear and the skills it has learned in this run.</summary>
public sealed class BattlePauseGearSkillSlot : Component
{
    [Authored] private readonly Image imgGear = null!;
    [Authored] private readonly SceneObject rect = null!;
    [Authored] private readonly ItemViewSlot objTemplate = null!;

    public void Init(string gearName, List<string> listSkillName)
    {
        rect.DestroyChildren();
        GameAssetsManager.Instance.AssignIcon($"gear_{gearName}_1", imgGear);
        BattleSkillTiles.Fill(listSkillName, objTemplate, rect);
    }
}
