namespace Gridhold;

/// <summary>The data asset "pawnbattle_config": how pawn battles sound, and how the teams fly to the front.</summary>
public sealed class PawnBattle_Config_SO
{
    /// <summary>From 0 to 1.</summary>
    public Curve pawnTravelCurve = Curve.Linear;

    [SoundRef]
    public string introSFX = "";

    [SoundRef]
    public string prepareBGM = "";

    /// <summary>Of every fight but those in dungeons.</summary>
    [SoundRef]
    public string arenaBGM = "";

    [SoundRef]
    public string dungeonBGM = "";

    public Curve GetPawnTravelCurve() => pawnTravelCurve;

    public string GetIntroSFX() => introSFX;

    public string GetPrepareBGM() => prepareBGM;

    public string GetArenaBGM() => arenaBGM;

    public string GetDungeonBGM() => dungeonBGM;
}
