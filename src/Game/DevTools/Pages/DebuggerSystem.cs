/*
 * Closes the debugger and then starts one feature, such as the shop, a chest, a reward or a
 * storyboard. The handlers share Leave, which takes the opening call as a delegate. Init has to
 * run before a storyboard can be picked, since it fills the dropdown from the storyboard
 * dictionary's keys.
 */
namespace Gridhold;

/// <summary>Opens parts of the game that otherwise need an occasion.</summary>
public sealed class DebuggerSystem : Component
{
    [Authored] private readonly Dropdown dropStoryboard = null!;

    public void Init() => dropStoryboard.Fill(GameData.allStoryboard.dictStoryboardData.Keys);

    private void OnOpenShop() => Leave(ShopSystem.Instance.Open);

    private void OnSetting() => Leave(SettingManager.Instance.Open);

    private void OnChest() => Leave(static () => ChestSystem.Instance.OnChest("chest_normal_1"));

    private void OnDebugReward() => Leave(static () => RewardSystem.Instance.OnReward(
        [new() { reward = ConstantItem.COIN, num = 100 }, new() { reward = ConstantItem.GEM, num = 50 }], RewardViewType.Overlay, null));

    private void OnOpenStoryboard()
    {
        // With nothing chosen, Leave isn't reached and the debugger stays open.
        if (dropStoryboard.Chosen() is { } storyboard) Leave(() => StoryboardSystem.Instance.OnOpen(storyboard, null));
    }

    private void OnOpenFeatureForceUnlock() =>
        Leave(static () => PopupManager.Instance.OnPopup(new PopupFeatureForceUnlockArgs { target = "debug_popup_feature_unlock" }));

    private void OnDebugPopupRate() => Leave(PopupManager.Instance.OnPopupRate);

    private void OnDebugPin() => Leave(PinSystem.Instance.SwitchTestPin);

    private static void Leave(Action next)
    {
        // Closing comes first, so that what next opens isn't met by the closing of the debugger.
        Debugger.Instance.OnCloseDebug();
        next();
    }
}
