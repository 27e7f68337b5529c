namespace Gridhold;

/// <summary>An enemy of the coming wave.</summary>
public sealed class BattlePreviewSlot : Component
{
    [Authored] private readonly Image imgBg = null!;
    [Authored] private readonly Image imgIcon = null!;
    [Authored] private readonly Label textName = null!;
    [Authored] private readonly Label textNum = null!;

    private UnitArgs? unit;

    /// <param name="enemyName">Who comes.</param>
    /// <param name="share">Its share of the crowd; 0 for those that stand out of it.</param>
    /// <param name="count">How many of those there are.</param>
    public void SetData(string enemyName, float share, int count)
    {
        if (!GameData.AllUnit.TryGetValue(enemyName, out unit)) return;
        textName.Text = LocalizationUtility.GetLocalizationMapping(unit.displayName);
        GameAssetsManager.Instance.AssignSpriteUI(Utility.GetRarityFrameName((Rarity)(int)unit.unitType), imgBg);
        GameAssetsManager.Instance.AssignIcon(enemyName, imgIcon);
        imgIcon.Object.LocalScale = new Vector2(unit.unitType switch
        {
            UnitType.PVE_Boss => 1.5f,
            UnitType.PVE_Elite => 1.2f,
            _ => 1f,
        });
        textNum.Text = share switch
        {
            <= 0f => count > 1 ? $"x{count}" : "",
            <= 0.1f => LocalizationUtility.GetLocalization("battle/battle_low"),
            <= 0.5f => LocalizationUtility.GetLocalization("battle/battle_medium"),
            _ => LocalizationUtility.GetLocalization("battle/battle_high"),
        };
    }

    /// <summary>Tells what it does, and what helps against it.</summary>
    private void OnClick()
    {
        if (unit is not null) PopupManager.Instance.OnPopup(new PopupBattleBioInfoArgs { target = "popup_battle_bio_info", unitArgs = unit });
    }
}
