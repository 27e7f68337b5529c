/*
 * Rebuilds the tiles of the whole content and lets them pop up one after another.
 */
namespace Gridhold;

/// <summary>All that was in the chest.</summary>
public sealed class ChestViewResult : Component
{
    private const float TILE_DELAY = 0.1f;

    [Authored] private readonly SceneObject container = null!;
    [Authored] private readonly ChestViewSlot slotTemplate = null!;

    /// <param name="callback">All tiles are there.</param>
    public void OnOpen(List<UIChestItemViewArgs> items, Action callback)
    {
        Object.Active = true;
        container.DestroyChildren();
        for (int i = 0; i < items.Count; i++) slotTemplate.Clone(container).Init(items[i], TILE_DELAY * i);
        // With three items the tiles start at 0, 0.1 and 0.2 seconds and the callback comes at
        // 0.3, while the last one is still growing.
        StartRoutine(TimerTick.Start(TILE_DELAY * items.Count, callback));
    }

    public void OnClose() => Object.Active = false;
}
