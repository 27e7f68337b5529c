/*
 * Spreads a star count over rows of PawnStarSlot and finds the row and index for a blinking star.
 */
namespace Gridhold;

/// <summary>Thirty stars in rows of six.</summary>
public sealed class PawnStarComponent : Component
{
    private const int ROW = 6;

    [Authored] private readonly List<PawnStarSlot> objStar = [];

    private int star;

    public void SetStar(int star)
    {
        this.star = star;
        // Each row gets what is left after the rows before it, from 0 to 6: 14 stars give 6, 6, 2,
        // 0, 0.
        for (int row = 0; row < objStar.Count; row++) objStar[row].SetStar(Math.Clamp(star - (row * ROW), 0, ROW));
    }

    public int GetStar() => star;

    /// <summary>Lets a star blink that isn't earned yet.</summary>
    public void SetLight(int star) => RowOf(star)?.SetLight(star % ROW);

    public void StopLight(int star) => RowOf(star)?.StopLight(star % ROW);

    /// <summary>
    /// Counts stars from 0: 14 lies in row 2 at index 2, just behind fourteen earned ones. Outside
    /// the rows the result is null, and lighting does nothing.
    /// </summary>
    private PawnStarSlot? RowOf(int star) => star >= 0 && star / ROW < objStar.Count ? objStar[star / ROW] : null;
}
