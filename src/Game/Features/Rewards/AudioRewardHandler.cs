/*
 * Adds no behaviour of its own to AudioHandlerBase, only a distinct type.
 */
namespace Gridhold;

public sealed class AudioRewardHandler : AudioHandlerBase;
