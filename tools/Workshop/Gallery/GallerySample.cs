namespace Gridhold.Workshop;

/// <summary>Fills a template with data for its picture, where the authored texts and samples don't do it justice.</summary>
public abstract class GallerySample
{
    public abstract bool Fits(string address);

    /// <param name="root">The built objects, without the game's own components.</param>
    public abstract void Fill(SceneObject root);
}
