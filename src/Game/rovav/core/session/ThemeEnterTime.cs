using System.Globalization;
using VELKCommon;
using VELKModel;

namespace VELKRovav;

/// <summary>When each machine was last entered.</summary>
public static class ThemeEnterTime
{
    public static string GetKey() =>
        $"{ThemeManager.GetInstance().GetThemeName()}_{ServerHelper.GetServerName().ToUpperInvariant()}_EnterTime";

    public static void SaveThemeLastEnterTime() => Settings.SetLong(GetKey(), TimeUtils.GetCurrentTimeUnix());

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
        return (TimeUtils.GetCurrentTimeUnix() - last) / 3600f;
    }
}
