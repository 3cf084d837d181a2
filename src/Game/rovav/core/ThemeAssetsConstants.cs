namespace VELKRovav;

/// <summary>The packages that machines share, and which family shares which.</summary>
public static class ThemeAssetsConstants
{
    public const string themeBase = "rovav/themebase";
    public const string baseRaraderirUzav = "rovav/baseraraderiruzav";
    public const string thunderStorm = "rovav/basethunderstorm";
    public const string raviduDudi = "rovav/baseravidududi";

    private static readonly Dictionary<string, string> Series = new()
    {
        ["rudovadira"] = baseRaraderirUzav,
        ["radazuzovu"] = baseRaraderirUzav,
        ["zarudarevov"] = thunderStorm,
        ["rireviv"] = raviduDudi,
    };

    /// <summary>Null for a machine of no family.</summary>
    public static string? GetThemeSeries(string themeName) => Series.GetValueOrDefault(themeName.ToLowerInvariant());
}
