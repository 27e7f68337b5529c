namespace Gridhold;

/// <summary>The one gear of the sandbox, in the middle of the field.</summary>
public sealed class SandboxBattleView : Component
{
    private SceneObject? gearObj;
    private Template? brickTemplate;

    /// <summary>None before a gear is picked, and while only units fight.</summary>
    private BattleBrickObject? Gear =>
        Alive(gearObj) && gearObj.GetComponent<BattleBrickObject>() is { battleBrickView: not null } brick ? brick : null;

    public async void Init() => brickTemplate = await GameAssets.GetPrefabAsync("battle_brick");

    public void Create()
    {
        Clear();
        gearObj = brickTemplate!.Instantiate(Object);
        gearObj.Position = Vector2.Zero;
    }

    public void Clear()
    {
        // A gear takes what it gave the ship with it.
        if (Gear is { } gear) gear.OnKill();
        else if (Alive(gearObj)) gearObj.Destroy();
        gearObj = null;
    }

    public void CreateGear(string gearName)
    {
        // The last gear's helpers go with it.
        BattleSummonManage.Instance.OnCleanUpSummon();
        BattleSummonManage.Instance.OnBattleStart();
        bool isBranch = gearName.Contains("_5_", StringComparison.Ordinal);
        gearObj!.GetComponent<BattleBrickObject>()!.InitDebug(new BattleBrickArgs
        {
            gearName = gearName,
            level = isBranch ? 5 : 1,
            gearType = isBranch ? GearType.GearBranch : GearType.Gear,
        });
    }

    /// <summary>Lets the gear begin anew with the skills as they are now.</summary>
    public void SelectSkill()
    {
        if (Gear is not { } gear) return;
        gear.PreInitData();
        gear.ResetGear();
    }
}
