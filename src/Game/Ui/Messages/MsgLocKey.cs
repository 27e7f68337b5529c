/*
 * Holds text keys for update messages, which must match the text files letter for letter.
 */
namespace Gridhold;

public static class MsgLocKey
{
    public const string MSG_LOC_UPDATE_VERSION_FORCED = "msg/msg_update/msg_update_version_froced";
    public const string MSG_LOC_UPDATE_INVALID_APP = "msg/msg_update/msg_update_invalid_app";
}
