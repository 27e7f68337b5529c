/*
 * Shows one entry of the fight log and keeps what a revenge needs: the opponent, the kind of
 * opponent and the entry's index.
 */
using System.Globalization;

namespace Gridhold;

/// <summary>A past fight, which can be fought again.</summary>
public sealed class ArenaViewLogSlot : Component
{
    [Authored] private readonly AvatarSlotView avatarSlotView = null!;
    [Authored] private readonly Label opponentName = null!;
    [Authored] private readonly Label power = null!;
    [Authored] private readonly Label scoreChange = null!;

    private int index;
    private ArenaPlayerArgs opponentArgs = new();
    private ArenaBattleOpponentType opponentType;

    public void Init(int index, UserArenaLog entry, ArenaPlayerArgs opponent)
    {
        this.index = index;
        opponentArgs = opponent;
        opponentType = entry.opponentType;
        avatarSlotView.InitStatic(GameData.allAvatar.GetAvatar(opponent.avatarName));
        // A win shows a green +40. A defeat at rank 0 costs nothing and shows a red 0 without a
        // sign.
        scoreChange.Text = ArenaSystem.FormatScore(entry.scoreChange, entry.scoreChange >= 1);
        opponentName.Text = opponent.displayName;
        power.Text = opponent.ShownPower.ToString(CultureInfo.InvariantCulture);
    }

    /// <summary>
    /// Without a ticket PrepareBattle offers to buy one instead, and the entry stays unavenged.
    /// </summary>
    private void OnRevenge() => ArenaSystem.Instance.PrepareBattle(opponentArgs, opponentType, true, index, null);
}
