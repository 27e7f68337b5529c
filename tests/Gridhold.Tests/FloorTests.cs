/*
 * Checks by plain text search that the sources in the Core and Ui folders name no type from a
 * folder above them. A first pass strips comments and strings from each source and notes under
 * which folder a type name is declared. A second looks up the words of each source in that table.
 * What it finds must equal the list of exceptions, so a new upward reference fails the test, and
 * so does an entry that no longer applies.
 */
using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;

namespace Gridhold.Tests;

/// <summary>The lower floors of the game don't know the upper ones, so that they can be read and changed by themselves.</summary>
public sealed partial class FloorTests
{
    /// <summary>What still looks up. This list may only become shorter.</summary>
    private static readonly string[] exceptions =
    [
        "Core/ReadWrite: UserBattleData",
        "Core/SaveFormat: HeroUpgradeData",
        "Core/Utility: BagSkillEffectType",
        "Ui/ColorSheet: AttributeValueType",
        "Ui/ColorSheet: DamageType",
        "Ui/DynamicControl: ConstantItem",
        "Ui/FeatureSystem: SequenceTaskSystem",
        "Ui/HeaderControl: ConstantItem",
        "Ui/HeaderControl: ItemSystem",
        "Ui/PopupManager: PopupAdTicketArgs",
        "Ui/TagData: Resistance",
        "Ui/UIHeader: AvatarData",
        "Ui/UIHeader: AvatarSlotView",
        "Ui/UIHeader: ConstantItem",
        "Ui/UIHeader: EnergySystem",
        "Ui/UIHeader: PopupWalletArgs",
        "Ui/UIHeader: UserProfile",
        "Ui/Utility.Looks: SkillQuality",
        "Ui/UtilityColor: AttributeValueType",
        "Ui/UtilityColor: DamageType",
    ];

    [Fact]
    public void Lower_floors_do_not_know_the_upper_ones()
    {
        string game = GameFolder();
        var floorOf = new Dictionary<string, string>();
        var sources = new List<(string Floor, string File, string Text)>();
        foreach (string file in Directory.GetFiles(game, "*.cs", SearchOption.AllDirectories))
        {
            string floor = Path.GetRelativePath(game, file).Split(Path.DirectorySeparatorChar)[0];
            string text = CommentOrText().Replace(File.ReadAllText(file), "");
            sources.Add((floor, Path.GetFileNameWithoutExtension(file), text));
            // The first declaration wins, so the parts of a partial type count once.
            foreach (Match type in TypeName().Matches(text)) floorOf.TryAdd(type.Groups[1].Value, floor);
        }

        IEnumerable<string> found = sources
            .SelectMany(source => Word().Matches(source.Text).Select(static word => word.Value).Distinct()
                .Where(word => floorOf.TryGetValue(word, out string? floor) && IsAbove(floor, source.Floor))
                .Select(word => $"{source.Floor}/{source.File}: {word}"));

        Assert.Equal(exceptions.Order(StringComparer.Ordinal), found.Order(StringComparer.Ordinal));
    }

    /// <summary>
    /// Folders other than Core and Ui have nothing above them here, so Battle and Features may name
    /// each other.
    /// </summary>
    private static bool IsAbove(string floor, string than) => than switch
    {
        "Core" => floor is "Ui" or "Battle" or "Features",
        "Ui" => floor is "Battle" or "Features",
        _ => false,
    };

    /// <summary>
    /// The compiler fills in the path of this source, so moving it to another depth breaks the way
    /// to src/Game.
    /// </summary>
    private static string GameFolder([CallerFilePath] string file = "") =>
        Path.GetFullPath(Path.Combine(Path.GetDirectoryName(file)!, "..", "..", "src", "Game"));

    /// <summary>
    /// Strings are matched along with comments so that the slashes in "a//b" don't swallow the rest
    /// of the line.
    /// </summary>
    [GeneratedRegex(@"//.*|""(\\.|[^""\\\n])*""")]
    private static partial Regex CommentOrText();

    /// <summary>
    /// Only declarations that begin a line count, so indented, nested types are left out.
    /// </summary>
    [GeneratedRegex(@"^(?:\w+ )*(?:class|struct|enum|interface|record) (\w+)", RegexOptions.Multiline)]
    private static partial Regex TypeName();

    // Members of an enumeration may be called like a type.
    [GeneratedRegex(@"(?<![.\w])\w+\b(?! = \d)")]
    private static partial Regex Word();
}
