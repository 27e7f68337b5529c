namespace Gridhold;

/// <summary>How a pawn's body shows and sounds.</summary>
public sealed class PawnView : Component
{
    /// <summary>The least seconds between two sounds of its launches.</summary>
    public float launchAudioStep;

    public float launchAudioVolumeMulti = 1f;

    /// <summary>The ring on the ground tells whose it is.</summary>
    [Authored(Optional = true)]
    public SpriteRenderer? imgTeam;

    public void ShowTeam(UnitBase unit)
    {
        if (imgTeam is not null) imgTeam.Color = UtilityColor.Instance.GetTeamColor(unit.IsPlayerSide);
        // Both teams wait with their weapons toward each other.
        if (!unit.IsPlayerSide && unit.unitViewBasic.aimBody is { } weapon) weapon.LocalRotation = 180f;
    }
}
