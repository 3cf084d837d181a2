namespace VELKRovav;

/// <summary>How a machine is packed; names are in lower case.</summary>
public static class ThemeSceneHelper
{
    private static readonly HashSet<string> SceneThemeList =
    [
        "rarariduv", "vedererud", "vozaviru", "zozavideva", "redevidurozud", "vodurudidariz", "vuvadidorud", "zevi",
        "dederavere", "rudedazovezovure", "vazevurezoviri", "zerorizide", "zirorivuza", "goldfish",
        "rozovavarezedivo",
    ];

    private static readonly HashSet<string> ab_themeList =
    [
        "vozaviru", "vodurudidariz", "vuvadidorud", "vazevurezoviri", "zevi", "zirorivuza", "vazovevudizur",
        "revorareve", "vadavideza", "puppygrand", "zarudarevov2", "duvidazodor", "zaradevavivere", "vovafravo",
        "zividazarezez", "vorozavada", "zevovudadur", "zoreravaradaru", "zovarededuruzeruri", "rarariduv",
        "dizederur", "rorevudodid", "zozavideva", "vedererud", "redevidurozud", "dederavere", "rudovadira",
        "baseraraderiruzav", "rireviv", "baseravidududi", "radazuzovu", "basethunderstorm", "rudedazovezovure",
        "zerorizide", "goldfish", "rozovavarezedivo",
    ];

    /// <summary>Whether the machine has a scene of its own.</summary>
    public static bool IsSceneTheme(string themeName) => SceneThemeList.Contains(themeName);

    /// <summary>Whether its art comes as an asset package.</summary>
    public static bool IsABResTheme(string themeName) => ab_themeList.Contains(themeName);
}
