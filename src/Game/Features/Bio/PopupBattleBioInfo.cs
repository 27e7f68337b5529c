namespace Gridhold;

/// <summary>The card of a unit, and the gears that help against it. A battle behind it stands still.</summary>
public sealed class PopupBattleBioInfo : PopupBase
{
    [Authored] private readonly HandbookInfo handbookInfo = null!;
    [Authored] private readonly SceneObject objHelp = null!;
    [Authored] private readonly SceneObject containerGear = null!;
    [Authored] private readonly GearViewSlot gearTemplate = null!;

    public override void OnOpen<T>(T args)
    {
        base.OnOpen(args);
        if (Game.Instance.CurrentState == GameStates.Battle) BattleHalt.Begin(this);
        if (args is not PopupBattleBioInfoArgs info) return;
        handbookInfo.Init(info.unitArgs);
        containerGear.DestroyChildren();
        foreach (string gearName in info.unitArgs.recommendedGearNameList) gearTemplate.Clone(containerGear).Init(gearName);
        objHelp.Active = info.unitArgs.recommendedGearNameList.Count > 0;
    }

    public override void OnClose()
    {
        BattleHalt.End(this);
        base.OnClose();
    }
}
