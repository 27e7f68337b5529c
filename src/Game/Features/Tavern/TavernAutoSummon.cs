/*
 * Lets the player choose a rarity to stop at and a ratio, and hands both to TavernSystem. Init
 * clears the rarity, binds the ratio slots to OnClickRatio and starts at ratio 1. Starting does
 * nothing until a rarity is chosen, which the gray button shows.
 */
using System.Globalization;

namespace Gridhold;

/// <summary>What many summons in a row shall stop at. The tavern doesn't offer it yet.</summary>
public sealed class TavernAutoSummon : Component
{
    /// <summary>
    /// The index of a toggle picks the entry, so the order must match the authored toggles.
    /// </summary>
    private static readonly Rarity[] choices = [Rarity.Rare, Rarity.Epic, Rarity.Legendary, Rarity.Mythic];

    [Authored] private readonly List<Toggle> toggles = [];
    [Authored] private readonly Label textCount = null!;
    [Authored] private readonly List<TavernRatioSlot> listRatioSlot = [];
    [Authored] private readonly SceneObject objBtnGray = null!;

    private Rarity rarity;
    private int ratio;

    public void Init(TavernAutoSummonArgs args)
    {
        Object.Active = true;
        // An index of -1 stands for no toggle: the rarity becomes None and the toggles go off.
        OnClickRarity(-1);
        for (int i = 0; i < listRatioSlot.Count; i++)
        {
            // Must be set before OnClickRatio(1) below, because ChangeOn compares the ratio with
            // curIndex + 1.
            listRatioSlot[i].curIndex = i;
            listRatioSlot[i].action = OnClickRatio;
            listRatioSlot[i].Show(i + 1, false);
        }
        OnClickRatio(1);
        textCount.Text = string.Create(CultureInfo.InvariantCulture, $"{args.autoSummonCount}/100");
    }

    /// <summary>One of the rarities at most; a second tap takes the choice back.</summary>
    private void OnClickRarity(int index)
    {
        bool isOn = index >= 0 && toggles[index].IsOn;
        rarity = isOn ? choices[index] : Rarity.None;
        // Set without notifying, so that correcting the toggles isn't taken for another tap.
        for (int i = 0; i < toggles.Count; i++) toggles[i].SetWithoutNotify(isOn && i == index);
        objBtnGray.Active = !isOn;
    }

    private void OnClickRatio(int ratio)
    {
        this.ratio = ratio;
        foreach (TavernRatioSlot slot in listRatioSlot) slot.ChangeOn(ratio);
    }

    private void OnStartAutoSummon()
    {
        if (rarity != Rarity.None) TavernSystem.Instance.OnStartAutoSummon(rarity, ratio);
    }

    private void OnClose() => Object.Active = false;
}
