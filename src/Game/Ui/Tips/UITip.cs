namespace Gridhold;

/// <summary>Shows tips above everything: texts that rise and fade, and notes of unlocked things that come down from the top.</summary>
public sealed class UITip : Component
{
    public int maxTip = 1;

    private readonly List<TipView> listTip = [];

    [Authored] private readonly TipView tipTemplate = null!;
    [Authored] private readonly SceneObject containerTip = null!;
    [Authored] private readonly TipUnlockView tipUnlockTemplate = null!;
    [Authored] private readonly SceneObject containerTipUnlock = null!;

    protected override void OnCreate() => EventManager.StartListening<UITipArgs>(EventNameTip.EVENT_TIP_ON_UI, OnTip);

    private void OnTip(UITipArgs args)
    {
        if (args.tipType == TipType.Text) ShowText(args.textTip ?? "");
        else if (args.tipType == TipType.Unlock) tipUnlockTemplate.Clone(containerTipUnlock).Init(args.textTip ?? "");
    }

    /// <summary>With as many on the screen as there may be, the oldest starts over with the new text.</summary>
    private void ShowText(string text)
    {
        TipView tip;
        if (listTip.Count < maxTip) tip = tipTemplate.Clone(containerTip);
        else
        {
            tip = listTip[0];
            listTip.RemoveAt(0);
        }
        listTip.Add(tip);
        tip.Object.Active = true;
        tip.Init(text);
    }
}
