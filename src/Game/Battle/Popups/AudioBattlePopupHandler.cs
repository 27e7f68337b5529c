/*
 * Gives battle popups their own type of audio handler, with nothing added to the base.
 */
namespace Gridhold;

public sealed class AudioBattlePopupHandler : AudioHandlerBase;
