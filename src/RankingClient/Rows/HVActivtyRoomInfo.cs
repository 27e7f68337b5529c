namespace Gridhold.RankingClient;

/// <summary>A player in a room of an activity.</summary>
public sealed class HVActivtyRoomInfo
{
    public string user_id = "";
    public string extends_info = "";

    public override string ToString() => $"ActivtyRoomInfo{{user_id='{user_id}', extends_info='{extends_info}'}}";
}
