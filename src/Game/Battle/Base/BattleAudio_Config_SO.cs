/*
 * Holds one sound name each for preparing, fighting and the boss, and hands them out through plain
 * getters.
 */
namespace Gridhold;

/// <summary>The music of a theme's battles.</summary>
public sealed class BattleAudio_Config_SO
{
    [SoundRef]
    public string prepareBGM = "";

    [SoundRef]
    public string fightBGM = "";

    [SoundRef]
    public string bossBGM = "";

    public string GetPrepareBGM() => prepareBGM;

    public string GetFightBGM() => fightBGM;

    public string GetBossBGM() => bossBGM;
}
