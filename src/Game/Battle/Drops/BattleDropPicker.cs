namespace Gridhold;

/// <summary>The reach of a hero, who picks up what lies in it.</summary>
public sealed class BattleDropPicker : Component, ITriggerListener
{
    public const string TAG = "BattleDrop";

    public Unit_Hero self = null!;

    public void OnTriggerEnter(Collider other) => DropOf(other)?.OnPickUp(this);

    public void OnTriggerExit(Collider other)
    {
        if (DropOf(other) is { isDropable: true } drop) drop.OnDiscard(this);
    }

    private static BattleDropBase? DropOf(Collider other) => other.Object.Tag == TAG ? other.Object.GetComponent<BattleDropBase>() : null;
}
