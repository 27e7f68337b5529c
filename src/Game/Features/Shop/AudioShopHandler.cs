/*
 * Gives the shop its own audio handler type, adding nothing to AudioHandlerBase.
 */
namespace Gridhold;

public sealed class AudioShopHandler : AudioHandlerBase;
