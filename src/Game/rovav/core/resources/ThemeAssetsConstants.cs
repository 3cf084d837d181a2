namespace VELKRovav;

/// <summary>The packages that machines share, and which family shares which.</summary>
public static class ThemeAssetsConstants
{
    public const string baseRaraderirUzav = "rovav/baseraraderiruzav";
    public const string thunderStorm = "rovav/basethunderstorm";
    public const string raviduDudi = "rovav/baseravidududi";

    public static IReadOnlyList<string> RaraderirUzavThemeList { get; } = ["rudovadira", "radazuzovu"];

    public static IReadOnlyList<string> BasethunderstormThemeList { get; } = ["zarudarevov"];

    public static IReadOnlyList<string> BaseravidududiThemeList { get; } = ["rireviv"];

    /// <summary>Null for a machine of no family.</summary>
    public static string? GetThemeSeries(string themeName) => themeName.ToLowerInvariant() switch
    {
        var name when RaraderirUzavThemeList.Contains(name) => baseRaraderirUzav,
        var name when BasethunderstormThemeList.Contains(name) => thunderStorm,
        var name when BaseravidududiThemeList.Contains(name) => raviduDudi,
        _ => null,
    };

    // The game doesn't use what follows; the names are given.

    public const string themeBase = "rovav/themebase";
}
