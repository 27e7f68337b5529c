/*
 * Adds no members to AudioHandlerBase; its behaviour is all inherited.
 */
namespace Gridhold;

public sealed class AudioMarketHandler : AudioHandlerBase;
