using VELKCom;

/// <summary>The stable key of this computer, which the login sends.</summary>
public static class DeviceIDManager
{
    public delegate void DeviceIDHandler(string deviceID);

    public static event DeviceIDHandler? deviceIDHandler;

    /// <summary>Tells the handlers, at once or later.</summary>
    public static void GetDeviceID() =>
        deviceIDHandler?.Invoke(calcMd5(PlatformHelper.GetPlatformHelper().GetDeviceID()));

    public static string calcMd5(string srcStr) => Constants.GetMD5(srcStr);
}
