namespace Gridhold;

/// <summary>The dungeons.</summary>
public sealed class DungeonSystem : Singleton<DungeonSystem>
{
    public void Init() { }

    /// <summary>Ends when the page is there, so that another can open above it.</summary>
    public Task Open(int tabIndex)
    {
        TipManager.Instance.OnComingSoon();
        return Task.CompletedTask;
    }

    public void CloseUI() => EventManager.TriggerEvent(EventNameDungeon.EVENT_ON_DUNGEON_CLOSE_UI);

    public List<RewardArgs> GetDungeonReward(string dungeonName, int dungeonLevel) => [];

    public void OnPassDungeon() { }
}
