using System.Globalization;

namespace Gridhold;

/// <summary>One side of a pawn battle: its face and name, with its power before the fight and its health in it.</summary>
public sealed class PawnSideView : Component
{
    [Authored] private readonly AvatarSlotView avatar = null!;
    [Authored] private readonly Label textName = null!;
    [Authored] private readonly Label? textPower = null;
    [Authored] private readonly SceneObject? objPower = null;
    [Authored] private readonly SlicedBar? barHealth = null;

    public void Init(string avatarName, string displayName)
    {
        avatar.InitStatic(GameData.allAvatar.GetAvatar(avatarName));
        textName.Text = displayName;
    }

    public void SetPower(int power)
    {
        objPower!.Active = power > 0;
        textPower!.Text = power.ToString(CultureInfo.InvariantCulture);
    }

    /// <summary>A side without anyone has no health.</summary>
    public void SetHealth(float health, float maxHealth) => barHealth!.OnSetFill(maxHealth > 0f ? Math.Clamp(health / maxHealth, 0f, 1f) : 0f);
}
