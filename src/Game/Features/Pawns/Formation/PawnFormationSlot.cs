/*
 * Shows one place as free, filled or waiting, and passes its clicks to PawnBattleSystem with the
 * index from Init. Init also clears the waiting mark, so OnEquiping has to come after it.
 */
namespace Gridhold;

/// <summary>One place of a formation.</summary>
public sealed class PawnFormationSlot : Component
{
    [Authored] private readonly SceneObject objEmpty = null!;
    [Authored] private readonly SceneObject objFilled = null!;
    [Authored] private readonly Image imgIcon = null!;

    /// <summary>The place waits for a pawn.</summary>
    [Authored] private readonly SceneObject objEquiping = null!;

    private bool canClick;
    private int slotIndex;

    public void Init(string pawnName, int index, bool canClick, bool showIcon)
    {
        objEquiping.Active = false;
        slotIndex = index;
        this.canClick = canClick;
        if (GetComponent<Graphic>() is { } touched) touched.Enabled = canClick;
        // With canClick and showIcon both false, as for the enemy's team, neither object shows and
        // the slot only lends its position.
        objEmpty.Active = pawnName.Length == 0 && canClick;
        objFilled.Active = pawnName.Length > 0 && showIcon;
        // Asks for an icon only if one is seen, so an empty name is never looked up.
        if (objFilled.Active) GameAssetsManager.Instance.AssignIcon(pawnName, imgIcon);
    }

    public void OnEquiping(bool isSelected) => objEquiping.Active = isSelected;

    private void OnClick()
    {
        if (canClick) PawnBattleSystem.Instance.OnClickFomationSlot(slotIndex);
    }
}
