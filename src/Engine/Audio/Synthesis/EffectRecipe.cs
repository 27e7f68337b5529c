/*
 * Reads a short sound's text into one flat list of layers and draws them on top of each other into
 * a single wave. The constructor reads all of it and throws RecipeFault on a bad line, so Length
 * and Draw can count on at least one layer. A borrowed sound goes through the same Read, one level
 * deeper, and lands in the same list.
 */
namespace Gridhold.Engine;

/// <summary>A short sound: layers on top of each other.</summary>
internal sealed class EffectRecipe : SoundRecipe
{
    private readonly List<Layer> layers = [];

    /// <param name="find">Gives the text of another effect, whose layers this one may borrow.</param>
    public EffectRecipe(string text, Func<string, string?> find) => Read(text, find, depth: 0);

    public override float Length => layers.Max(static layer => layer.End) + Tail;

    protected override Wave Draw()
    {
        var wave = new Wave(Length);
        for (int i = 0; i < layers.Count; i++) LayerPlayer.Play(layers[i], wave, 0f, 0f, layers[i].Hold, 1f, (ulong)i + 1);
        AddRoom(wave);
        return wave;
    }

    private void Read(string text, Func<string, string?> find, int depth)
    {
        foreach (RecipeLine line in RecipeLine.Read(text))
        {
            if (line.Key == "like")
            {
                // Texts at depth 0 to 4 may borrow and one at depth 5 may not, so two sounds that
                // borrow from each other end in a fault instead of endless recursion.
                if (line.Values.Length == 0 || depth > 4) throw line.Fault("like wants the name of another sound, which isn't like this one");
                int first = layers.Count;
                Read(find(line.Values[0]) ?? throw line.Fault($"There is no sound {line.Values[0]}"), find, depth + 1);
                // The slice holds the same Layer objects as the list, so only what this line
                // brought in moves, and shifts add up over nested loans.
                foreach (Layer layer in layers[first..]) layer.Shift += line.Float(1, 0f);
            }
            else if (!LayerReader.Read(line, layers) && !ReadCommon(line, isBorrowed: depth > 0))
            {
                throw line.Fault($"{line.Key} means nothing here");
            }
        }
        if (layers.Count == 0) throw new RecipeFault(1, "A sound needs a layer, such as sine or noise");
    }
}
