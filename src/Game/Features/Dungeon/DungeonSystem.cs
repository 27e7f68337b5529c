namespace Gridhold;

/// <summary>The dungeons.</summary>
public sealed class DungeonSystem : Singleton<DungeonSystem>
{
    public void Init() { }

    public void Open(int tabIndex) => TipManager.Instance.OnComingSoon();

    public List<RewardArgs> GetDungeonReward(string dungeonName, int dungeonLevel) => [];

    public void OnPassDungeon() { }
}
