/*
 * Passes the team's data to its row of slots. The dictionary overload of Init and Refresh put
 * slots into edit mode, the list overload into normal mode, and this decides what their clicks do.
 * InitWithCoverAnimation ends in the list overload too, but hides the change behind the covers.
 */
using System.Collections;

namespace Gridhold;

/// <summary>The row of the gear team.</summary>
public sealed class GearTeamEquiped : Component
{
    [Authored] private readonly List<GearItemEquiped> listGearEquiped = [];

    /// <summary>For editing.</summary>
    public void Init(Dictionary<int, UIGearEquipedItemArgs> slots)
    {
        // An index without data gets a default slot, which is locked and shows nothing.
        for (int i = 0; i < listGearEquiped.Count; i++) listGearEquiped[i].Init(slots.GetValueOrDefault(i) ?? new(), true);
    }

    public void Init(List<UIGearEquipedItemArgs> slots)
    {
        for (int i = 0; i < listGearEquiped.Count; i++) listGearEquiped[i].Init(i < slots.Count ? slots[i] : new(), false);
    }

    /// <summary>The slots close over the old team and open on the new one.</summary>
    public void InitWithCoverAnimation(List<UIGearEquipedItemArgs> slots) => StartRoutine(Change(slots));

    public void Refresh(int index, UIGearEquipedItemArgs args) => listGearEquiped[index].Init(args, true);

    public void OnEquiping()
    {
        foreach (GearItemEquiped slot in listGearEquiped) slot.OnEquiping();
    }

    public void OnEquipingEnd()
    {
        foreach (GearItemEquiped slot in listGearEquiped) slot.OnEquipingEnd();
    }

    /// <summary>
    /// The old team stays drawn until the covers have had time to close; only then does Init
    /// replace it. The row must have at least as many slots as the list, or the index throws.
    /// </summary>
    private IEnumerator Change(List<UIGearEquipedItemArgs> slots)
    {
        ActingSystem.Instance.OnActing();
        for (int i = 0; i < slots.Count; i++) listGearEquiped[i].OnCoverClose();
        yield return Pause.Real(GearItemEquiped.CoverSeconds);
        ActingSystem.Instance.StopActing();
        Init(slots);
        for (int i = 0; i < slots.Count; i++) listGearEquiped[i].OnCoverOpen();
    }
}
