namespace Gridhold.Engine;

/// <summary>What the finger did: where it is, how far it came since the last event and where it was put down.</summary>
public readonly record struct PointerEvent(Vector2 Position, Vector2 Delta, Vector2 Press);

public interface IPointerDown
{
    void OnPointerDown(PointerEvent pointer);
}

public interface IPointerUp
{
    void OnPointerUp(PointerEvent pointer);
}

/// <summary>Put down and lifted on the same object without a drag.</summary>
public interface IPointerClick
{
    void OnPointerClick(PointerEvent pointer);
}

public interface IDragBegin
{
    void OnDragBegin(PointerEvent pointer);
}

/// <summary>Gets the finger's movement, also outside of its object, until it is lifted.</summary>
public interface IDrag
{
    void OnDrag(PointerEvent pointer);
}

public interface IDragEnd
{
    void OnDragEnd(PointerEvent pointer);
}

/// <summary>The mouse wheel over the object; <see cref="PointerEvent.Delta"/> counts notches.</summary>
public interface IWheel
{
    void OnWheel(PointerEvent pointer);
}

/// <summary>Lets touches through where it says no, for graphics with holes.</summary>
public interface IRaycastFilter
{
    bool IsRaycastLocationValid(Vector2 position);
}

/// <summary>Told about a touch that may become a drag, and asked whether it wants it.</summary>
internal interface IDragReady
{
    void OnDragReady(PointerEvent pointer);

    bool WantsDrag(Vector2 way);
}
