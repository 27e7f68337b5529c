using SkiaSharp;

namespace Gridhold.Engine;

/// <summary>
/// Something drawn over the world that covers the screen, such as a canvas of the interface. A component with this
/// interface takes part while it is enabled.
/// </summary>
public interface IScreenLayer
{
    /// <summary>Higher ones are drawn later.</summary>
    int Order { get; }

    /// <summary>
    /// Whether its picture may have changed since the last call of <see cref="Draw"/>. One that keeps still is drawn
    /// from a cached surface.
    /// </summary>
    bool IsDirty { get; }

    /// <summary>
    /// Draws in pixels of the virtual screen, the origin in the upper left corner and y down.
    /// <see cref="DrawingExtensions.ToCanvas"/> brings the places of scene objects into this form.
    /// </summary>
    void Draw(SKCanvas canvas);
}
