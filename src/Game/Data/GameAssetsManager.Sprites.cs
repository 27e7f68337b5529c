/*
 * AssignIcon, AssignPicture and AssignSpriteUI pick a name prefix and start AssignSpriteAsync
 * without waiting for it. That method shows a placeholder while a picture loads, and awaited keeps
 * the newest pending load of an image. When a load ends, its picture is set only if the image is
 * alive and still waits for that same load.
 */
namespace Gridhold;

/// <summary>Puts pictures into images by name.</summary>
public sealed partial class GameAssetsManager
{
    private const string Placeholder = "pixel_alpha";

    /// <summary>The request each image waits for. A recycled slot must not end with an older picture.</summary>
    private readonly Dictionary<Image, object> awaited = [];

    public void AssignIcon(string targetName, Image target, Action? callback = null) =>
        AssignSpriteAsync(targetName, target, "icon_", callback).Forget();

    public void AssignPicture(string targetName, Image target) => AssignSpriteAsync(targetName, target, "pic_", null).Forget();

    public void AssignSpriteUI(string targetName, Image target, Action? callback = null) =>
        AssignSpriteAsync(targetName, target, "", callback).Forget();

    public async Task AssignSpriteAsync(string targetName, Image target, string prefix, Action? callback)
    {
        Task<Sprite?> load = GameAssets.GetSpriteAsync(prefix + targetName);
        if (!load.IsCompleted)
        {
            target.Sprite = GameAssets.GetAssetsEditor<Sprite>(Placeholder);
            awaited[target] = load;
            await load;
            if (!Alive(target))
            {
                awaited.Remove(target);
                Log.Warning($"Image(UI) Target is destroied for {targetName}");
                return;
            }
            // A newer request has taken the image, so this picture is dropped, but the callback
            // still runs.
            if (awaited.GetValueOrDefault(target) != load)
            {
                callback?.Invoke();
                return;
            }
        }
        // A picture that was ready at once also clears the entry, so an older load still under way
        // can't overwrite it.
        awaited.Remove(target);
        target.Sprite = await load;
        callback?.Invoke();
    }
}
