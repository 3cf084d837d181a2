namespace VELKRovav;

/// <summary>The packages that machines share.</summary>
public static class ThemeAssetsConstants
{
    public const string baseRaraderirUzav = "rovav/baseraraderiruzav";
    public const string thunderStorm = "rovav/basethunderstorm";
    public const string raviduDudi = "rovav/baseravidududi";

    /// <summary>The one that the machine's factory names; null for a machine of no family.</summary>
    public static string? GetThemeSeries(string themeName) =>
        RovavClasses.FindInAnyCase(themeName.ToLowerInvariant())?.GetFamilyPackage();

    // The game doesn't use what follows; the names are given.

    public const string themeBase = "rovav/themebase";

    public static IReadOnlyList<string> RaraderirUzavThemeList { get; } = ["rudovadira", "radazuzovu"];

    public static IReadOnlyList<string> BasethunderstormThemeList { get; } = ["zarudarevov"];

    public static IReadOnlyList<string> BaseravidududiThemeList { get; } = ["rireviv"];
}
