/*
 * Splits the joined clip columns in Init, after which each request draws one clip at random from
 * its array.
 */
namespace Gridhold;

/// <summary>A row of "unit_audio_data": the sounds of a body family.</summary>
public sealed class UnitAudioArgs
{
    public string unitAudioKey = "";
    public string _attackClips = "";
    public string _getHitClips = "";
    public string _dieClips = "";

    public string[] attackClips { get; private set; } = [];

    public string[] getHitClips { get; private set; } = [];

    public string[] dieClips { get; private set; } = [];

    public void Init()
    {
        attackClips = [.. ListAssetsParser.ParseListedString(_attackClips)];
        getHitClips = [.. ListAssetsParser.ParseListedString(_getHitClips)];
        dieClips = [.. ListAssetsParser.ParseListedString(_dieClips)];
    }

    public string GetAttackClip() => Any(attackClips);

    public string GetTakenHitClip() => Any(getHitClips);

    public string GetDieClip() => Any(dieClips);

    /// <summary>
    /// An empty array gives an empty string, so callers must expect one. The draw uses Rng.Looks,
    /// not the Rng.Rules that critical hits are rolled with.
    /// </summary>
    private static string Any(string[] clips) => clips.Length == 0 ? "" : Rng.Looks.Pick(clips);
}
