/*
 * Stores the player's name, avatar, frame and region. The strings can be null until
 * ProfileSystem.Init makes up a missing name and puts defaults in place of an unknown avatar or
 * frame.
 */
namespace Gridhold;

public sealed class UserProfile
{
    public string? userName;
    public string? userAvatar;
    public string? userFrame;
    public RegionType region;
}

/// <summary>
/// The explicit numbers keep each value the same if entries are reordered.
/// </summary>
public enum RegionType
{
    BRZ = 0,
    CHN = 1,
    CZE = 2,
    DEU = 3,
    ESP = 4,
    FRA = 5,
    GBR = 6,
    GRE = 7,
    IND = 8,
    ITA = 9,
    JPN = 10,
    KOR = 11,
    POL = 12,
    PRT = 13,
    ROU = 14,
    RSA = 15,
    RUS = 16,
    SWE = 17,
    THA = 18,
    TUR = 19,
    TWN = 20,
    UKR = 21,
    USA = 22,
}
