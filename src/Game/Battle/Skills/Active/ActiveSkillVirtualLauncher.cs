/*
 * Keeps one scene object per skill name for launches to start from. SetVirtualLauncher creates it
 * on first use and, for the two skills from outside, picks a side again at each cast. CleanUp
 * destroys the objects and has to run before this manager is dropped, or they would stay in the
 * scene.
 */
namespace Gridhold;

/// <summary>The unseen points that the base's skills fire from. Two of them come from off the field, left or right.</summary>
public sealed class ActiveSkillVirtualLauncher
{
    private static readonly Vector2 side = new(12f, 10f);

    private readonly Dictionary<string, SceneObject> dictVirtualLauncher = [];

    public void SetVirtualLauncher(string activeSkillName)
    {
        if (!dictVirtualLauncher.ContainsKey(activeSkillName))
        {
            dictVirtualLauncher.Add(activeSkillName, new SceneObject("virtual launcher_" + activeSkillName));
        }
        SetVirtualLauncherTransform(activeSkillName);
    }

    public SceneObject SetVirtualLauncherTransform(string activeSkillName)
    {
        // The name must have been added already, or the lookup throws. Skills that don't come from
        // outside leave the position alone.
        SceneObject launcher = dictVirtualLauncher[activeSkillName];
        if (IsFromOutside(activeSkillName)) launcher.Position = SidePoint();
        return launcher;
    }

    public SceneObject? GetVirtualLauncher(string activeSkillName)
    {
        if (dictVirtualLauncher.TryGetValue(activeSkillName, out SceneObject? launcher)) return launcher;
        Log.Error($"ActiveSkillVirtualLauncher: {activeSkillName} not found");
        return null;
    }

    /// <summary>
    /// Gives a usable point in each case: the origin for an unknown name, and for a launcher
    /// already destroyed a new side point or the origin.
    /// </summary>
    public Vector2 GetVirtualLaunchPoint(string activeSkillName)
    {
        if (GetVirtualLauncher(activeSkillName) is not { } launcher) return Vector2.Zero;
        if (Alive(launcher)) return launcher.Position;
        return IsFromOutside(activeSkillName) ? SidePoint() : Vector2.Zero;
    }

    public void OnSuccessLaunch(string activeSkillName, int launchIndex, string vfxLaunch, string sfxLaunch) =>
        AudioControl.Instance.PlaySFX(sfxLaunch, 1f);

    public void CleanUp()
    {
        foreach (SceneObject launcher in dictVirtualLauncher.Values) launcher.Destroy();
        dictVirtualLauncher.Clear();
    }

    private static bool IsFromOutside(string activeSkillName) => activeSkillName is "active_skill_base_01_01" or "active_skill_base_02_01";

    /// <summary>
    /// Even chance of (12, 10) or (-12, 10).
    /// </summary>
    private static Vector2 SidePoint() => Rng.Rules.Value() < 0.5f ? side : new Vector2(-side.X, side.Y);
}
