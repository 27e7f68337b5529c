namespace Gridhold.Workshop;

/// <summary>The languages by their codes.</summary>
public enum LanguageType
{
    en = 0,
    fr = 1,
    de = 2,
    pt = 3,
    es = 4,
    nl = 5,
    it = 6,
    zhs = 7,
    zht = 8,
    ja = 9,
    ko = 10,
    th = 11,
    ru = 12,
}
