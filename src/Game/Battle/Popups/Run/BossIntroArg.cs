namespace Gridhold;

public sealed class BossIntroArg : PopupArgs
{
    /// <summary>The address of the boss's picture.</summary>
    public string bossSprite = "";

    /// <summary>As players read it.</summary>
    public string bossName = "";

    public string sfx_bossIntro = "";
}
