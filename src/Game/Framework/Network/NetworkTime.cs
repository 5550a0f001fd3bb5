using System.Globalization;
using Zorvel.Framework.Vexo;

namespace Zorvel.Framework.Network;

public static class NetworkTime
{
    private const string DatePattern = "ddd, dd MMM yyyy HH:mm:ss 'GMT'";

    public static DateTime GetLocalTime() => World.Current.Clock.Now;

    /// <summary>Universal time as a web server tells it; the local time where that is asked for, or the build names no server.</summary>
    /// <exception cref="HttpRequestException">The server does not answer.</exception>
    /// <exception cref="FormatException">Its answer has no date.</exception>
    public static async Task<DateTime> GetInternetTime(bool isLocalTime)
    {
        var server = VexoKitApp.Instance.TimeServer;
        if (isLocalTime || server == "")
            return GetLocalTime();
        var answer = await World.Current.Network.Head(server);
        if (answer.Error is { } error)
            throw new HttpRequestException(error);
        return DateTime.ParseExact(
            answer.Headers.GetValueOrDefault("date", ""), DatePattern, CultureInfo.InvariantCulture,
            DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal);
    }
}
