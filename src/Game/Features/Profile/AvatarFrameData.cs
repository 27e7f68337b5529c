namespace Gridhold;

/// <summary>A frame around the avatar, with a bonus while it is worn.</summary>
public sealed class AvatarFrameData
{
    [SpriteRef("ui_")]
    public string avatarFrameName = "";

    [TextRef]
    public string unlockConditionDescription = "";

    public float gearAttackBonus;
    public int baseHealthBonus;
    public bool isDefault;
}

/// <summary>The data asset "all_avatar_frame".</summary>
public sealed class AvatarFrameDataCollection
{
    public List<AvatarFrameData> listAvatarFrameData = [];
}

public sealed class AllAvatarFrame
{
    public Dictionary<string, AvatarFrameData> dictAvatarFrameData = [];

    public async Task Init() =>
        dictAvatarFrameData = await DataCollection.Load<AvatarFrameDataCollection, string, AvatarFrameData>("all_avatar_frame", all => all.listAvatarFrameData, row => row.avatarFrameName);
}
