namespace Gridhold;

/// <summary>The publisher's words for where something happens.</summary>
public enum HVCString
{
    main = 0,
    lvRevive_coin = 1,
    lvRevive_free = 2,
    lvRevive_video = 3,
    lvFailed_outLife = 4,
    storeNode_store = 5,
    storeNode_other = 6,
}
