using VELKModel;

namespace VELKRovav;

/// <summary>The open machine's names. A default machine in the configuration takes its place.</summary>
public static class ThemeNameHelper
{
    private static string? Default => string.IsNullOrEmpty(GameConfig.default_theme) ? null : GameConfig.default_theme;

    public static string GetThemeName() => Default ?? ThemeManager.current_theme?.GetThemeName() ?? "";

    public static string GetResoureName() => Default is { } name
        ? "rovav/" + name.ToLowerInvariant()
        : ThemeManager.current_theme?.GetResourceName().ToLowerInvariant() ?? "";

    /// <summary>The key of one of the open machine's documents, such as "rotation".</summary>
    public static string GetDocumentKey(string document) =>
        $"rovav__{ThemeManager.GetInstance().GetThemeNameNotVIP().ToLowerInvariant()}__{document}";

    // The game doesn't use what follows; the names are given.

    public static string GetThemeNameNotVIP() => Default is { } name
        ? name.Contains("VIP") ? name[..name.LastIndexOf('V')] : name
        : ThemeManager.current_theme?.GetShortThemeNameLower() ?? "";
}
