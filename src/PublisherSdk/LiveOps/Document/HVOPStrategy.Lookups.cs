using System.Globalization;

namespace Gridhold.PublisherSdk;

/// <summary>What the rest of the SDK asks the document.</summary>
public sealed partial class HVOPStrategy
{
    public List<HVOTokenList> GetTokenList() => model.TOKENLIST;

    public List<HVOIapModel> GetIAPList() => model.IAPLIST;

    public List<HVOPSPushModel> GetPushList() => model.PUSHLIST;

    public List<HVOLvModel> GetLvList() => model.LVLIST;

    public List<HVOAdjustModel> GetEventList() => model.EVENTLIST;

    public List<HVOTestListModel> GetTestList() => model.TESTLIST;

    public List<HVOPSItemModel> GetItemList() => model.OPSITEMLIST;

    public List<HVOPSNodeModel> GetNode() => model.OPSNODE;

    public List<HVOPSAdjustModel> GetAdjustList() => model.AJLIST;

    public string GetVersion() => model.VERSION.FirstOrDefault()?.info ?? "";

    public string GetGameName() => model.VERSION.FirstOrDefault()?.gameName ?? "";

    public string GetAbbreviation() => model.VERSION.FirstOrDefault()?.abbreviation ?? "";

    public HVOPSNodeModel? GetOPSNodeByName(string node) => model.OPSNODE.Find(entry => entry.NODE == node);

    /// <summary>The first item with this id whose condition holds: several may share an id.</summary>
    public HVOPSItemModel? GetOPSItemByName(string? id)
    {
        if (string.IsNullOrEmpty(id)) return null;
        List<HVOPSItemModel> items = model.OPSITEMLIST.FindAll(item => item.ID == id);
        if (items.Count == 0) HVLog.Log_Warning("There is no live-ops item ", id);
        return items.Find(static item => HVOPSCondition.Instance.AnalyzingCondition(item.CONDITION));
    }

    /// <summary>The first item with this id, whatever its condition.</summary>
    public HVOPSItemModel? GetOPSItemByName_2(string? id) => string.IsNullOrEmpty(id) ? null : model.OPSITEMLIST.Find(item => item.ID == id);

    public HVOPSPushModel? GetPushModel(string? id) =>
        model.PUSHLIST.Find(push => push.ID.ToString(CultureInfo.InvariantCulture) == id);

    public string GetAdjustToken(string name) =>
        model.AJLIST.Where(entry => entry.NAME == name).Select(static entry => entry.TokenIn(Stores.Current)).FirstOrDefault(static token => token is not null) ?? "";

    /// <summary>All products with their kinds, as the native side wants to know them.</summary>
    public string GetIaps() =>
        string.Join(StrategyTexts.ListSeparator, model.IAPLIST.Select(static product => $"{product.IdIn(Stores.Current) ?? product.IOS}:{product.TYPE}"));

    public HVOIapModel? GetIapModel(string? productID) =>
        string.IsNullOrEmpty(productID) ? null : model.IAPLIST.Find(product => product.IdIn(Stores.Current) == productID);

    /// <summary>The store's name of the product of this kind and price. What lasts must be something that can be restored.</summary>
    public string? GetBuyID(string? type, string? price)
    {
        if (string.IsNullOrEmpty(type) || string.IsNullOrEmpty(price)) return null;
        bool isLasting = type != nameof(HVCOPSStyle.inApp);
        return model.IAPLIST
            .Where(product => product.TYPE == type && product.PRICE == price && !(isLasting && product.RESTORE_ITEM.Length == 0))
            .Select(static product => product.IdIn(Stores.Current))
            .FirstOrDefault(static id => id is not null);
    }
}
