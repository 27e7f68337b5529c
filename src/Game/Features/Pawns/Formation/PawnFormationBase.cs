/*
 * Hands the state of one formation to its slots and reads their positions back. A slot's index in
 * listSlot is its place number, and so the key in the team and position dictionaries.
 */
namespace Gridhold;

/// <summary>The places of a formation, as they lie on the screen.</summary>
public sealed class PawnFormationBase : Component
{
    /// <summary>By number.</summary>
    [Authored] private readonly List<PawnFormationSlot> listSlot = [];

    public void Init(IReadOnlyDictionary<int, string> pawnDict, bool canClick, bool showIcon)
    {
        // A place without an entry gets an empty name, which the slot takes as free. Keys from
        // listSlot.Count upwards have no slot and stay unseen.
        for (int i = 0; i < listSlot.Count; i++) listSlot[i].Init(pawnDict.GetValueOrDefault(i) ?? "", i, canClick, showIcon);
    }

    /// <summary>From the formation's middle.</summary>
    public IEnumerable<Vector2> GetLayout() => listSlot.Select(static slot => slot.Object.Rect!.AnchoredPosition);

    /// <summary>On the screen.</summary>
    public Dictionary<int, Vector2> GetPositionDict()
    {
        Dictionary<int, Vector2> places = [];
        for (int i = 0; i < listSlot.Count; i++) places[i] = listSlot[i].Object.Position;
        return places;
    }

    public void OnEquiping(int index)
    {
        for (int i = 0; i < listSlot.Count; i++) listSlot[i].OnEquiping(i == index);
    }

    /// <summary>
    /// NO_SLOT is -1, which no index equals, so each slot's marker goes off.
    /// </summary>
    public void OnEquipingEnd() => OnEquiping(UIPawnEditArgs.NO_SLOT);
}
