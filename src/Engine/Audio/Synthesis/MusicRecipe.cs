/*
 * Reads a piece from top to bottom into instruments, patterns and an order of play, then draws it
 * bar by bar. The constructor looks names up as it meets them, so instruments and patterns must
 * stand above the lines that use them, and faults carry their line. Draw walks the order, PlayBar
 * turns steps into notes, and LayerPlayer adds each note's layers to the wave. The wave is longer
 * than the piece, so that the last notes can ring out before Fold brings it to the length of the
 * circle.
 */
namespace Gridhold.Engine;

/// <summary>A piece that runs in a circle: instruments, patterns of bars, and the order in which they are played.</summary>
internal sealed class MusicRecipe : SoundRecipe
{
    private readonly Dictionary<string, Instrument> instruments = [];
    private readonly Dictionary<string, Pattern> patterns = [];
    private readonly List<Pattern> order = [];
    private float tempo = 100f;
    private int beats = 4;
    private float swing;

    public MusicRecipe(string text)
    {
        Instrument? instrument = null;
        Pattern? pattern = null;
        foreach (RecipeLine line in RecipeLine.Read(text))
        {
            switch (line.Key)
            {
                case "tempo": tempo = Math.Clamp(line.Float(0), 20f, 400f); break;
                case "beats": beats = Math.Clamp(line.Int(0), 1, 16); break;
                case "swing": swing = Math.Clamp(line.Float(0), 0f, 0.5f); break;
                case "instrument":
                    instrument = instruments[Word(line, 0)] = new Instrument();
                    // Closes the open pattern, so that the lines below shape the instrument.
                    pattern = null;
                    break;
                case "pattern":
                    // With more than one word the last names a pattern to copy, and words between
                    // are passed over. The copy is made before the name is stored, so a pattern
                    // may build on an earlier one of its own name.
                    pattern = patterns[Word(line, 0)] = line.Values.Length > 1 ? FindPattern(line, line.Values[^1]).Copy() : new Pattern();
                    break;
                case "play":
                    // The order holds the pattern itself, not a copy, so lines added to it further
                    // down are played here too.
                    foreach (string name in line.Values) order.Add(FindPattern(line, name));
                    break;
                default:
                    // An open pattern takes the line first, then the instrument. Common keys are
                    // therefore read only above the first instrument or pattern.
                    if (pattern is not null) ReadLine(line, pattern);
                    else if (instrument is not null ? !ReadInstrument(line, instrument) : !ReadCommon(line)) throw line.Fault($"{line.Key} means nothing here");
                    break;
            }
        }
        if (order.Count == 0) throw new RecipeFault(1, "A piece needs a line that begins with play");
    }

    public override float Length => order.Sum(static pattern => pattern.Bars) * BarLength;

    /// <summary>
    /// Four beats at tempo 100 last 2.4 seconds. Tempo and beats hold for the whole piece, wherever
    /// they stand in the text; the last value counts.
    /// </summary>
    private float BarLength => beats * 60f / tempo;

    protected override Wave Draw()
    {
        int frames = Wave.Frames(Length);
        // Room for the tail and four seconds of ringing notes; LayerPlayer cuts off what is longer
        // still.
        var wave = new Wave(Length + Tail + 4f);
        float start = 0f;
        foreach (Pattern pattern in order)
        {
            for (int bar = 0; bar < pattern.Bars; bar++)
            {
                foreach ((Instrument instrument, List<string[]> line) in pattern.Lines)
                {
                    // A line shorter than its pattern starts over: two bars in a pattern of four
                    // play as 0, 1, 0, 1.
                    if (line.Count > 0) PlayBar(wave, instrument, line[bar % line.Count], pattern, bar, start);
                }
                start += BarLength;
            }
        }
        // The room is added before the fold, while what rings past the end is still in the wave.
        AddRoom(wave);
        return wave.Fold(frames);
    }

    private static string Word(RecipeLine line, int index) =>
        index < line.Values.Length ? line.Values[index] : throw line.Fault($"{line.Key} wants a name");

    private static bool ReadInstrument(RecipeLine line, Instrument instrument)
    {
        if (LayerReader.Read(line, instrument.Layers)) return true;
        switch (line.Key)
        {
            case "octave": instrument.Octave = line.Int(0); return true;
            case "level": instrument.Level = line.Float(0); return true;
            case "length": instrument.Length = line.Float(0); return true;
            default: return false;
        }
    }

    private Pattern FindPattern(RecipeLine line, string name) =>
        patterns.GetValueOrDefault(name) ?? throw line.Fault($"There is no pattern {name} above this line");

    private void ReadLine(RecipeLine line, Pattern pattern)
    {
        // Joining first makes the bar sign work with or without spaces around it.
        List<string[]> bars = [.. string.Join(' ', line.Values).Split('|').Select(static bar => bar.Split(' ', StringSplitOptions.RemoveEmptyEntries))];
        if (bars.Exists(static bar => bar.Length == 0)) throw line.Fault("A bar is empty; a rest is written as a dot");
        if (line.Key == "chords")
        {
            pattern.Chords = bars.ConvertAll(bar => Array.ConvertAll(bar, name => Notes.FindChord(name) ?? throw line.Fault($"{name} is no chord")));
            return;
        }
        if (!instruments.TryGetValue(line.Key, out Instrument? instrument)) throw line.Fault($"There is no instrument {line.Key}");
        // Steps are checked while the line is known, because they are only turned into notes when
        // the piece is drawn.
        foreach (string step in bars.SelectMany(static bar => bar))
        {
            if (!Step.IsStep(step)) throw line.Fault($"{step} is no step");
        }
        // A second line for the same instrument replaces the first in this pattern.
        pattern.Lines[instrument] = bars;
    }

    private void PlayBar(Wave wave, Instrument instrument, string[] steps, Pattern pattern, int bar, float start)
    {
        // The number of steps divides the bar: eight in a bar of 2.4 seconds last 0.3 each.
        float length = BarLength / steps.Length;
        for (int i = 0; i < steps.Length; i++)
        {
            if (steps[i] is "." or "-") continue;
            // Each dash right after a note holds it one step longer, so a note and two dashes give
            // 3. The count stops at the bar's end, and a dash that opens a bar is silent.
            int held = 1;
            while (i + held < steps.Length && steps[i + held] == "-") held++;
            var step = new Step(steps[i]);
            // Every second step comes late: a swing of 0.5 moves a step of 0.3 seconds by 0.15.
            float late = i % 2 == 1 ? swing * length : 0f;
            foreach (float note in step.GetNotes(instrument.Octave, pattern.ChordAt(bar, (float)i / steps.Length)))
            {
                // The seed follows from bar and step and goes up by one per layer. It starts anew
                // for each note of a chord, and the same bar gets the same seeds whenever its
                // pattern returns.
                ulong seed = (ulong)((bar * 64) + i + 1);
                foreach (Layer layer in instrument.Layers)
                {
                    LayerPlayer.Play(layer, wave, start + (i * length) + late, note, length * held * instrument.Length, instrument.Level * step.Force, seed++);
                }
            }
        }
    }
}
