/*
 * Carries out the styles that sell, rate, open a link or redeem a code. Run passes on the bool of
 * Buy and OpenLink, where false means that no answer will come; the other two always lead to
 * Answer or wait for the query's reply.
 */
using Newtonsoft.Json;

namespace Gridhold.PublisherSdk;

/// <summary>Purchases, ratings, links and gift codes.</summary>
internal sealed partial class HVOPSClick
{
    private const float GiftPatience = 15f;

    private bool Buy()
    {
        // Both refusals come before Count, so they don't use up the place's daily limit.
        if (HVUIAP.Instance.m_IsBuy) return false;
        if (HVOPStrategy.Instance.GetBuyID(model.ACTION, model.PRICE) is null)
        {
            HVLog.Log_Warning("There is no product for ", model.ACTION, " ", model.PRICE);
            return false;
        }
        (HVUIAP.Instance.m_IapNode, HVUIAP.Instance.m_IapId) = (model.NODE, model.ID);
        Count();
        // Written out before the purchase, because the model is shared and its NODE or ITEM may
        // change before the result arrives.
        string order = JsonConvert.SerializeObject(model);
        HelvoSDK.Buy(model.PRICE, model.ACTION, result =>
        {
            if (result == HVResultIapType.completed) HVUIAP.Instance.IapDone(order, item.m_OpsNodeParams, item.ExtraSets);
            Answer(result switch
            {
                HVResultIapType.completed => HVResultAdType.success,
                // It may still be paid, and is given then.
                HVResultIapType.pending => HVResultAdType.unknown,
                _ => HVResultAdType.fail,
            });
        }, order);
        return true;
    }

    /// <summary>
    /// Either outcome is counted and booked; isRated decides only the answer.
    /// </summary>
    private void Rate(bool isRated)
    {
        Count();
        Book();
        Answer(isRated ? HVResultAdType.success : HVResultAdType.fail);
    }

    private bool OpenLink()
    {
        Count();
        if (!model.GetInfo().TryGetValue("url", out string? link)) return false;
        HelvoSDK.OPOpenUrl(link);
        Succeed();
        return true;
    }

    private void RedeemGiftCode()
    {
        HVDUserData user = HVDUserData.GetInstance();
        if (user.m_GiftCode.Length == 0)
        {
            Answer(SdkTexts.None);
            return;
        }
        host.ShellAdLoading(true, false, null);
        Count();
        // Running out of patience only lifts the loading cover; the query goes on and its answer
        // still reaches the caller.
        Routine patience = host.StartRoutine(HVUtil.IE_DelayTimeFunc(GiftPatience, () => host.ShellAdLoading(false, false, null)));
        HelvoSDK.GameCodeQueryAndActivate(user.m_GiftCode, answer =>
        {
            patience.Stop();
            host.ShellAdLoading(false, false, null);
            // Cleared whatever the answer says, so another try needs the code set again.
            user.m_GiftCode = "";
            Answer(answer);
        });
    }
}
