/*
 * Opens the info popup of a pawn and checks that each of its three skills names the stars it still
 * needs.
 */
namespace Gridhold.Tests;

public sealed class PawnSkillInfoTests : UiTest
{
    /// <summary>
    /// The first skill is open from the start; the others open at 6 and 12 stars, and an open one
    /// has an empty lock text.
    /// </summary>
    [Theory]
    [InlineData(0, "6 stars", "12 stars")]
    [InlineData(6, "", "12 stars")]
    [InlineData(12, "", "")]
    public void A_pawns_skills_tell_which_stars_open_them(int star, string second, string third)
    {
        StartToHome();
        var pawn = new UIPawnSlotArgs
        {
            pawnData = new PawnData { pawnName = "pawn_102_missile", displayName = "mapping/gear/mapping_gear_102", _abilities = ["ability_rally"] },
            levelArgs = new() { level = 9 },
            starArgs = new() { star = star },
        };
        PopupManager.Instance.OnPopup(new PopupPawnInfoArgs { target = "popup_pawn_info", pawnArgs = pawn });
        Run(0.6);
        Player.Tap(Find("listPetSkillSlot"));
        Run(0.6);
        // The three rows use the same label names, so the lookup keeps the texts of each name in
        // row order.
        ILookup<string, string> texts = Find("petSkillInfo").GetComponentsInChildren<Label>().ToLookup(static label => label.Object.Name, static label => label.Text);
        Assert.Equal(["", second, third], texts["textInfoLock"]);
        // The pawn has one ability, so the two rows without one show the plain word.
        Assert.Equal([LocalizationUtility.GetLocalization("mapping/ability/rally") + "\n" + LocalizationUtility.GetLocalization("ability/rally"), "Skill", "Skill"], texts["textInfo"]);
    }
}
