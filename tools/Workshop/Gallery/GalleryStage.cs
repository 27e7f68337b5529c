/*
 * Clears the scene, builds one template on a canvas with a plain ground, lets the fitting samples
 * fill it and saves a screenshot after thirty ticks. A template whose root has no Rect belongs to
 * the world: it is built again without the canvas, and Frame gives it a camera.
 */
namespace Gridhold.Workshop;

/// <summary>An empty scene in which one template is put in the best light.</summary>
public sealed class GalleryStage(HeadlessHost host)
{
    private static readonly GallerySample[] samples = Parts.Make<GallerySample>();

    public void Show(Template template, string path)
    {
        Scene.Current.Clear();
        host.Tick();
        var canvas = new SceneObject("gallery");
        canvas.AddComponent<Canvas>();
        ShapeImage ground = new SceneObject("ground", canvas).AddComponent<ShapeImage>();
        ground.Object.Rect!.Stretch();
        ground.Color = Styles.Color("space");
        ground.BottomColor = Styles.Color("ink");

        SceneObject built = template.Preview(canvas);
        if (built.Rect is null)
        {
            canvas.Destroy();
            built = template.Preview();
            host.Tick();
            Frame(built);
        }
        foreach (GallerySample sample in samples.Where(sample => sample.Fits(template.Name))) sample.Fill(built);
        host.Tick(30);
        host.Screenshot(path);
    }

    /// <summary>Looks at an object of the world so that it fills half the picture.</summary>
    private static void Frame(SceneObject built)
    {
        // A template that brings its own camera keeps its own view.
        if (built.GetComponentInChildren<Camera>() is not null) return;
        Camera camera = new SceneObject("camera").AddComponent<Camera>();
        camera.Background = Styles.Color("hull");
        Bounds? all = null;
        foreach (WorldRenderer renderer in built.GetComponentsInChildren<WorldRenderer>())
        {
            Bounds bounds = renderer.Bounds;
            all = all is { } known ? known.Include(bounds.Min).Include(bounds.Max) : bounds;
        }
        if (all is not { } seen) return;
        camera.Object.Position = (seen.Min + seen.Max) / 2f;
        Vector2 size = seen.Max - seen.Min;
        // Width is turned into height by the shape of the screen, and the larger need wins. An
        // object 4 wide and 2 high on 1080 by 2400 gets about 8.9. Tiny ones stop at 1.
        camera.OrthographicSize = Math.Max(1f, Math.Max(size.X * Screen.Height / Screen.Width, size.Y));
    }
}
