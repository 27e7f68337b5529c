using SkiaSharp;

namespace Gridhold.Engine;

/// <summary>A picture in the form that <see cref="SpriteBatch"/> draws from. It goes to the graphics processor at first use.</summary>
public sealed class Texture : IDisposable
{
    // One shader draws everything, so that plain, flashing and glowing sprites need no batches of their own. Which of them
    // is wanted is coded in the texture coordinates: each look has a field of its own beside the picture.
    private const string Source = """
        uniform shader picture;
        half4 main(float2 at) {
            float2 field = floor((at + 1) / 4096);
            half4 color = picture.eval(at - field * 4096);
            half3 look = half3(field.x == 1, field.x == 2, field.y);
            color = mix(color, color.aaaa, look.x);
            color = mix(color, half4(1), look.y);
            color.a *= 1 - look.z;
            return color;
        }
        """;

    private const int Field = 4096;

    /// <summary>Largest side of a picture.</summary>
    public const int MaxSide = Field - 2;

    private static readonly SKRuntimeEffect effect = SKRuntimeEffect.CreateShader(Source, out string errors)
        ?? throw new InvalidOperationException(errors);

    private static readonly List<Texture> loaded = [];
    private static int lastId;
    private static long frame;

    private readonly Func<SKImage> load;
    private readonly SKImage? kept;
    private SKImage? image;
    private SKPaint? simplePaint;
    private SKPaint? lookPaint;
    private int session;
    private long lastUse;

    /// <summary>Makes a texture of a picture that can be loaded again whenever the graphics processor needs it.</summary>
    public Texture(Func<SKImage> load) => this.load = load;

    public Texture(SKImage picture)
    {
        load = () => picture;
        kept = picture;
    }

    /// <summary>Texture coordinates moved by this show the sprite's outline filled with one colour.</summary>
    public static Vector2 Silhouette { get; } = new(Field, 0);

    /// <summary>Texture coordinates moved by this are white.</summary>
    public static Vector2 Plain { get; } = new(Field * 2, 0);

    /// <summary>Texture coordinates moved by this add light to what is behind.</summary>
    public static Vector2 Additive { get; } = new(0, Field);

    /// <summary>Sorts renderers by texture.</summary>
    internal int Id { get; } = ++lastId;

    public SKImage Image
    {
        get
        {
            Refresh();
            return image!;
        }
    }

    /// <summary>Whether texture coordinates reach beyond the picture into the fields of other looks.</summary>
    internal static bool HasLooks(Vector2 farthest) => farthest.X > MaxSide || farthest.Y > MaxSide;

    /// <param name="hasLooks">Without them a cheaper paint will do.</param>
    internal SKPaint Paint(bool hasLooks)
    {
        Refresh();
        return hasLooks ? lookPaint ??= CreatePaint(image!, true) : simplePaint ??= CreatePaint(image!, false);
    }

    /// <summary>Frees what the picture takes on the graphics processor; the next use loads it again.</summary>
    public void Dispose()
    {
        lookPaint?.Dispose();
        simplePaint?.Dispose();
        lookPaint = simplePaint = null;
        if (image != kept) image?.Dispose();
        image = null;
        loaded.Remove(this);
    }

    /// <summary>Starts a frame. Now and then textures that nothing has shown for a minute are freed.</summary>
    internal static void BeginFrame()
    {
        if (++frame % 600 != 0) return;
        for (int i = loaded.Count - 1; i >= 0; i--)
        {
            if (loaded[i].lastUse < frame - 3600) loaded[i].Dispose();
        }
    }

    private void Refresh()
    {
        lastUse = frame;
        if (image is not null && session == Gpu.Session) return;
        Dispose();
        loaded.Add(this);
        session = Gpu.Session;
        SKImage picture = load();
        image = Gpu.Context is { } context && !picture.IsTextureBacked ? picture.ToTextureImage(context, true) ?? picture : picture;
        if (picture != image && picture != kept) picture.Dispose();
    }

    private static SKPaint CreatePaint(SKImage picture, bool hasLooks)
    {
        var sampling = new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.None);
        using SKShader pixels = picture.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, sampling);
        if (!hasLooks) return new SKPaint { Shader = pixels };
        using var uniforms = new SKRuntimeEffectUniforms(effect);
        using var children = new SKRuntimeEffectChildren(effect) { { "picture", pixels } };
        using SKShader looks = effect.ToShader(uniforms, children);
        return new SKPaint { Shader = looks };
    }
}
