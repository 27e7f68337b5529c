namespace Gridhold;

/// <summary>A milestone that has just been taken.</summary>
public sealed class TalentRewardViewArgs
{
    /// <summary>The next rank.</summary>
    public bool isUp;

    public bool isSkill;
    public string rewardName = "";
    public string rewardDisplayName = "";
    public string rewardDetail = "";
    public string currentName = "";
    public string nextName = "";
    public Rarity rarity;

    /// <summary>For each talent all it gives, before and after.</summary>
    public List<(float Old, float New)> listAttrValue = [];
}
