/*
 * Finds the first entry that lists the level's last digit and whose condition holds, and returns
 * its mode, or 1 when there is none.
 */
using System.Globalization;

namespace Gridhold.PublisherSdk;

/// <summary>Chooses between the modes of a level by the last digit of its number.</summary>
public sealed class HVOPSLvList : SdkService<HVOPSLvList>
{
    private const int Ordinary = 1;

    public int GetLvSuffix(int lv)
    {
        HVLog.SetStartDynamicLevel(true);
        // Level 27 gives "7" and level 30 gives "0", compared as text with the entry's list.
        string digit = (lv % 10).ToString(CultureInfo.InvariantCulture);
        HVOLvModel? found = HVOPStrategy.Instance.GetLvList().Find(entry =>
            entry.LVSUFFIX.Split(StrategyTexts.ListSeparator).Contains(digit) && HVOPSCondition.Instance.AnalyzingCondition(entry.CONDITION));
        int mode = found is null ? Ordinary : HVUtil.ParseInt(found.MODE);
        HVLog.Log_DynamicLevel(1, $"Level {lv} has the mode {mode}");
        HVLog.SetStartDynamicLevel(false);
        return mode;
    }
}
