namespace Gridhold;

/// <summary>Where a page is placed.</summary>
public enum UIPageType
{
    Mode = 0,
    Normal = 1,
    Overlay = 2,
}
