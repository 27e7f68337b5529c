namespace Gridhold.Engine;

/// <summary>
/// Marks a text field (or a list of texts, or a map keyed by text) that names something elsewhere, so that the content
/// check can follow it. Empty texts name nothing.
/// </summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property, AllowMultiple = true)]
public abstract class ReferenceAttribute(string prefix) : Attribute
{
    /// <summary>What the game puts before the text to get the address.</summary>
    public string Prefix { get; } = prefix;

    /// <summary>What the game puts after the text to get the address.</summary>
    public string Suffix { get; init; } = "";

    /// <summary>What stands between several names in one text.</summary>
    public char Separator { get; init; }

    /// <summary>What ends each name; the rest, such as a number, names nothing.</summary>
    public char End { get; init; }

    /// <summary>What is named, for messages.</summary>
    public abstract string Kind { get; }

    /// <summary>Whether the address, prefix and suffix included, names something.</summary>
    public abstract bool Exists(string address);
}

/// <summary>The text is the key of a row: <c>[Ref(typeof(ItemData))] public string itemName;</c></summary>
public sealed class RefAttribute(Type row, string prefix = "") : ReferenceAttribute(prefix)
{
    public Type Row { get; } = row;

    public override string Kind => Row.Name;

    public override bool Exists(string address) => RowSets.Has(Row, address);
}

/// <summary>The text names a picture: <c>[SpriteRef("icon_")]</c></summary>
public sealed class SpriteRefAttribute(string prefix = "") : ReferenceAttribute(prefix)
{
    public override string Kind => "sprite";

    public override bool Exists(string address) => Sprites.Exists(address);
}

/// <summary>The text names a sound.</summary>
public sealed class SoundRefAttribute(string prefix = "") : ReferenceAttribute(prefix)
{
    public override string Kind => "sound";

    public override bool Exists(string address) => Assets.Exists<AudioClip>(address);
}

/// <summary>The text names a template.</summary>
public sealed class TemplateRefAttribute(string prefix = "") : ReferenceAttribute(prefix)
{
    public override string Kind => "template";

    public override bool Exists(string address) => Assets.Exists<Template>(address);
}

/// <summary>The text names a data asset.</summary>
public sealed class DataRefAttribute(string prefix = "") : ReferenceAttribute(prefix)
{
    public override string Kind => "data asset";

    public override bool Exists(string address) => DataAssets.Exists(address);
}

/// <summary>The text is the key of a text players see.</summary>
public sealed class TextRefAttribute(string prefix = "") : ReferenceAttribute(prefix)
{
    public override string Kind => "text";

    public override bool Exists(string address) => TemplateTexts.Exists(address);
}
