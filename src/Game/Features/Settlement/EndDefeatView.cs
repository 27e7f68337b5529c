namespace Gridhold;

/// <summary>Why a battle was lost, and what helps: the enemy that hurt the ship most, and the gears that are strong against it.</summary>
public sealed class EndDefeatView : Component
{
    [Authored] private readonly Image imgEnemy = null!;
    [Authored] private readonly Label textEnemy = null!;
    [Authored] private readonly List<Image> listGear = [];

    /// <summary>False when nothing has hit the ship.</summary>
    public bool Init()
    {
        string worst = BattleData.dictDamageTaken.OrderByDescending(static enemy => enemy.Value).FirstOrDefault().Key ?? "";
        Object.Active = GameData.AllUnit.TryGetValue(worst, out UnitArgs? unit);
        if (unit is null) return false;
        GameAssetsManager.Instance.AssignIcon(worst, imgEnemy);
        textEnemy.Text = LocalizationUtility.GetLocalizationMapping(unit.displayName);
        // Those that the player has come first.
        List<string> gears = [.. unit.recommendedGearNameList.OrderByDescending(GearSystem.userGear.IsGearUnlocked)];
        for (int i = 0; i < listGear.Count; i++)
        {
            listGear[i].Object.Active = i < gears.Count;
            if (i < gears.Count) GameAssetsManager.Instance.AssignIcon($"gear_{gears[i]}_1", listGear[i]);
        }
        return true;
    }
}
