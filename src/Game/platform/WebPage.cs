using System.ComponentModel;
using System.Diagnostics;

/// <summary>Opens pages and mails outside the game.</summary>
public static class WebPage
{
    private static readonly string[] Allowed = [Uri.UriSchemeHttps, Uri.UriSchemeHttp, Uri.UriSchemeMailto];

    /// <summary>What opens them; tools and tests put their own in place.</summary>
    public static Action<string> Opener { get; set; } = OpenWithSystem;

    /// <summary>
    /// Addresses also come from the server: nothing but pages and mails may open, no program or file.
    /// </summary>
    public static void Open(string? address)
    {
        if (Uri.TryCreate(address, UriKind.Absolute, out var uri) && Allowed.Contains(uri.Scheme))
        {
            Opener(uri.AbsoluteUri);
        }
        else
        {
            LumexDebug.LogWarning("Not opened: " + address);
        }
    }

    private static void OpenWithSystem(string address)
    {
        try
        {
            Process.Start(new ProcessStartInfo(address) { UseShellExecute = true })?.Dispose();
        }
        catch (Exception error) when (error is Win32Exception or InvalidOperationException
            or PlatformNotSupportedException)
        {
            LumexDebug.LogException(error);
        }
    }
}
