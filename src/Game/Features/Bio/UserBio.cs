namespace Gridhold;

public sealed class UserBio
{
    /// <summary>The codex state of each unit; -1 is new and not yet seen.</summary>
    public Dictionary<string, int> dictBioData = null!;

    public void InitData() => dictBioData = [];
}
