namespace Gridhold;

/// <summary>The skills that are fitted and those in store. The game has no use for it yet.</summary>
public sealed class PopupActiveSkill : PopupBase
{
    [Authored]
    public SceneObject equipedContent = null!;

    [Authored]
    public SceneObject storageContent = null!;

    [Authored]
    public SceneObject slotTemplate = null!;

    public PopupActiveSkillArgs? popupActiveSkillArgs;

    public override void OnOpen<T>(T args)
    {
        base.OnOpen(args);
        popupActiveSkillArgs = args as PopupActiveSkillArgs;
        storageContent.DestroyChildren();
    }
}

public sealed class PopupActiveSkillArgs : PopupArgs;
