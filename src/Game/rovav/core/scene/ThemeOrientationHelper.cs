using VELKModel;

namespace VELKRovav;

/// <summary>A machine's factory tells how it is played. A new one needs no entry here.</summary>
public static class ThemeOrientationHelper
{
    /// <summary>Portrait machines without a factory.</summary>
    private static readonly HashSet<string> Others = ["vozudarizev"];

    public static bool IsThemeVertical(string themeName)
    {
        string name = themeName.ToLowerInvariant();
        return RovavClasses.FindInAnyCase(name)?.IsPortrait() ?? Others.Contains(name);
    }

    public static Theme.Orientation GetThemeOrientation(string themeName) =>
        IsThemeVertical(themeName) ? Theme.Orientation.Vertical : Theme.Orientation.Horizontal;
}
