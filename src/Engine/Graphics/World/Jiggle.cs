namespace Gridhold.Engine;

/// <summary>
/// A sideways wave through a sprite. It begins <see cref="Min"/> of the way up, where the sprite is held, and is full
/// from <see cref="Max"/> on.
/// </summary>
/// <param name="Frequency">Waves over the sprite's height, in radians.</param>
/// <param name="Strength">Widest swing, as a share of the sprite's width.</param>
/// <param name="Speed">Waves per second; negative runs downwards.</param>
public readonly record struct Jiggle(float Frequency, float Strength, float Speed, float Min = 0f, float Max = 1f)
{
    /// <summary>Reads the numbers in this order, with spaces between; the last two may be missing.</summary>
    public static Jiggle Parse(string text)
    {
        float[] numbers = Array.ConvertAll(text.Split(' '), static part => float.Parse(part, System.Globalization.CultureInfo.InvariantCulture));
        return numbers switch
        {
            [var frequency, var strength, var speed] => new Jiggle(frequency, strength, speed),
            [var frequency, var strength, var speed, var min, var max] => new Jiggle(frequency, strength, speed, min, max),
            _ => throw new FormatException($"\"{text}\" is no jiggle (frequency strength speed [min max])"),
        };
    }
}
