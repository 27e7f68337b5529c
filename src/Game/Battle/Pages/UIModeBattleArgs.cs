/*
 * Carries the page name that UIModeBattle appends to "ui_mode_battle_".
 */
namespace Gridhold;

public sealed class UIModeBattleArgs : UIBaseArgs
{
    public string targetPage = "";
    public string? displayArgs;
}
