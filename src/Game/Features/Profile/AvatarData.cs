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

    public async Task Init() =>
        dictAvatarData = await DataCollection.Load<AvatarDataCollection, string, AvatarData>("all_avatar", all => all.listAvatarData, row => row.avatarName);

    /// <summary>The row of a face; an unknown one looks like the first.</summary>
    public AvatarData GetAvatar(string? avatarName) =>
        dictAvatarData.TryGetValue(avatarName ?? "", out AvatarData? row) ? row : dictAvatarData[ProfileSystem.DEFAULT_AVATAR];

    public List<AvatarData> GetPlayerAvatarList() => [.. dictAvatarData.Values.Where(static row => row.avatarType == AvatarType.Player)];

    public List<string> GetPlayerAvatarNameList() => GetPlayerAvatarList().ConvertAll(static row => row.avatarName);

    /// <summary>The face of a made-up player. New avatars belong at the end of the table, or the others change faces.</summary>
    public string GetRandomPlayerAvatarName(int seed)
    {
        List<string> names = GetPlayerAvatarNameList();
        return names[new SeededRandom(seed).Next(0, names.Count)];
    }
}
