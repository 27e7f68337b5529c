namespace Gridhold.Engine;

/// <summary>A short text on one line in the world, such as the number of a hit. Its middle sits on the object's place.</summary>
public sealed class TextRenderer : WorldRenderer
{
    /// <summary>Height of capitals as a share of the letter size.</summary>
    private const float Capital = 0.72f;

    private char[] letters = [];
    private int length;
    private string? text = "";

    public string Text
    {
        get => text ??= new string(letters, 0, length);
        set
        {
            text = value;
            if (letters.Length < value.Length) letters = new char[value.Length];
            value.CopyTo(letters);
            length = value.Length;
        }
    }

    /// <summary>Letter size in world units.</summary>
    public float Size { get; set; } = 0.5f;

    /// <summary>Colour of the edge; none with alpha 0.</summary>
    public Rgba Outline { get; set; } = Rgba.Black;

    public override Bounds Bounds
    {
        get
        {
            var half = new Vector2(length * Size / 2f, Size / 2f);
            return new Bounds(-half, half).Transform(Object.World);
        }
    }

    internal override Texture? Picture => GlyphSheet.Current.Texture;

    /// <summary>Shows a whole number without making garbage.</summary>
    public void SetNumber(long value)
    {
        if (letters.Length < 20) letters = new char[20];
        value.TryFormat(letters, out length, default, System.Globalization.CultureInfo.InvariantCulture);
        text = null;
    }

    internal override void Draw(SpriteBatch batch, in Matrix3x2 view)
    {
        if (length == 0 || Color.A <= 0f) return;
        GlyphSheet sheet = GlyphSheet.Current;
        Matrix3x2 place = Matrix3x2.CreateScale(Size) * Place(view);
        float width = 0f;
        for (int i = 0; i < length; i++) width += sheet[letters[i]].Advance;
        // All edges first, or each would cover its neighbour.
        if (Outline.A > 0f) Draw(batch, sheet, place, width, Outline.WithAlpha(Outline.A * Color.A), isOutline: true);
        Draw(batch, sheet, place, width, Color, isOutline: false);
    }

    private void Draw(SpriteBatch batch, GlyphSheet sheet, in Matrix3x2 place, float width, Rgba color, bool isOutline)
    {
        var pen = new Vector2(-width / 2f, -Capital / 2f);
        for (int i = 0; i < length; i++)
        {
            GlyphSheet.Glyph glyph = sheet[letters[i]];
            Vector2 corner = pen + GlyphSheet.Glyph.Offset;
            batch.Draw(sheet.Texture, isOutline ? glyph.Outline : glyph.Fill, place, corner, corner + glyph.Size, color);
            pen.X += glyph.Advance;
        }
    }
}
