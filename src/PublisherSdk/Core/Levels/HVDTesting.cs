namespace Gridhold.PublisherSdk;

/// <summary>
/// Draws whether a player tries another set of levels or stays with the game's own. The choice falls at the set's first level
/// and holds until the player is there again.
/// </summary>
public sealed class HVDTesting : SdkService<HVDTesting>
{
    public const string LOCAL = "local", UNDIFIND = "undefined";

    private const string CHOICE = "HVDTesting_level_set";

    private ABLevels? levels;
    private bool isTest;

    /// <summary>For trying it out: every draw joins.</summary>
    public void SetTest(bool test) => isTest = test;

    /// <summary>Loads the sets, if there are any.</summary>
    public void getLocalABLevel() => levels = Assets.Exists<ABLevels>("ab_levels") ? Assets.Get<ABLevels>("ab_levels") : levels;

    public void Use(ABLevels sets) => levels = sets;

    public ABlevelObject getABTestLevel(int curLevel)
    {
        if (levels is null) getLocalABLevel();
        if (levels is null) return new ABlevelObject(LOCAL);
        if (levels.ABLevel.Find(set => Start(set) == curLevel) is { } begun)
        {
            return Choose(isTest || HVUtil.GetRandomRange(1, 100) > 50 ? begun.ID : LOCAL);
        }
        string chosen = Prefs.GetString(CHOICE, LOCAL);
        if (chosen == LOCAL) return new ABlevelObject(LOCAL);
        return levels.ABLevel.Find(set => set.ID == chosen) is { } joined ? new ABlevelObject(chosen, curLevel - Start(joined)) : Choose(UNDIFIND);
    }

    public ABlevelObject resetABTestLevel() => Choose(LOCAL);

    private static int Start(ABLevel set) => (int)HVUtil.ParseFloat(set.START);

    private static ABlevelObject Choose(string id)
    {
        Prefs.SetString(CHOICE, id);
        return new ABlevelObject(id);
    }
}
