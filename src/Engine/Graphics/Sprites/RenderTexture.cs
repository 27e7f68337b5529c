namespace Gridhold.Engine;

/// <summary>A picture that cameras draw into and everything that shows sprites can show.</summary>
public sealed class RenderTexture(string name, int width, int height) : Sprite(name, new Vector2(width, height)), IDisposable
{
    public void Dispose() { }
}
