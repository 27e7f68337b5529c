namespace Gridhold;

/// <summary>Which texts have been read. A matter of red dots only, so it is kept with the device's settings.</summary>
public static class ArchivesReadMarks
{
    private const string KEY = "archives_read";

    public static bool IsRead(string archivesName) => Names.Contains(archivesName);

    public static void Add(string archivesName)
    {
        if (!IsRead(archivesName)) Prefs.SetString(KEY, string.Join('&', Names.Append(archivesName)));
    }

    public static void Clear() => Prefs.Delete(KEY);

    private static string[] Names => Prefs.GetString(KEY).Split('&', StringSplitOptions.RemoveEmptyEntries);
}
