/*
 * Fills the popup with the name and picture of the base that its arguments name; with arguments of
 * another type, label and image stay as they were.
 */
namespace Gridhold;

/// <summary>Shows a ship that the player has just got.</summary>
public sealed class PopupBattleBaseUnlock : PopupBase
{
    [Authored] public Label textBaseName = null!;
    [Authored] public Image iconBase = null!;

    public PopupBattleBaseUnlockArgs? popupBattleBaseUnlockArgs;

    public override void OnOpen<T>(T args)
    {
        base.OnOpen(args);
        popupBattleBaseUnlockArgs = args as PopupBattleBaseUnlockArgs;
        if (popupBattleBaseUnlockArgs?.battleBaseName is not { } baseName) return;
        textBaseName.Text = LocalizationUtility.GetLocalization(GameData.allBattleBase[baseName].baseDisplayName);
        // The key "battle_base_01" leads to the sprite "pic_battle_base_01".
        iconBase.Sprite = Assets.Get<Sprite>("pic_" + baseName);
    }
}
