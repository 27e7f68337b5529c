namespace Gridhold.PublisherSdk;

/// <summary>All invitations that friends have followed, as the device keeps them.</summary>
public sealed class HVStorageUsersList
{
    public List<HVStorageUsers> list = [];
}
