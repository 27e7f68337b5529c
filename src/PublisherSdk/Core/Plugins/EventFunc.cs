/*
 * Receives the arguments of one HVUDllInvoke.Send in a list that the event's listeners share, so a
 * change shows to later ones.
 */
namespace Gridhold.PublisherSdk;

public delegate void EventFunc(List<object> list_args);
