/*
 * Shows one arena player and, for an opponent, starts the fight against them. The same slot serves
 * the player's own record, then without a fight button.
 */
using System.Globalization;

namespace Gridhold;

/// <summary>Somebody to fight, or the player to compare with.</summary>
public sealed class ArenaViewPlayerSlot : Component
{
    [Authored] private readonly AvatarSlotView avatarSlotView = null!;
    [Authored] private readonly Label textName = null!;
    [Authored] private readonly Label textPower = null!;
    [Authored] private readonly Label textScore = null!;
    [Authored] private readonly SceneObject btnFight = null!;

    private ArenaPlayerArgs args = new();
    /// <summary>
    /// The view to close once a fight begins; null for the player's own slot, which starts none.
    /// </summary>
    private ArenaViewPrepare? instance;

    public void Init(ArenaPlayerArgs args, ArenaViewPrepare? instance)
    {
        this.args = args;
        this.instance = instance;
        avatarSlotView.InitStatic(GameData.allAvatar.GetAvatar(args.avatarName));
        textName.Text = args.displayName;
        textPower.Text = args.ShownPower.ToString(CultureInfo.InvariantCulture);
        textScore.Text = args.score.ToString(CultureInfo.InvariantCulture);
        btnFight.Active = !args.isUser;
    }

    /// <summary>
    /// The callback runs only when a ticket is there, so without one the choice of opponents stays
    /// open.
    /// </summary>
    private void OnFight() => ArenaSystem.Instance.PrepareBattle(args, ArenaBattleOpponentType.Current, false, 0, () => instance?.Close());
}
