/*
 * Keys that CloudFunctionAPI maps to paths; a new one needs an entry there, or GetFunctionUrl
 * throws.
 */
namespace Gridhold;

public static class CloudFunctionNames
{
    public const string F_TOKEN = "F_TOKEN";
    public const string F_GET_TIME = "F_GET_TIME";
    public const string F_VERSION = "F_VERSION";
    public const string F_ACCOUNT = "F_ACCOUNT";
    public const string F_PROGRESS_SYNC = "F_PROGRESS_SYNC";
    public const string F_MAIL = "F_MAIL";
}
