namespace Gridhold.PublisherSdk;

/// <summary>One taking of an item, from the player's tap to the answer.</summary>
internal sealed partial class HVOPSClick(HVOPSItem item, HVOPSItemModel model, HelvoSDK host, onStrCallback? callback)
{
    private onStrCallback? callback = callback;

    /// <returns>False when nothing has begun and no answer will come.</returns>
    public bool Run(object[] args)
    {
        switch (model.Style)
        {
            case HVCOPSStyle.opsEvent or HVCOPSStyle.proContrastive:
                Count();
                Succeed();
                return true;
            case HVCOPSStyle.loadAds:
                LoadAds();
                return true;
            case HVCOPSStyle.video:
                PlayVideo();
                return true;
            case HVCOPSStyle.ngs:
                PlayInterstitial();
                return true;
            case HVCOPSStyle.banner:
                ShowBanner(args);
                return true;
            case HVCOPSStyle.native:
                ShowNative(args);
                return true;
            case HVCOPSStyle.inApp or HVCOPSStyle.inAppUnConsume or HVCOPSStyle.subscription:
                return Buy();
            case HVCOPSStyle.loadRuReview:
                HVUInvoke.Instance._IapLoadReview();
                Count();
                Succeed();
                return true;
            case HVCOPSStyle.rateInGame:
                Rate(HelvoSDK.OPRateInGame());
                return true;
            case HVCOPSStyle.rateGame:
                Rate(HelvoSDK.OPRate());
                return true;
            case HVCOPSStyle.selfPromtion:
                return OpenLink();
            case HVCOPSStyle.giftCode:
                RedeemGiftCode();
                return true;
            default:
                return false;
        }
    }

    /// <summary>Counts towards the most that the place allows in a day.</summary>
    private void Count() => HVOPersona.Instance.SetClickByNode(item.m_Node);

    private void Succeed()
    {
        Book();
        Answer(HVResultAdType.success);
    }

    /// <summary>Reports the success, and counts it for the item's group.</summary>
    private void Book()
    {
        HVDEvent.Instance.onOpsSuccess(model.ID, model.ACTION, item.m_Node, item.m_OpsNodeParams, item.ExtraSets);
        HVOPSLoopType.Instance.Complete(model);
    }

    private void Answer(HVResultAdType result) => Answer(result.ToString());

    /// <summary>The caller hears one answer, whatever comes later.</summary>
    private void Answer(string result)
    {
        HVLog.Log_Strategy(model.ID, ": ", result);
        onStrCallback? caller = callback;
        callback = null;
        caller?.Invoke(result);
    }
}
