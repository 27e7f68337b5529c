/*
 * Packs each kind of note into a UITipArgs and raises it as one shared event. The tipType tells
 * the listener which fields were filled; the others keep their defaults. UITip shows Text and
 * Unlock and passes over the other kinds.
 */
namespace Gridhold;

/// <summary>Short notes to the player. Texts come in the player's language.</summary>
public sealed class TipManager : Singleton<TipManager>
{
    public void Init() { }

    public void OnTip(string content) => Raise(new UITipArgs { tipType = TipType.Text, textTip = content });

    /// <summary>The answer to whatever the game announces and doesn't have yet.</summary>
    public void OnComingSoon() => OnTip(LocalizationUtility.GetLocalization("generic/coming_soon"));

    public void OnTipUnlock(string textContent) => Raise(new UITipArgs { tipType = TipType.Unlock, textTip = textContent });

    /// <summary>
    /// The record holds the caller's own list, so a later change to that list shows in the record
    /// too.
    /// </summary>
    public void OnTipReward(Vector2 pos, List<RewardArgs> listRewardArgs) =>
        Raise(new UITipArgs { tipType = TipType.Reward, posX = pos.X, posY = pos.Y, rewardArgs = listRewardArgs });

    public void OnTipHubText(Vector2 pos, string textContent) =>
        Raise(new UITipArgs { tipType = TipType.HubText, posX = pos.X, posY = pos.Y, textTip = textContent });

    /// <summary>
    /// Sends both numbers, not the difference: 120 to 135 raises a tip, 120 to 120 raises none.
    /// </summary>
    public void OnTipPowerChange(int numberOrigin, int numberResult)
    {
        if (numberOrigin == numberResult) return;
        Raise(new UITipArgs { tipType = TipType.PowerChange, numberOrigin = numberOrigin, numberResult = numberResult });
    }

    public void OnTipHubTokenInfo(Vector2 pos) => Raise(new UITipArgs { tipType = TipType.TokenInfo, posX = pos.X, posY = pos.Y });

    private static void Raise(UITipArgs args) => EventManager.TriggerEvent(EventNameTip.EVENT_TIP_ON_UI, args);
}
