using Newtonsoft.Json;

namespace Gridhold.PublisherSdk;

/// <summary>Something that can be shown: an ad, an offer, a question. The times of its group say when.</summary>
public sealed class HVOPSItemModel
{
    private const int Unlimited = 99999999;

    /// <summary>The node it was last chosen for.</summary>
    public string NODE = "";

    public string ID = "", TAG = "", CONDITION = "";

    /// <summary>A name of <see cref="HVCOPSStyle"/>.</summary>
    public string ACTION = "";

    public string PRICE = "", INFO = "", ITEM = "";

    /// <summary>Items of a group share their times. Without a group an item is never offered.</summary>
    public string GROUP = "";

    public string OPS_OPEN_TIME = "", OPS_CLOSE_TIME = "", OPS_DURATION = "", LOOP_CD = "";
    public string IS_LOOP = "", IS_CLOSE_BY_ACTION = "", IS_FILTER = "";
    public string TIMES_ACTION = "", TIMES_SHOW = "", TIME_ZONE = "";

    /// <summary>What it does, or none when the document names no style.</summary>
    [JsonIgnore] public HVCOPSStyle? Style => Enum.IsDefined(typeof(HVCOPSStyle), ACTION) ? Enum.Parse<HVCOPSStyle>(ACTION) : null;

    public bool IsLocalZone() => TIME_ZONE != StrategyTexts.Utc;

    /// <summary>The group begins again after its end.</summary>
    public bool IsLoop() => IS_LOOP != StrategyTexts.Off;

    /// <summary>Once taken often enough it isn't offered any more; otherwise it is, and does nothing.</summary>
    public bool IsCloseByAction() => IS_CLOSE_BY_ACTION != StrategyTexts.Off;

    /// <summary>While another item of the group has its turn, this one waits.</summary>
    public bool IsFilter() => IS_FILTER != StrategyTexts.Off;

    public int TimesAction() => Count(TIMES_ACTION);

    public int TimesShow() => Count(TIMES_SHOW);

    /// <summary>Seconds that it is open.</summary>
    public long Ops_Duration() => Math.Abs((long)HVUtil.ParseInt(OPS_DURATION));

    /// <summary>Seconds that it rests afterwards.</summary>
    public long Loop_Cd() => Math.Abs((long)HVUtil.ParseInt(LOOP_CD));

    /// <summary>The time only begins to run when the game says so.</summary>
    public bool IsPauseDuration() => HVUtil.ParseInt(OPS_DURATION) < 0;

    public bool IsPauseLoopCD() => HVUtil.ParseInt(LOOP_CD) < 0;

    public Dictionary<string, string> GetItem() => HVUtil.ParseDic(ITEM);

    public Dictionary<string, string> GetInfo() => HVUtil.ParseDic(INFO);

    public Dictionary<string, string> GetTag() => HVUtil.ParseDic(TAG);

    private static int Count(string text) => text.Length == 0 ? Unlimited : HVUtil.ParseInt(text);
}
