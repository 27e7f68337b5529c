namespace Gridhold;

/// <summary>The data asset "UnitBossIntroInfo_SO": how bosses are announced.</summary>
public sealed class UnitBossIntroInfo_SO
{
    public List<BossIntroInfo> bossIntroInfos = [];
}

public sealed class BossIntroInfo
{
    /// <summary>The boss's unit name.</summary>
    [Ref(typeof(UnitArgs))]
    public string bossKey = "";

    /// <summary>The address of its picture.</summary>
    [SpriteRef]
    public string bossSprite = "";

    [SoundRef]
    public string sfx_intro_key = "";
}
