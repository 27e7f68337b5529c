namespace Gridhold;

/// <summary>New enemies, at the edge of the fight. Each can be read about once; the fight goes on meanwhile.</summary>
public sealed class PopupBattleBio : PopupBase
{
    [Authored] private readonly SceneObject content = null!;
    [Authored] private readonly BattleBioItem itemTemplate = null!;

    private int count;

    public override void OnOpen<T>(T args)
    {
        base.OnOpen(args);
        count = 0;
        content.DestroyChildren();
        if (args is not PopupBattleBioArgs bio) return;
        foreach (string name in bio.listBioName)
        {
            itemTemplate.Clone(content).OnInit(name, OnClick);
            count++;
        }
    }

    private void OnClick(string name)
    {
        if (content.GetComponentsInChildren<BattleBioItem>().FirstOrDefault(item => item.GetName() == name) is { } read)
        {
            read.Object.Destroy();
            count--;
        }
        if (count < 1) OnClose();
    }
}
