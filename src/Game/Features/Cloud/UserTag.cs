/*
 * Plain values that describe a player's origin and kind, with enum members numbered explicitly so
 * that reordering them changes no number.
 */
namespace Gridhold;

/// <summary>What analytics knows a player by.</summary>
public sealed class UserTag
{
    public bool isPayUser;
    public UserAcquisitionType userAcquisition;
    public string? installSource;
    public AeoType aeoType;
    public bool isDebugUser;
}

public enum UserAcquisitionType
{
    None = 0,
    Ogranic = 1,
    AD = 2,
}

public enum AeoType
{
    None = 0,
    IAP = 1,
    AD = 2,
    Custom = 3,
}
