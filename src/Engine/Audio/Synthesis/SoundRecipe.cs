namespace Gridhold.Engine;

/// <summary>A sound as its text describes it. Reading is quick; making the samples takes a while and belongs in the background.</summary>
internal abstract class SoundRecipe
{
    private float loudness = 0.5f;
    private (float Seconds, float Fade) echo;
    private (float Share, float Seconds) hall;

    /// <summary>Play time in seconds, known before any sample is made.</summary>
    public abstract float Length { get; }

    /// <summary>How long the room goes on after the last note.</summary>
    protected float Tail => Math.Max(
        hall.Share > 0f ? hall.Seconds : 0f,
        echo.Fade > 0f ? Math.Min(echo.Seconds * MathF.Log(0.01f) / MathF.Log(echo.Fade), 6f) : 0f);

    /// <summary>Samples in turns, left first.</summary>
    public short[] Render() => Draw().Finish(loudness);

    protected abstract Wave Draw();

    /// <summary>Takes in what effects and music have in common.</summary>
    /// <param name="isBorrowed">Another sound lends its layers only, not its place.</param>
    protected bool ReadCommon(RecipeLine line, bool isBorrowed = false)
    {
        if (isBorrowed) return line.Key is "loudness" or "echo" or "hall";
        switch (line.Key)
        {
            case "loudness": loudness = Math.Clamp(line.Float(0), 0f, 1f); return true;
            case "echo": echo = (line.Float(0), Math.Clamp(line.Float(1), 0f, 0.95f)); return true;
            case "hall": hall = (line.Float(0), Math.Max(line.Float(1), 0.1f)); return true;
            default: return false;
        }
    }

    protected void AddRoom(Wave wave)
    {
        if (echo.Fade > 0f) Room.Echo(wave, echo.Seconds, echo.Fade);
        if (hall.Share > 0f) Room.Hall(wave, hall.Share, hall.Seconds);
    }
}
