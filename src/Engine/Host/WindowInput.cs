/*
 * Translates SDL events into calls on Pointer and Keys, which queue them until their own updates.
 * WindowHost passes Take the events it doesn't handle itself, calls Return when the window regains
 * focus, and calls Update after the game's steps. Positions go through Place, which turns window
 * units with y down into virtual pixels with y up. A stale press, noticed in Return, is made good
 * by Press from either Take or Update, whichever sees the next one first.
 */
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Gridhold.Engine;

/// <summary>Brings mouse, fingers and keyboard from the window to the game.</summary>
internal sealed unsafe class WindowInput(GlWindow window)
{
    private static readonly Dictionary<SDL_Scancode, KeyCode> keys = CreateKeys();

    /// <summary>
    /// Only these keys pass on the system's repeats, so that holding one goes on editing or moving
    /// the caret; for other keys a repeat is dropped.
    /// </summary>
    private readonly HashSet<KeyCode> repeating = [KeyCode.Backspace, KeyCode.Delete, KeyCode.Left, KeyCode.Right];
    /// <summary>
    /// The last state told to SDL, so that text input is started and stopped only on a change, not
    /// at each update.
    /// </summary>
    private bool isTyping;

    /// <summary>The system still believes in a press that ended over another window. It won't tell of the next one.</summary>
    private bool isPressStale;

    public void Take(in SDL_Event e)
    {
        switch (e.Type)
        {
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN when IsMouse(e.button.which) && e.button.Button == SDLButton.SDL_BUTTON_LEFT:
                Pointer.Down(Place(e.button.x, e.button.y));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP when IsMouse(e.button.which) && e.button.Button == SDLButton.SDL_BUTTON_LEFT:
                // No button-down event came for this press, and Pointer ignores an Up for a finger
                // it doesn't hold. Queuing the Down first lets a quick click still count.
                if (isPressStale) Press();
                Pointer.Up(Place(e.button.x, e.button.y));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_MOTION when IsMouse(e.motion.which):
                Pointer.Move(Place(e.motion.x, e.motion.y));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_WHEEL:
                Pointer.Wheel(new Vector2(e.wheel.x, e.wheel.y));
                break;
            case SDL_EventType.SDL_EVENT_FINGER_DOWN:
                Pointer.Down(Touch(e.tfinger), Finger(e.tfinger));
                break;
            case SDL_EventType.SDL_EVENT_FINGER_MOTION:
                Pointer.Move(Touch(e.tfinger), Finger(e.tfinger));
                break;
            case SDL_EventType.SDL_EVENT_FINGER_UP or SDL_EventType.SDL_EVENT_FINGER_CANCELED:
                Pointer.Up(Touch(e.tfinger), Finger(e.tfinger));
                break;
            case SDL_EventType.SDL_EVENT_KEY_DOWN or SDL_EventType.SDL_EVENT_KEY_UP:
                // Keys missing from the table are ignored here; the characters they produce still
                // arrive as text input.
                if (!keys.TryGetValue(e.key.scancode, out KeyCode key)) break;
                if (!e.key.repeat || repeating.Contains(key)) Keys.Set(key, e.key.down);
                break;
            case SDL_EventType.SDL_EVENT_TEXT_INPUT:
                Keys.Type(e.text.GetText() ?? "");
                break;
            case SDL_EventType.SDL_EVENT_TEXT_EDITING:
                Keys.Compose(e.edit.GetText() ?? "");
                break;
        }
    }

    /// <summary>The player has come back to the window.</summary>
    public void Return()
    {
        // The window's own state says held while the global one says free: the release happened
        // elsewhere. Any other combination clears the flag.
        isPressStale = HoldsLeft(SDL_GetMouseState(null, null)) && !HoldsLeft(SDL_GetGlobalMouseState(null, null));
        // Ends the old press without a click, since its release was never seen here.
        if (isPressStale) Pointer.Cancel();
    }

    public void Update()
    {
        // With no event to expect, the global state is polled until the button is really held
        // again.
        if (isPressStale && HoldsLeft(SDL_GetGlobalMouseState(null, null))) Press();
        UpdateTyping();
    }

