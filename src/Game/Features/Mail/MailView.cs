/*
 * Rebuilds the whole list on each Init: old slots go, then each mail gets a clone in the order
 * given, which MailSystem has sorted.
 */
namespace Gridhold;

/// <summary>The list of mails.</summary>
public sealed class MailView : Component
{
    [Authored] private readonly MailSlot slotTemplate = null!;
    [Authored] private readonly SceneObject container = null!;
    [Authored] private readonly SceneObject objEmpty = null!;

    public void Init(List<MailArgs> list)
    {
        container.DestroyChildren();
        objEmpty.Active = list.Count == 0;
        foreach (MailArgs mail in list) slotTemplate.Clone(container).Init(mail);
    }
}
