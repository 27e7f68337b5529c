/*
 * Fills one row of the league table, and also the separate row that shows the player's own place.
 */
using System.Globalization;

namespace Gridhold;

/// <summary>A place of the league's table.</summary>
public sealed class ArenaViewRankSlot : Component
{
    private static readonly Rgba own = new(1f, 235 / 255f, 4 / 255f);

    [Authored] private readonly AvatarSlotView avatarSlotView = null!;
    [Authored] private readonly Label textPlace = null!;
    [Authored] private readonly Label textName = null!;
    [Authored] private readonly Label textScore = null!;
    [Authored] private readonly Label textPower = null!;
    [Authored] private readonly SceneObject objOwn = null!;

    /// <summary>
    /// The place comes from the caller, counted from 1, as the record itself holds none.
    /// </summary>
    public void Init(ArenaPlayerArgs args, int place)
    {
        avatarSlotView.InitStatic(GameData.allAvatar.GetAvatar(args.avatarName));
        textPlace.Text = place.ToString(CultureInfo.InvariantCulture);
        textName.Text = args.displayName;
        // ArenaViewRank fills the same slots again at each refresh, so white must be set too, or a
        // row the player has left would keep the highlight.
        textName.Color = args.isUser ? own : Rgba.White;
        textScore.Text = args.score.ToString(CultureInfo.InvariantCulture);
        textPower.Text = args.ShownPower.ToString(CultureInfo.InvariantCulture);
        objOwn.Active = args.isUser;
    }
}
