/*
 * Turns a built object tree into one that can be shown without the game: Prepare first clones the
 * objects that ask for samples into their containers, then removes components that come from
 * outside the engine or that animate or play sound.
 */
using System.Globalization;

namespace Gridhold.Engine;

/// <summary>Makes built objects fit to be looked at without a game around them.</summary>
internal static class TemplatePreview
{
    public static void Prepare(SceneObject root)
    {
        // The arrays are snapshots, because both loops change what they walk. Copying comes first
        // so that clones are stripped too.
        foreach (SceneObject item in Below(root).Where(static each => each.Plan?.Sample.Length > 0).ToArray()) Copy(root, item);
        foreach (SceneObject each in Below(root).ToArray())
        {
            foreach (Component component in each.Components.ToArray())
            {
                bool isOwn = component.GetType().Assembly != typeof(Component).Assembly;
                if (isOwn || component is Animator or ClipPlayer or AudioSource) each.Remove(component);
            }
        }
    }

    private static void Copy(SceneObject root, SceneObject item)
    {
        // "list 3" puts three clones into the first object named list; without a readable number
        // it is one.
        string[] wish = item.Plan!.Sample.Split(' ');
        SceneObject? container = Below(root).FirstOrDefault(each => each.Name == wish[0]);
        int count = wish.Length > 1 && int.TryParse(wish[1], NumberStyles.Integer, CultureInfo.InvariantCulture, out int number) ? number : 1;
        if (container is null)
        {
            Log.Error($"{item.Path}: the sample's container {wish[0]} doesn't exist");
            return;
        }
        for (int i = 0; i < count; i++) item.Clone(container);
    }

    private static IEnumerable<SceneObject> Below(SceneObject root) => root.Children.SelectMany(Below).Prepend(root);
}
