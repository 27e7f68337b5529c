namespace Gridhold;

/// <summary>An enemy of the coming wave.</summary>
public sealed class BattlePreviewSlot : Component
{
    [Authored] private readonly Image imgBg = null!;
    [Authored] private readonly Image imgIcon = null!;
    [Authored] private readonly Label textName = null!;
    [Authored] private readonly Label textNum = null!;

    private UnitArgs? unit;

    /// <param name="num">Its share of the wave; 0 says nothing.</param>
    public void SetData(string enemyName, float num, bool isBoss, bool isElite)
    {
        if (!GameData.AllUnit.TryGetValue(enemyName, out unit)) return;
        textName.Text = LocalizationUtility.GetLocalizationMapping(unit.displayName);
        GameAssetsManager.Instance.AssignSpriteUI(Utility.GetRarityFrameName((Rarity)(int)unit.unitType), imgBg);
        GameAssetsManager.Instance.AssignIcon(enemyName, imgIcon);
        imgIcon.Object.LocalScale = new Vector2(isBoss ? 1.5f : isElite ? 1.2f : 1f);
        textNum.Text = num switch
        {
            <= 0f => "",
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
