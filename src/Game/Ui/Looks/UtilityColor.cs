/*
 * Gives the game one place to ask for colours: OnCreate loads the colour sheet, and the getters
 * pass their question on to it. Only the rarity tag for rich text is worked out here.
 */
namespace Gridhold;

/// <summary>Answers which colour something has.</summary>
public sealed class UtilityColor : Singleton<UtilityColor>
{
    /// <summary>
    /// Until OnCreate has run, this is a blank sheet whose colours are unset.
    /// </summary>
    public ColorSheet colorSheet = new();

    public Rgba GetDamageColor(DamageType damageType) => colorSheet.GetDamageColor(damageType);

    public Rgba GetCriticDamageColor() => colorSheet.GetCriticDamageColor();

    public Rgba GetRarityColor(Rarity rarity) => colorSheet.GetRarityColor(rarity);

    public Rgba GetHealthBarColor(int healthBarCount) => colorSheet.GetHealthBarColor(healthBarCount);

    public Rgba GetTeamColor(bool isPlayerSide) => colorSheet.GetTeamColor(isPlayerSide);

    public Rgba GetTeamTrailColor(bool isPlayerSide) => colorSheet.GetTeamTrailColor(isPlayerSide);

    public Rgba GetPowerColor(bool isOver) => colorSheet.GetPowerColor(isOver);

    public Rgba GetAttributeValueColor(AttributeValueType attributeValueType) => colorSheet.GetAttributeValueColor(attributeValueType);

    /// <summary>The text, tagged with the colour of the rarity.</summary>
    public string GetStringRarityColor(string content, Rarity rarity)
    {
        Rgba color = GetRarityColor(rarity);
        // The tag carries red, green and blue only; the alpha of the colour is dropped.
        return $"<color=#{Byte(color.R):X2}{Byte(color.G):X2}{Byte(color.B):X2}>{content}</color>";

        // The clamp keeps a channel within two hex digits: 1.2 becomes 255 and is written FF,
        // while 0.5 gives 127.5, rounds to 128 and is written 80.
        static int Byte(float channel) => (int)MathF.Round(Math.Clamp(channel, 0f, 1f) * 255f);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        // A missing sheet stops the creation here, rather than leaving the blank colours in use.
        colorSheet = Assets.Get<ColorSheet>("color_sheet") ?? throw new InvalidDataException("The colour sheet is missing");
    }
}
