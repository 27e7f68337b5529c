/*
 * Shows one unit's icon and hands a click to BioSystem and to the owner's callback.
 */
namespace Gridhold;

/// <summary>An enemy met for the first time.</summary>
public sealed class BattleBioItem : Component
{
    [Authored] private readonly Image icon = null!;

    private Action<string>? onClick;
    private string unitName = "";

    public void OnInit(string name, Action<string> onClick)
    {
        (unitName, this.onClick) = (name, onClick);
        GameAssetsManager.Instance.AssignIcon(name, icon);
    }

    public string GetName() => unitName;

    private void OnClick()
    {
        BioSystem.Instance.OnClickPopupItem(unitName);
        // Comes last, because PopupBattleBio destroys this item in its callback.
        onClick?.Invoke(unitName);
    }
}
