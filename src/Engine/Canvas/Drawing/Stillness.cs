namespace Gridhold.Engine;

/// <summary>
/// Watches whether a graphic stands still. One that has moved again and again, such as a clock, must rest longer each time,
/// or the picture around it would be painted anew with every tick.
/// </summary>
internal struct Stillness
{
    private const int FirstPatience = 4;
    private const int LongestPatience = 256;
    private ulong look;
    private int frames;
    private int patience;

    /// <summary>Takes all that its picture depends on, as one number, once a frame.</summary>
    public void Count(ulong newLook)
    {
        if (look == newLook)
        {
            frames++;
            return;
        }
        if (patience == 0) patience = FirstPatience;
        else if (frames >= patience) patience = Math.Min(LongestPatience, patience * 4);
        look = newLook;
        frames = 0;
    }

    /// <summary>A page that fades is worth a picture at once.</summary>
    public readonly bool IsReached(bool isFaded) => frames >= (isFaded ? 1 : patience);
}
