namespace Gridhold;

/// <summary>A board needs a reward for each of its tiles, and the first level a board.</summary>
internal sealed class RavePartyCheck : ContentCheck
{
    public override int Order => 22;

    public override void Run(Action<string> fault)
    {
        List<ContentRow> rows = [.. RowSets.Rows(typeof(RavePartyMapData))];
        if (!rows.Exists(static row => ((RavePartyMapData)row.Row).unlockLevel == 1)) fault("all_rave_party_data: level 1 has no board");
        foreach (ContentRow row in rows)
        {
            var map = (RavePartyMapData)row.Row;
            if (map.gridCount < 1 || map.listRavePartyMapRewardData.Sum(static reward => reward.rewardCount) < map.gridCount) fault($"{row.File}: {row.Key}: there are too few rewards for its tiles");
            if (map.listRavePartyMapRewardData.Exists(static reward => reward.divideValue < 1)) fault($"{row.File}: {row.Key}: divideValue must be at least 1");
        }
    }
}
