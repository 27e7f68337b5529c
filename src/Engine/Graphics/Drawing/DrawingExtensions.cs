using SkiaSharp;

namespace Gridhold.Engine;

public static class DrawingExtensions
{
    public static SKColor ToSkia(this Rgba color) => new(color.Packed);

    /// <summary>
    /// The matrix for drawing an interface object's content in its own coordinates with y down (texts stand upright), on
    /// a canvas whose origin is the upper left corner of the virtual screen.
    /// </summary>
    public static SKMatrix ToCanvas(this in Matrix3x2 world) => new(
        world.M11, -world.M21, world.M31, -world.M12, world.M22, Screen.Height - world.M32, 0, 0, 1);
}
