namespace Gridhold.Engine;

/// <summary>
/// A component that hears what enters and leaves the colliders of its own object, if one of the two is a trigger.
/// Calls come after the physics step, in a fixed order. A collider that was switched off or destroyed leaves too.
/// </summary>
public interface ITriggerListener
{
    void OnTriggerEnter(Collider other);

    void OnTriggerExit(Collider other) { }
}
