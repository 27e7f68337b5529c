namespace Gridhold;

/// <summary>
/// Offers that the player's deeds set off. The game doesn't make any for now: nobody calls <see cref="Begin"/>, so nothing
/// listens, nothing pops up and nothing can be bought.
/// </summary>
public sealed partial class PromoSystem : Singleton<PromoSystem>
{
    /// <summary>The live promotions of each type, in the order in which they began.</summary>
    private readonly Dictionary<PromoType, List<string>> dictPromo = Enum.GetValues<PromoType>().ToDictionary(static type => type, static _ => new List<string>());

    /// <summary>What waits to be shown by itself.</summary>
    private readonly Dictionary<PromoType, List<string>> dictBatchPromo = [];

    private readonly HashSet<string> listRemovePromo = [];

    private UserPromo userPromo = null!;

    private static long Now => TimeManager.Instance.GetCurrentTimeSpan();

    public void Init() { }

    /// <summary>Takes up what ran when the game ended, and listens from now on.</summary>
    public void Begin()
    {
        userPromo = GameData.userData.userPromo;
        foreach ((string name, PromoData row) in GameData.allPromo.dictPromoData)
        {
            if (userPromo.dictPromo.GetValueOrDefault(name) is { } promo) promo.endTime = new Term(name, row.duration == -1 ? Day : row.duration * Hour).Fit(promo.endTime);
            if (CheckCanBuy(name)) dictPromo[row.promoType].Add(name);
            if (userPromo.dictPromo.ContainsKey(name) && row.prevRemovePromoName.Length > 0) listRemovePromo.Add(row.prevRemovePromoName);
        }
        SetLateGoods();
        EventManager.StartListening<UIPromoArgs>(EventNamePromo.EVENT_PROMO_ACTION, OnAction);
    }

    public Dictionary<PromoType, List<string>> GetUnlockPromoName() => dictPromo;

    public List<PromoType> GetBatchPromoData() => [.. dictBatchPromo.Where(static batch => batch.Value.Count > 0).Select(static batch => batch.Key)];

    public void OnAddBatchPromo(PromoType type, string promoName)
    {
        if (!dictBatchPromo.TryGetValue(type, out List<string>? batch)) dictBatchPromo[type] = batch = [];
        if (!batch.Contains(promoName)) batch.Add(promoName);
    }

    /// <summary>Shows what waits, once.</summary>
    public void OnBatchPopupPromo(PromoType type)
    {
        if (dictBatchPromo.GetValueOrDefault(type) is not { Count: > 0 } batch) return;
        OnPopupPromo(type, batch[0]);
        foreach (string name in batch) userPromo.dictPromo[name].popupCount++;
        dictBatchPromo.Remove(type);
        ActionArgs.Raise(ActionType.UpdatePromo);
    }

    /// <param name="promoName">What to show first; empty for any.</param>
    public void OnPopupPromo(PromoType type, string promoName)
    {
        List<string> live = dictPromo[type];
        if (live.Count == 0) return;
        PopupManager.Instance.OnPopup(new PopupPromoArgs
        {
            target = type == PromoType.Endless ? "popup_promo_endless" : "popup_promo_common",
            promoNameList = live,
            currentOpenName = promoName,
        });
    }
}
