/*
 * Holds a user's scores and extra text, empty rather than null by default.
 */
namespace Gridhold.PublisherSdk;

public sealed class HVORankInfoModel
{
    public string user_id = "", extends_info = "";
    public int[] scores = [];
}
