/*
 * Creates seven units in a cluster around this object and marches them to the same cluster around
 * a target. CreateSubordinate starts one MoveUnit routine for each unit, which switches the unit's
 * behavior on when it arrives. Clear removes those still alive; CreateSubordinate only forgets the
 * earlier ones, so call Clear first if they are to go.
 */
using System.Collections;

namespace Gridhold;

/// <summary>Seven units that march in a cluster to their place. No fight brings any yet.</summary>
public sealed class PetBattleUnitGroup : Component
{
    private const int UNITS = 7;
    private const float MARCH_SECONDS = 1f;
    private static readonly Vector2 start = new(0f, 10f);
    /// <summary>
    /// Offsets from the center, one for each of the UNITS. GetPosition puts an index beyond them at
    /// the center itself.
    /// </summary>
    private static readonly Vector2[] places = [new(0f, 0f), new(-0.2f, 0.3f), new(0.2f, 0.3f), new(-0.4f, 0f), new(0.4f, 0f), new(-0.2f, -0.3f), new(0.2f, -0.3f)];

    private readonly List<UnitBase> unitList = [];

    public void CreateSubordinate(bool isPlayer, Vector2 targetPosition, string unitName)
    {
        unitList.Clear();
        for (int i = 0; i < UNITS; i++)
        {
            UnitBase unit = UnitSystem.Instance.CreateUnit(unitName, start, !isPlayer, 1, false, "", true)!;
            unit.TeleportToPoint(GetPosition(i, Object.Position));
            unitList.Add(unit);
            StartRoutine(MoveUnit(unit, GetPosition(i, targetPosition), MARCH_SECONDS, isPlayer));
        }
    }

    public static Vector2 GetPosition(int index, Vector2 centerPosition) =>
        index >= 0 && index < places.Length ? centerPosition + places[index] : centerPosition;

    public void Clear()
    {
        foreach (UnitBase unit in unitList)
        {
            if (Alive(unit)) UnitSystem.Instance.RemoveUnitImmediately(unit);
        }
        unitList.Clear();
    }

    /// <summary>Looks where it goes, and takes up its post at the end.</summary>
    private static IEnumerator MoveUnit(UnitBase unit, Vector2 targetPosition, float duration, bool isPlayer)
    {
        Vector2 from = unit.position;
        float facing = unit.Object.Rotation;
        for (float elapsed = GameTime.Delta; elapsed < duration; elapsed += GameTime.Delta)
        {
            // The unit may be removed during the march, so this is checked again after each
            // frame's wait.
            if (!Alive(unit)) yield break;
            unit.Object.Position = Vector2.Lerp(from, targetPosition, elapsed / duration);
            Vector2 way = targetPosition - unit.position;
            // Turns by a growing share of the angle that is left, a quarter of it at 0.25 of the
            // time. At the goal itself there is no direction to turn to.
            if (way != Vector2.Zero) unit.Object.Rotation += unit.Object.Up.AngleTo(way) * (elapsed / duration);
            yield return null;
        }
        if (!Alive(unit)) yield break;
        // The loop ends short of the full duration, so the exact place is set here.
        unit.Object.Position = targetPosition;
        unit.Object.Rotation = isPlayer ? facing : 180f;
        unit.SwitchUnitBehavior(true);
    }
}
