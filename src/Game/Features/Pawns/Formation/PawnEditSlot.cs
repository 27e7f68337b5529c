/*
 * Fills a candidate's card from a PawnEditArgs and reports clicks on it to PawnBattleSystem by the
 * index that Init stored. Init has to run before a click counts, since canClick starts out false.
 * OnEquiping and OnEquipingEnd start and stop a pulse on the card's own scale.
 */
namespace Gridhold;

/// <summary>The card of a pawn that could join the team.</summary>
public sealed class PawnEditSlot : Component
{
    [Authored] private readonly Image imgBg = null!;
    [Authored] private readonly Image imgIcon = null!;
    [Authored] private readonly Image imgPawnType = null!;
    [Authored] private readonly Label textLevel = null!;
    [Authored] private readonly SceneObject objSelected = null!;
    [Authored] private readonly GearStar gearStar = null!;

    private int slotIndex;
    private bool canClick;

    public void Init(PawnEditArgs args, int slotIndex)
    {
        OnEquipingEnd();
        canClick = true;
        this.slotIndex = slotIndex;
        Refresh(args.pawnName, args.level, args.star);
    }

    public void Refresh(string slotName, int level, int star)
    {
        GameAssetsManager.Instance.AssignIcon(slotName, imgIcon);
        textLevel.Text = LocalizationUtility.GetDynamicLevelText(level);
        gearStar.Object.Active = star > 0;
        gearStar.Init(star, 5);
        // Frame and damage type belong to the gear that the pawn is bound to, not to the pawn
        // itself; slotName must be a key of dictPawnData, or the lookup throws.
        GearArgs gear = GameData.AllGear[GearType.Gear][GameData.allPawn.dictPawnData[slotName].gearName];
        GameAssetsManager.Instance.AssignIcon($"shared_damage_type_{gear.damageType}".ToLowerInvariant(), imgPawnType);
        GameAssetsManager.Instance.AssignSpriteUI(Utility.GetGearRarityFrameName(gear.rarity), imgBg);
    }

    public void SetSelected(bool isSelected) => objSelected.Active = isSelected;

    /// <summary>A place waits: each pawn offers itself.</summary>
    public void OnEquiping()
    {
        // Ends a pulse that still runs, so that two never work on one scale and the new one starts
        // from 1.
        OnEquipingEnd();
        // With -1 loops the pulse has no end of its own; only OnEquipingEnd stops it.
        Object.TweenScale(1.08f, 0.5f).SetLoops(-1, LoopKind.Yoyo).SetEase(Ease.InOutSine);
    }

    public void OnEquipingEnd()
    {
        Tween.Kill(Object);
        Object.LocalScale = Vector2.One;
    }

    private void OnClick()
    {
        if (canClick) PawnBattleSystem.Instance.OnChangePawn(slotIndex);
    }
}
