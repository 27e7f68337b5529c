namespace Gridhold.Engine;

/// <summary>A graphic that builds its own triangles.</summary>
public abstract class MeshGraphic : Graphic
{
    /// <summary>Fills the mesh, in the object's own coordinates. Runs after each <see cref="Graphic.MarkChanged"/>.</summary>
    protected abstract void Build(UIMesh mesh);
}
