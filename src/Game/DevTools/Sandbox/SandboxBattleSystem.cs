namespace Gridhold;

/// <summary>The test battle of sandbox builds.</summary>
public sealed class SandboxBattleSystem : Singleton<SandboxBattleSystem>
{
    public void Init() { }

    public void OnSandboxBattleStart() { }

    public void OnSandboxBattleEnd() => Game.Instance.OnDebugBattleExit();
}
