using System.Globalization;
using VELKCommon;

namespace VELKNet;

public static class NetTimeUtils
{
    /// <summary>Seconds from the device's clock to the server's, as text; empty while unknown.</summary>
    public static string server_client_difference { get; set; } = "";

    public static double GetCurrentTimeUnix2() => TimeUtils.GetCurrentTimeUnix2();

    public static long GetCurrentTimeUnix() => TimeUtils.GetCurrentTimeUnix();

    /// <summary>0 while the difference is unknown.</summary>
    public static double GetCurServerTimeUnix() => server_client_difference.Length == 0
        ? 0
        : GetCurrentTimeUnix2() + double.Parse(server_client_difference, CultureInfo.InvariantCulture);
}