    /// <summary>Turns the system's input methods on while the game wants text, and shows them where it is typed.</summary>
    private void UpdateTyping()
    {
        TextInput? input = TextInput.Focused;
        if (isTyping != input is not null)
        {
            isTyping = input is not null;
            if (isTyping) SDL_StartTextInput(window.Window);
            else SDL_StopTextInput(window.Window);
        }
        // Past this point the area is set at each update, because the caret moves while the same
        // input keeps the focus.
        if (input is null) return;
        (SKRect area, float density) = (Area, SDL_GetWindowPixelDensity(window.Window));
        // Window units per virtual pixel: an area 540 pixels wide at density 1 gives 540 / 1080 =
        // 0.5.
        float scale = area.Width / Screen.Width / density;
        Bounds caret = input.CaretArea;
        var place = new SDL_Rect
        {
            x = (int)((area.Left / density) + (caret.Min.X * scale)),
            y = (int)((area.Top / density) + ((Screen.Height - caret.Max.Y) * scale)),
            w = (int)(caret.Size.X * scale) + 1,
            h = (int)(caret.Size.Y * scale) + 1,
        };
        // SDL counts y from the top, hence the caret's upper edge is taken from Screen.Height. The
        // added 1 keeps a thin caret from rounding to nothing: 1 virtual pixel at scale 0.5 gives
        // 0 + 1.
        SDL_SetTextInputArea(window.Window, &place, 0);
    }

    private void Press()
    {
        // Cleared first, so that one stale state yields a single Down.
        isPressStale = false;
        (float x, float y) = (0, 0);
        SDL_GetMouseState(&x, &y);
        Pointer.Down(Place(x, y));
    }

    private static bool HoldsLeft(SDL_MouseButtonFlags buttons) => buttons.HasFlag(SDL_MouseButtonFlags.SDL_BUTTON_LMASK);

    /// <summary>
    /// Where the virtual screen lies in the window, in device pixels; worked out anew at each use,
    /// so it follows resizing.
    /// </summary>
    private SKRect Area => Renderer.Fit(window.Size.Width, window.Size.Height);

    // Touches come as mouse events too; those are left out.
    private static bool IsMouse(SDL_MouseID which) => which != SDL_TOUCH_MOUSEID;

    /// <summary>
    /// The mouse goes by Pointer's default finger 0, so touch ids are shifted by one: id 0 becomes
    /// finger 1.
    /// </summary>
    private static int Finger(in SDL_TouchFingerEvent touch) => (int)(ulong)touch.fingerID + 1;

    private Vector2 Touch(in SDL_TouchFingerEvent touch)
    {
        // SDL gives touches as fractions of the window. They are brought to window units here
        // because Place multiplies by the density again.
        float density = SDL_GetWindowPixelDensity(window.Window);
        return Place(touch.x * window.Size.Width / density, touch.y * window.Size.Height / density);
    }

    /// <summary>From the window's own units to pixels of the virtual screen.</summary>
    private Vector2 Place(float x, float y)
    {
        float density = SDL_GetWindowPixelDensity(window.Window);
        SKRect area = Area;
        float scale = Screen.Width / area.Width;
        // With density 1 and an area filling a 540 by 960 window, scale is 2 and Screen.Height
        // 1920, so (270, 240) becomes (540, 1440).
        return new Vector2(((x * density) - area.Left) * scale, Screen.Height - (((y * density) - area.Top) * scale));
    }

    private static Dictionary<SDL_Scancode, KeyCode> CreateKeys()
    {
        // Keys whose names differ from SDL's, or that have a left and a right version sharing one
        // KeyCode.
        var found = new Dictionary<SDL_Scancode, KeyCode>
        {
            [SDL_Scancode.SDL_SCANCODE_RETURN] = KeyCode.Enter,
            [SDL_Scancode.SDL_SCANCODE_KP_ENTER] = KeyCode.Enter,
            [SDL_Scancode.SDL_SCANCODE_LSHIFT] = KeyCode.Shift,
            [SDL_Scancode.SDL_SCANCODE_RSHIFT] = KeyCode.Shift,
            [SDL_Scancode.SDL_SCANCODE_LCTRL] = KeyCode.Control,
            [SDL_Scancode.SDL_SCANCODE_RCTRL] = KeyCode.Control,
            [SDL_Scancode.SDL_SCANCODE_LALT] = KeyCode.Alt,
            [SDL_Scancode.SDL_SCANCODE_RALT] = KeyCode.Alt,
            [SDL_Scancode.SDL_SCANCODE_LGUI] = KeyCode.Command,
            [SDL_Scancode.SDL_SCANCODE_RGUI] = KeyCode.Command,
            [SDL_Scancode.SDL_SCANCODE_EQUALS] = KeyCode.Plus,
            [SDL_Scancode.SDL_SCANCODE_GRAVE] = KeyCode.BackQuote,
        };
        // The others bear the same names, save for digits.
        foreach (KeyCode key in Enum.GetValues<KeyCode>())
        {
            // Digit1, for instance, turns into 1 and is looked up as SDL_SCANCODE_1.
            string name = key.ToString().Replace("Digit", "", StringComparison.Ordinal);
            // Names SDL doesn't know are skipped, and TryAdd leaves the entries above as they are.
            if (Enum.TryParse($"SDL_SCANCODE_{name}", ignoreCase: true, out SDL_Scancode code)) found.TryAdd(code, key);
        }
        return found;
    }
}
