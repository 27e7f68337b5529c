namespace Gridhold;

/// <summary>The dungeons.</summary>
public sealed class DungeonSystem : Singleton<DungeonSystem>
{
    public void Init() { }

    public void Open(int tabIndex) => TipManager.Instance.OnTip(LocalizationUtility.GetLocalization("generic/coming_soon"));

    public List<RewardArgs> GetDungeonReward(string dungeonName, int dungeonLevel) => [];

    public void OnPassDungeon() { }
}
