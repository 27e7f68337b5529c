/*
 * Turns the leading finger's path into calls on the components under it. Pointer calls Begin, then
 * Move for each movement, then End; Wheel stands apart and touches none of the state. Begin picks
 * the receivers by climbing from the hit object to its parents, and they are kept until End or
 * Forget, wherever the finger goes. Send delivers each call to all active components of the
 * receiver that implement the interface.
 */
namespace Gridhold.Engine;

/// <summary>
/// What one touch does to the interface, from putting the finger down to lifting it. The order is press, release, click;
/// a drag ends the press early and there is no click.
/// </summary>
internal sealed class PointerPress
{
    /// <summary>A finger may tremble this far, in pixels, before it drags.</summary>
    private const float DragThreshold = 18f;

    private Vector2 start;
    private SceneObject? pressed;
    private SceneObject? clicked;
    private SceneObject? dragged;
    private bool isDragging;

    public void Begin(Vector2 position)
    {
        start = position;
        isDragging = false;
        SceneObject? target = HitTest.At(position);
        clicked = Handler<IPointerClick>(target);
        // An object that only takes clicks counts as pressed too, so its IPointerUp components
        // hear of the release.
        pressed = Handler<IPointerDown>(target) ?? clicked;
        dragged = Handler<IDrag>(target);
        var pointer = new PointerEvent(position, default, start);
        Send<IDragReady>(dragged, static (handler, pointer) => handler.OnDragReady(pointer), pointer);
        Send<IPointerDown>(pressed, static (handler, pointer) => handler.OnPointerDown(pointer), pointer);
    }

    public void Move(Vector2 position, Vector2 delta)
    {
        // With nothing to drag, no distance ends the press; the click then depends only on where
        // the finger is lifted.
        if (dragged is null) return;
        var pointer = new PointerEvent(position, delta, start);
        if (!isDragging)
        {
            // Measured straight from the start, not along the path: (10, 10) is about 14.1 and
            // waits, (15, 10) is about 18.03 and drags.
            if ((position - start).Length() < DragThreshold) return;
            isDragging = true;
            dragged = Willing(dragged, position - start);
            // An object that is both pressed and dragged stays pressed until the finger is lifted.
            if (pressed != dragged) Release(pointer);
            clicked = null;
            Send<IDragBegin>(dragged, static (handler, pointer) => handler.OnDragBegin(pointer), pointer);
        }
        // The first call follows OnDragBegin at once and carries only the latest delta; earlier
        // movement shows in the distance from Press.
        Send<IDrag>(dragged, static (handler, pointer) => handler.OnDrag(pointer), pointer);
    }

    public void End(Vector2 position, bool canClick)
    {
        var pointer = new PointerEvent(position, default, start);
        Release(pointer);
        // Copied before Forget clears the fields, so that handlers run with no press left over.
        SceneObject? click = clicked;
        SceneObject? drag = isDragging ? dragged : null;
        Forget();
        // Looked up after the release handlers have run, so an object they hide gets no click.
        // Lifting over another child of the same handler still counts.
        if (canClick && click is not null && Handler<IPointerClick>(HitTest.At(position)) == click)
        {
            Send<IPointerClick>(click, static (handler, pointer) => handler.OnPointerClick(pointer), pointer);
        }
        Send<IDragEnd>(drag, static (handler, pointer) => handler.OnDragEnd(pointer), pointer);
    }

    public void Wheel(Vector2 position, Vector2 notches)
    {
        SceneObject? target = Handler<IWheel>(HitTest.At(position));
        Send<IWheel>(target, static (handler, pointer) => handler.OnWheel(pointer), new PointerEvent(position, notches, position));
    }

    public void Forget()
    {
        // Drops everything without telling the handlers; End sends its calls from copies.
        pressed = clicked = dragged = null;
        isDragging = false;
    }

    private static SceneObject? Handler<T>(SceneObject? from) where T : class
    {
        for (SceneObject? above = from; above is not null; above = above.Parent)
        {
            foreach (Component component in above.ComponentList)
            {
                // A disabled component doesn't stop the climb, so a parent's may answer instead.
                if (component is T && component.IsActiveAndEnabled) return above;
            }
        }
        return null;
    }

    /// <summary>A list that scrolls the other way leaves the drag to the one around it.</summary>
    private static SceneObject? Willing(SceneObject first, Vector2 way)
    {
        for (SceneObject? next = first; next is not null; next = Handler<IDrag>(next.Parent))
        {
            // An object without IDragReady yields null, which counts as willing.
            if (next.GetComponent<IDragReady>()?.WantsDrag(way) != false) return next;
        }
        // If all decline, the innermost one drags after all.
        return first;
    }

    private static void Send<T>(SceneObject? target, Action<T, PointerEvent> call, PointerEvent pointer) where T : class
    {
        // An earlier handler of the same touch may have destroyed the target.
        if (target is null || target.IsDestroyed) return;
        // Handlers may add and remove components.
        for (int i = 0; i < target.ComponentList.Count; i++)
        {
            Component component = target.ComponentList[i];
            if (component is not T handler || !component.IsActiveAndEnabled) continue;
            try
            {
                // Caught for each component, so one that fails doesn't keep the touch from the
                // rest.
                call(handler, pointer);
            }
            catch (Exception exception)
            {
                Log.Exception(exception, $"{component.GetType().Name} on {target.Path} failed to take a touch");
            }
        }
    }

    private void Release(PointerEvent pointer)
    {
        SceneObject? released = pressed;
        // Cleared before sending, so a press released by a drag isn't released again in End.
        pressed = null;
        Send<IPointerUp>(released, static (handler, pointer) => handler.OnPointerUp(pointer), pointer);
    }
}
