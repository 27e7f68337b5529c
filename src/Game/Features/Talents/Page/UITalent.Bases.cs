/*
 * Lets the player page through the ships and unlock or equip the one in view. RefreshUI calls
 * InitBasePreview, which loads the list and starts at the equipped ship; the arrows then move
 * currentBaseIndex through Step, which redraws the whole preview. Unlocking and selecting go to
 * BattleBaseSystem, after which RefreshButton alone is enough, since the ship in view is still the
 * same.
 */
namespace Gridhold;

/// <summary>The ships to choose from, with the skills that each brings to battles.</summary>
public sealed partial class UITalent
{
    [Authored] private readonly SceneObject activeSkillContent = null!;
    [Authored] private readonly ActiveSkillSlotView activeSkillTemplate = null!;
    [Authored] private readonly Label textBaseName = null!;
    [Authored] private readonly Label textBaseCost = null!;
    [Authored] private readonly Image iconBase = null!;
    [Authored] private readonly SceneObject objLeftArrow = null!;
    [Authored] private readonly SceneObject objRightArrow = null!;
    [Authored] private readonly SceneObject objUnlock = null!;
    [Authored] private readonly SceneObject objSelect = null!;
    [Authored] private readonly SceneObject objSelected = null!;
    [Authored] private readonly SceneObject objHubLock = null!;

    private List<BattleBaseArgs> listBattleBase = [];
    private int currentBaseIndex;

    private static UserBattleBase UserBase => GameData.userData.userBattleBase;

    /// <summary>
    /// Needs InitBasePreview to have run and at least one ship in the list; otherwise the index
    /// throws.
    /// </summary>
    private BattleBaseArgs Current => listBattleBase[currentBaseIndex];

    private void InitBasePreview()
    {
        listBattleBase = [.. GameData.AllBattleBase.Values];
        // FindIndex gives -1 if the equipped ship isn't in the list, and Max turns that into the
        // first ship.
        currentBaseIndex = Math.Max(0, listBattleBase.FindIndex(static ship => ship.baseName == UserBase.equippedBase));
        RefreshBasePreview();
    }

    private void RefreshBasePreview()
    {
        objLeftArrow.Active = currentBaseIndex > 0;
        objRightArrow.Active = currentBaseIndex < listBattleBase.Count - 1;
        textBaseName.Text = LocalizationUtility.GetLocalizationMapping(Current.baseDisplayName);
        GameAssetsManager.Instance.AssignPicture(Current.baseName, iconBase);
        // Without this, each step would add its skills to those of the ship shown before.
        activeSkillContent.DestroyChildren();
        foreach (string skill in Current.listActiveSkill)
        {
            ActiveSkillSlotView slot = activeSkillTemplate.Clone(activeSkillContent);
            slot.Init(skill);
            slot.InitClickAction(static name => PopupManager.Instance.OnPopup(new PopupActiveSkillInfolArgs { target = "popup_active_skill_info", activeSkillName = name }));
        }
        RefreshButton();
    }

    /// <summary>
    /// A ship not yet unlocked shows the lock and the unlock part, an unlocked one that isn't
    /// equipped the select part, and the equipped one its mark.
    /// </summary>
    private void RefreshButton()
    {
        bool isUnlocked = UserBase.listUnlockedBase.Contains(Current.baseName);
        bool isEquipped = UserBase.equippedBase == Current.baseName;
        objHubLock.Active = objUnlock.Active = !isUnlocked;
        objSelect.Active = isUnlocked && !isEquipped;
        objSelected.Active = isEquipped;
        if (!isUnlocked) textBaseCost.Text = "x" + Utility.GetNumColor(Current.unlockCost, ItemSystem.Instance.GetItemNum(ConstantItem.GEM));
    }

    private void OnPreBase() => Step(-1);

    private void OnNextBase() => Step(1);

    /// <summary>
    /// Does nothing past either end: with three ships, a step of 1 from index 2 gives 3 and
    /// returns.
    /// </summary>
    private void Step(int by)
    {
        int index = currentBaseIndex + by;
        if (index < 0 || index >= listBattleBase.Count) return;
        currentBaseIndex = index;
        RefreshBasePreview();
    }

    private void OnUnlockedBase()
    {
        BattleBaseSystem.Instance.OnUnlockBase(Current.baseName);
        // The buttons are read from the player's record again, so they show what the call above
        // really changed.
        RefreshButton();
    }

    private void OnSelectBase()
    {
        BattleBaseSystem.Instance.OnSelectBase(Current.baseName);
        RefreshButton();
    }
}
