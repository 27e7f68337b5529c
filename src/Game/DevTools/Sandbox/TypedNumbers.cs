using System.Globalization;

namespace Gridhold;

/// <summary>Numbers as developers type them. A slip of the hand must not freeze the game.</summary>
internal static class TypedNumbers
{
    /// <summary>The whole number in the field, not above a maximum. False, with an error in the log, if there is none.</summary>
    public static bool TryRead(this TextInput field, int most, out int number)
    {
        if (!int.TryParse(field.Text, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out int typed)) return Refuse(field, out number);
        number = Math.Min(typed, most);
        if (number < typed) Log.Warning($"=== TypedNumbers: {typed} became {number} ===");
        return true;
    }

    public static bool TryRead(this TextInput field, out float number) =>
        (float.TryParse(field.Text, NumberStyles.Float, CultureInfo.InvariantCulture, out number) && float.IsFinite(number)) || Refuse(field, out number);

    private static bool Refuse<T>(TextInput field, out T number) where T : struct
    {
        number = default;
        Log.Error($"=== TypedNumbers: \"{field.Text}\" is no number ===");
        TipManager.Instance.OnTip($"\"{field.Text}\" is no number");
        return false;
    }
}
