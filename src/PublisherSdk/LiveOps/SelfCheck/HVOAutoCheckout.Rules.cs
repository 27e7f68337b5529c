/*
 * Finds faults in event rules, level entries and push notifications, again as messages that Check
 * collects for StartCheckout. Much of a rule's check depends on its type and platform, which
 * decide whether its texts are read as conditions on the player's record or as free event
 * parameters. The shared helpers ConditionFaults and ParameterFaults do that reading.
 */
namespace Gridhold.PublisherSdk;

/// <summary>Rules for events, levels and notifications.</summary>
public sealed partial class HVOAutoCheckout
{
    private static IEnumerable<string> RuleFaults(HVOAdjustModel rule)
    {
        if (rule.ID.Length == 0) yield return "it has no id";
        if (rule.TYPE is not (HVOPSEvent.TYPE_USER or HVOPSEvent.TYPE_EVENT)) yield return $"there is no type {rule.TYPE}";
        if (!IsOnOrOff(rule.ONCE)) yield return $"{rule.ONCE} is neither {StrategyTexts.On} nor {StrategyTexts.Off}";
        // Values of an event may have any name, so only their form is checked; for other types,
        // unknown ones included, each key must be a field of the player's record.
        foreach (string fault in rule.TYPE == HVOPSEvent.TYPE_EVENT ? ParameterFaults(rule.CONDITION) : ConditionFaults(rule.CONDITION)) yield return fault;

        bool isOwn = rule.PLATFORM == HVOPSEvent.PLATFORM_HELVOSDK;
        // Only the SDK's own platform goes without a token, so an unknown platform with a blank
        // one gets two messages.
        if (!isOwn && rule.TOKEN.Trim().Length == 0) yield return "it has no token to send";
        switch (rule.PLATFORM)
        {
            case HVOPSEvent.PLATFORM_ADJUST or HVOPSEvent.PLATFORM_FIREBASE:
                if (rule.ACTION.Length > 0) yield return $"{rule.PLATFORM} takes no action";
                break;
            case HVOPSEvent.PLATFORM_ADJUST_PARAMS or HVOPSEvent.PLATFORM_HELVOSDK:
                if (!isOwn && rule.ACTION.Trim().Length == 0) yield return $"{rule.PLATFORM} needs an action";
                // The SDK's own action names fields of the player's record, while the other
                // platform's action holds parameters with free names.
                foreach (string fault in isOwn ? ConditionFaults(rule.ACTION) : ParameterFaults(rule.ACTION)) yield return fault;
                break;
            default:
                yield return $"there is no platform {rule.PLATFORM}";
                break;
        }
    }

    private static IEnumerable<string> LevelFaults(HVOLvModel level)
    {
        // One part that isn't a whole number condemns the list, and the message quotes all of it.
        if (!level.LVSUFFIX.Split(StrategyTexts.ListSeparator).All(HVUtil.IsInt)) yield return $"{level.LVSUFFIX} are no digits";
        foreach (string fault in ConditionFaults(level.CONDITION)) yield return fault;
        if (!HVUtil.IsInt(level.MODE)) yield return $"{level.MODE} is no mode";
    }

    private static IEnumerable<string> PushFaults(HVOPSPushModel push)
    {
        if (push.NODE.Length == 0) yield return "it has no name";
        if (push.ID < 1) yield return $"the id {push.ID} isn't above 0";
        if (push.GROUP.Length == 0) yield return "it has no group";
        if (!IsOnOrOff(push.LOOP)) yield return $"{push.LOOP} is neither {StrategyTexts.On} nor {StrategyTexts.Off}";
        foreach (string info in (string[])[push.INFO, push.INFO_cn, push.INFO_de, push.INFO_it, push.INFO_ru, push.INFO_tc])
        {
            if (!HVOPush.IsPushInfo(info)) yield return $"{info} lacks the title or the text";
        }
    }
}
