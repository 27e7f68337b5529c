/*
 * Builds layers line by line for effects and for the instruments of music alike. The last layer in
 * the list is the open one: a waveform's name appends a new one, and any other known key changes
 * it. False hands the line back, so that the caller can try its own keys or report a fault.
 */
namespace Gridhold.Engine;

/// <summary>Reads layers: a waveform's name begins one, and the lines after it shape it.</summary>
internal static class LayerReader
{
    private static readonly Dictionary<string, Waveform> waveforms = new()
    {
        ["sine"] = Waveform.Sine,
        ["triangle"] = Waveform.Triangle,
        ["saw"] = Waveform.Saw,
        ["pulse"] = Waveform.Pulse,
        ["noise"] = Waveform.Noise,
        ["pluck"] = Waveform.Pluck,
    };

    /// <summary>Takes in a line that belongs to a layer.</summary>
    /// <returns>False when the line means nothing to a layer.</returns>
    public static bool Read(RecipeLine line, List<Layer> layers)
    {
        if (waveforms.TryGetValue(line.Key, out Waveform waveform))
        {
            layers.Add(new Layer(waveform));
            return true;
        }
        // Before the first waveform there is nothing to shape, so even a key such as pitch gives
        // false.
        return layers.Count > 0 && Shape(line, layers[^1]);
    }

    private static bool Shape(RecipeLine line, Layer layer)
    {
        // A key given twice replaces its earlier value; low, high and band share one filter, so
        // the last of them wins.
        switch (line.Key)
        {
            case "start": layer.Start = line.Float(0); break;
            case "pitch": layer.Pitch = line.Glide(isRatio: true); break;
            case "tune": layer.Tune = line.Glide(); break;
            case "volume": layer.Volume = line.Glide(); break;
            // Even with 0 the sound rises over half a millisecond instead of jumping up within one
            // sample.
            case "attack": layer.Attack = Math.Max(line.Float(0), 0.0005f); break;
            // LayerPlayer divides by the decay; with 0, a sample right at the end of the attack
            // would be 0 / 0, which is no number.
            case "decay": layer.Decay = Math.Max(line.Float(0), 0.001f); break;
            case "sustain": layer.Sustain = line.Float(0); break;
            case "hold": layer.Hold = line.Float(0); break;
            case "release": layer.Release = Math.Max(line.Float(0), 0.001f); break;
            case "width": layer.Width = line.Glide(); break;
            case "vibrato": layer.Vibrato = (line.Float(0), line.Float(1)); break;
            case "tremolo": layer.Tremolo = (line.Float(0), line.Float(1)); break;
            case "bend": layer.Bend = (line.Float(0), line.Glide(1)); break;
            case "low": layer.Filter = (FilterKind.Low, line.Glide(isRatio: true)); break;
            case "high": layer.Filter = (FilterKind.High, line.Glide(isRatio: true)); break;
            case "band": layer.Filter = (FilterKind.Band, line.Glide(isRatio: true)); break;
            case "resonance": layer.Resonance = line.Float(0); break;
            case "drive": layer.Drive = line.Float(0); break;
            // At least one player, since LayerPlayer divides by the root of the count; the upper
            // limit bounds the work and keeps its seeds apart.
            case "choir": layer.Choir = (Math.Clamp(line.Int(0), 1, 16), line.Float(1)); break;
            case "pan": layer.Pan = line.Float(0); break;
            // Count, seconds between, semitones per turn and fade per turn. Without the last two
            // the turns are alike: 3 and 0.1 sound at 0, 0.1 and 0.2 seconds.
            case "repeat": layer.Repeat = (Math.Clamp(line.Int(0), 1, 200), line.Float(1), line.Float(2, 0f), line.Float(3, 1f)); break;
            default: return false;
        }
        return true;
    }
}
