/*
 * Keeps lists of names and chooses one of the language lists by region. Of does no copying: it
 * hands out the stored list, so a caller that adds, removes or sorts changes the pool for later
 * draws too. The core, symbol, character and emoji pools are not reached through it and are read
 * directly.
 */
namespace Gridhold;

/// <summary>
/// The data asset "nicknames". Names are drawn by their place in a pool, so its size and order stay for good: otherwise
/// everybody is called something else.
/// </summary>
public sealed class NicknamePools
{
    public List<string> corePool1 = [];
    public List<string> corePool2 = [];
    public List<string> symbolPool = [];
    public List<string> characterPool = [];
    public List<string> emojiPool = [];
    public List<string> languagePool_1 = [];
    public List<string> languagePool_2 = [];
    public List<string> languagePool_3 = [];
    public List<string> languagePool_4 = [];
    public List<string> languagePool_5 = [];
    public List<string> languagePool_6 = [];
    public List<string> languagePool_7 = [];
    public List<string> languagePool_8 = [];
    public List<string> languagePool_9 = [];
    public List<string> languagePool_10 = [];
    public List<string> languagePool_11 = [];
    public List<string> languagePool_12 = [];
    public List<string> languagePool_13 = [];
    public List<string> languagePool_14 = [];

    /// <summary>
    /// A region without an arm of its own gets languagePool_1, so the lookup has a result for any
    /// value. BRZ and PRT share languagePool_2, whereas CHN and TWN draw from separate lists.
    /// </summary>
    public List<string> Of(RegionType region) => region switch
    {
        RegionType.BRZ or RegionType.PRT => languagePool_2,
        RegionType.CHN => languagePool_3,
        RegionType.TWN => languagePool_4,
        RegionType.CZE => languagePool_5,
        RegionType.ESP => languagePool_6,
        RegionType.FRA => languagePool_7,
        RegionType.GRE => languagePool_8,
        RegionType.ITA => languagePool_9,
        RegionType.JPN => languagePool_10,
        RegionType.KOR => languagePool_11,
        RegionType.POL => languagePool_12,
        RegionType.RUS => languagePool_13,
        RegionType.THA => languagePool_14,
        _ => languagePool_1,
    };
}
