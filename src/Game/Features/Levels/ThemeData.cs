namespace Gridhold;

/// <summary>The look and the music of levels.</summary>
public sealed class ThemeData
{
    public string themeName = "";
    public string displayName = "";

    /// <summary>The data asset that names the theme's music.</summary>
    [DataRef]
    public string audioConfigName = "";
}

/// <summary>The data asset "all_theme".</summary>
public sealed class ThemeDataCollection
{
    public List<ThemeData> listThemeData = [];
}

public sealed class AllTheme
{
    public Dictionary<string, ThemeData> dictThemeData = [];

    public async Task Init() =>
        dictThemeData = await DataCollection.Load<ThemeDataCollection, string, ThemeData>("all_theme", all => all.listThemeData, row => row.themeName);
}
