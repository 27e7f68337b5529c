/*
 * Plays interface and item sounds; an item's own sound comes from its row in GameData.allItem,
 * which must be loaded first, and a null or empty one gives way to the generic sound.
 */
namespace Gridhold;

/// <summary>Sounds of the interface and of items.</summary>
public static class AudioHandler
{
    public static void PlayUIPop() => AudioControl.Instance.PlaySFX("sfx_ui_pop_1", 1f);

    public static void OnPlayItemDropSFX(string itemKey) => Play(GameData.allItem.dictItemData[itemKey].sfxDrop, "sfx_item_drop_generic");

    public static void OnPlayItemCollectSFX(string itemKey) => Play(GameData.allItem.dictItemData[itemKey].sfxCollect, "sfx_item_collect_generic");

    private static void Play(string own, string generic) => AudioControl.Instance.PlaySFX(string.IsNullOrEmpty(own) ? generic : own, 1f);
}
