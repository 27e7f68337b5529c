using System.Globalization;

namespace Gridhold.Tests;

/// <summary>A device on which numbers are written differently, as in German (1.234,5) or French (1 234,5).</summary>
internal static class ForeignCulture
{
    public static void Run(string point, string thousands, Action test)
    {
        CultureInfo before = CultureInfo.CurrentCulture;
        var culture = (CultureInfo)CultureInfo.InvariantCulture.Clone();
        culture.NumberFormat.NumberDecimalSeparator = point;
        culture.NumberFormat.NumberGroupSeparator = thousands;
        try
        {
            CultureInfo.CurrentCulture = culture;
            test();
        }
        finally
        {
            CultureInfo.CurrentCulture = before;
        }
    }
}
