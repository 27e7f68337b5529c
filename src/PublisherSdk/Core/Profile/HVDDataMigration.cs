namespace Gridhold.PublisherSdk;

/// <summary>Brings an older record of the player up to date. No version has needed a change so far.</summary>
public sealed class HVDDataMigration : SdkService<HVDDataMigration>
{
    private const int DATA_VERSION = 4;

    public void StartDataMigration()
    {
        HVDUserData data = HVDUserData.GetInstance();
        data.m_EventVersion = Math.Max(data.m_EventVersion, DATA_VERSION);
    }
}
