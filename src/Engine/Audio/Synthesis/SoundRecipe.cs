namespace Gridhold.Engine;

/// <summary>A sound as its text describes it. Reading is quick; making the samples takes a while and belongs in the background.</summary>
internal abstract class SoundRecipe
{
    /// <summary>Play time in seconds, known before any sample is made.</summary>
    public abstract float Length { get; }

    /// <summary>How loud the loudest moment is, 1 being the most there is.</summary>
    protected float Peak { get; private set; } = 0.7f;

    /// <summary>Samples in turns, left first.</summary>
    public short[] Render() => Draw().Finish(Peak);

    protected abstract Wave Draw();

    protected (float Seconds, float Fade) Echo { get; private set; }

    protected (float Share, float Seconds) Hall { get; private set; }

    /// <summary>Takes in what effects and music have in common.</summary>
    protected bool ReadCommon(RecipeLine line)
    {
        switch (line.Key)
        {
            case "peak": Peak = line.Float(0); return true;
            case "echo": Echo = (line.Float(0), Math.Clamp(line.Float(1), 0f, 0.95f)); return true;
            case "hall": Hall = (line.Float(0), Math.Max(line.Float(1), 0.1f)); return true;
            default: return false;
        }
    }

    protected void AddRoom(Wave wave)
    {
        if (Echo.Fade > 0f) Room.Echo(wave, Echo.Seconds, Echo.Fade);
        if (Hall.Share > 0f) Room.Hall(wave, Hall.Share, Hall.Seconds);
    }

    /// <summary>How long the room goes on after the last note.</summary>
    protected float Tail => Math.Max(
        Hall.Share > 0f ? Hall.Seconds : 0f,
        Echo.Fade > 0f ? Math.Min(Echo.Seconds * MathF.Log(0.01f) / MathF.Log(Echo.Fade), 6f) : 0f);
}
