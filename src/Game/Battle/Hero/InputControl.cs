/*
 * Saves a screenshot to the user folder when Space is pressed, at the configured size multiplier
 * and always under the same file name.
 */
namespace Gridhold;

/// <summary>The developers' key for pictures.</summary>
public sealed class InputControl : Singleton<InputControl>
{
    private const string PICTURE = "screenshot.png";

    protected override void OnUpdate()
    {
        if (!Keys.Pressed(KeyCode.Space)) return;
        Renderer.Capture(Path.Combine(DiskStorage.UserFolder("Gridhold"), PICTURE), GameConfig.main.screenshotSizeMultiplier);
        Log.Info("=== InputControl: take a screenshot ===");
    }
}
