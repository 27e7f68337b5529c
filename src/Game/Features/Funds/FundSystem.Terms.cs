namespace Gridhold;

/// <summary>What a wrong clock has done to the funds is undone when it is right again.</summary>
public sealed partial class FundSystem
{
    private const int LONGEST = (WINDOW_DAYS * Day) + MIN_WINDOW;

    private void FitEnds()
    {
        foreach ((string name, UserFundData fund) in userFund.dictFund.ToArray())
        {
            Term term = TermOf(name);
            fund.endTime = term.Fit(fund.endTime);
            if (term.TakeBack<PastFund>(fund.endTime) is not { fund: { } past } back) continue;
            term.Keep(fund.endTime, Pack(name, fund));
            userFund.dictFund[name] = past;
            GameData.userData.userTavern.fundSummonCount = back.summonCount;
            // A pass that was bought meanwhile is good for it, unless its own run is over.
            bool hasPass = back.hasPass || (IsFundVIP(name) && fund.endTime > TimeManager.Instance.GetCurrentTimeSpan());
            GameData.userData.userItem.userItemDict[GetPass(name)] = hasPass ? 1 : 0;
            GameData.OnSave();
        }
    }

    private static Term TermOf(string fundName) => new(fundName, LONGEST);

    private PastFund Pack(string name, UserFundData fund) =>
        new() { fund = fund, hasPass = IsFundVIP(name), summonCount = GameData.userData.userTavern.fundSummonCount };
}
