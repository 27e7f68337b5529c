namespace Gridhold;

/// <summary>A button with an upgrade of the hero: its name, and a plus for each of its levels.</summary>
public sealed class UI_Btn_PlayerUpgrade : Component
{
    [Authored] private readonly Label tmp = null!;

    public void Refresh(HeroUpgradeData upgradeData) =>
        tmp.Text = $"{upgradeData.displayName}\n<color=green>{new string('+', upgradeData.upgradeLevel)}</color>";
}
