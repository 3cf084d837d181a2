/// <summary>Where analytics events happen.</summary>
public static class EventPlace
{
    /// <summary>
    /// Fits the place argument of PlatformHelper.SetUserEvent, which is empty by default.
    /// </summary>
    public const string LOBBY = "lobby";
    public const string INBOX = "inbox";
    public const string LOADING = "loading";
    public const string SETTING = "setting";
}
