/*
 * Tells UITip how to show a UITipArgs, if at all.
 */
namespace Gridhold;

public enum TipType
{
    Text,
    Unlock,
    Reward,
    HubText,
    PowerChange,
    TokenInfo,
}
