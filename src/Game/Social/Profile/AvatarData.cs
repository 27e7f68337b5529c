/*
 * Describes avatars and loads the rows of "all_avatar" into a dictionary keyed by avatarName,
 * which AvatarSystem and ProfileSystem read.
 */
namespace Gridhold;

/// <summary>A face: the player's own choice, or someone of the stories.</summary>
public sealed class AvatarData
{
    [SpriteRef("icon_")]
    public string avatarName = "";

    [TextRef]
    public string displayNameKey = "";

    [TextRef]
    public string displaySpecies = "";

    [TextRef]
    public string displayBorn = "";

    /// <summary>
    /// Only Player rows are unlocked by AvatarSystem; ProfileSystem replaces a chosen avatar of
    /// another type with its default.
    /// </summary>
    public AvatarType avatarType;
    public bool isDefault;
}

public enum AvatarType
{
    Player = 0,
    Friend = 1,
    NPC = 2,
    Enemy = 3,
}

/// <summary>The data asset "all_avatar".</summary>
public sealed class AvatarDataCollection
{
    public List<AvatarData> listAvatarData = [];
}

public sealed class AllAvatar
{
    public Dictionary<string, AvatarData> dictAvatarData = [];

    /// <summary>
    /// The dictionary stays empty until the load has finished.
    /// </summary>
    public async Task Init() =>
        dictAvatarData = await DataCollection.Load<AvatarDataCollection, string, AvatarData>("all_avatar", all => all.listAvatarData, row => row.avatarName);
}
