using System.Globalization;
using VELKModel;

namespace VELKRovav;

/// <summary>When each machine was last entered.</summary>
public static class ThemeEnterTime
{
    public static string GetKey() =>
        $"{ThemeManager.GetInstance().GetThemeName()}_{ServerHelper.GetServerName().ToUpperInvariant()}_EnterTime";

    /// <summary>By the computer's clock, since the game's own is another one at the next start.</summary>
    private static long Now => (long)Time.UnixSeconds;

    public static void SaveThemeLastEnterTime() => Settings.SetLong(GetKey(), Now);

    /// <summary>Hours since the open machine was last entered; 0 for the first time.</summary>
    public static float GetThemeLastEnterTimePass()
    {
        if (Settings.GetString(GetKey()) is not { } text)
        {
            return 0;
        }
        if (!long.TryParse(text, CultureInfo.InvariantCulture, out long last))
        {
            LumexDebug.LogErrorFormat("GetThemeLastEnterTimePass long.TryParse Failded, value is {0}", text);
            return 0;
        }
        return (Now - last) / 3600f;
    }
}
