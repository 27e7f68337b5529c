using System.Collections;

namespace Gridhold.PublisherSdk;

/// <summary>The strategy document: what is offered where, to whom and when. Its entries hold texts; who uses them reads them.</summary>
public sealed class HVOPStrategyModel
{
    public List<HVOTokenList> TOKENLIST = [];
    public List<HVOIapModel> IAPLIST = [];
    public List<HVOPSPushModel> PUSHLIST = [];
    public List<HVOLvModel> LVLIST = [];
    public List<HVOAdjustModel> EVENTLIST = [];
    public List<HVOTestListModel> TESTLIST = [];
    public List<HVOPSItemModel> OPSITEMLIST = [];
    public List<HVOPSNodeModel> OPSNODE = [];
    public List<HVOPSVersionModel> VERSION = [];
    public List<HVOPSAdjustModel> AJLIST = [];

    internal void DropEmptyEntries()
    {
        foreach (IList list in (IList[])[TOKENLIST, IAPLIST, PUSHLIST, LVLIST, EVENTLIST, TESTLIST, OPSITEMLIST, OPSNODE, VERSION, AJLIST])
        {
            while (list.Contains(null)) list.Remove(null);
        }
    }
}
