/*
 * Lists users whom HVDeepLink merges, without duplicates, into those already remembered.
 */
namespace Gridhold.PublisherSdk;

public sealed class HVDLGetTaskStatusConfig
{
    public List<string> cpt_users = [];
}
