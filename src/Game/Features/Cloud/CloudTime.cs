using Newtonsoft.Json.Linq;

namespace Gridhold;

/// <summary>The time by the service's clock, which no player can turn.</summary>
public static class CloudTime
{
    /// <summary>Sets the game's clock by the service's. The first callback runs before the last login is forgotten.</summary>
    /// <returns>Whether an answer came.</returns>
    public static async Task<bool> GetNetTime(this TimeManager time, Action<long>? onSuccess, Action? onFailure, Action? onTimeout)
    {
        bool isTold = false;
        await CloudFunction.PostCloudFunctionAsync(
            CloudFunctionAPI.GetFunctionUrl(CloudFunctionNames.F_GET_TIME), """{"zone":"Global"}""", OnSuccess, OnConflict, onFailure, onTimeout, needLoading: true);
        return isTold;

        void OnSuccess(string content)
        {
            long timespan = (long?)JObject.Parse(content)["timespan"] ?? throw new InvalidDataException("The reply has no time");
            // A time that no calendar knows ends here.
            DateTimeOffset.FromUnixTimeSeconds(timespan);
            time.Stamp(timespan);
            time.UpdateAFKTime();
            isTold = true;
            onSuccess?.Invoke(timespan);
            time.UpdateLoginTime();
            Log.Info($" === TimeManager: get network time succeed, offline seconds: {time.secAFK} ===");
        }

        void OnConflict()
        {
            onFailure?.Invoke();
            Log.Info(" === TimeManager: failed to get network time, offline seconds: 0 ===");
        }
    }
}
