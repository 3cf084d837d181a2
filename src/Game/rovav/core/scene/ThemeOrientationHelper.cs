using VELKModel;

namespace VELKRovav;

public static class ThemeOrientationHelper
{
    private static readonly HashSet<string> Portrait =
    [
        "puppygrand", "vozudarizev", "zarudarevov2", "vorozavada", "vadavideza", "zevovudadur", "zoreravaradaru",
        "vovafravo", "rarariduv", "vozaviru", "redevidurozud", "zevi", "dederavere", "rudedazovezovure",
        "vazevurezoviri", "zerorizide",
    ];

    public static bool IsThemeVertical(string themeName) => Portrait.Contains(themeName.ToLowerInvariant());

    public static Theme.Orientation GetThemeOrientation(string themeName) =>
        IsThemeVertical(themeName) ? Theme.Orientation.Vertical : Theme.Orientation.Horizontal;
}
