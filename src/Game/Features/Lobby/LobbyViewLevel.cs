/*
 * Shows the planet's picture, the chapter's localized name and the position within the campaign.
 * UILobby calls Init on each lobby refresh. Chapter 2 and level 5 become "2 - 5", which is then
 * passed to the localized text "dynamic/chapter_level_x".
 */
using System.Globalization;

namespace Gridhold;

/// <summary>Where the next battle is.</summary>
public sealed class LobbyViewLevel : Component
{
    [Authored] private readonly Label textChapterDisplayName = null!;
    [Authored] private readonly Label textLevelID = null!;
    [Authored] private readonly Image imgLevel = null!;

    public void Init(string chapterDisplayName, string planetName, int chapterID, int levelID)
    {
        GameAssetsManager.Instance.AssignPicture(planetName, imgLevel);
        textChapterDisplayName.Text = LocalizationUtility.GetLocalization(chapterDisplayName);
        textLevelID.Text = LocalizationUtility.GetLocalization("dynamic/chapter_level_x", string.Create(CultureInfo.InvariantCulture, $"{chapterID} - {levelID}"));
    }
}
