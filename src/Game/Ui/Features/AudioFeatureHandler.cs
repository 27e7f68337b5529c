/*
 * Takes all its behaviour from AudioHandlerBase and adds only a type of its own.
 */
namespace Gridhold;

public sealed class AudioFeatureHandler : AudioHandlerBase;
