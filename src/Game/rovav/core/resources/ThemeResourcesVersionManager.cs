/*
 * Maps package names to version folders through a table grouped by version, which is easy to edit,
 * and a dictionary built from it, which is quick to ask. "goldfish" gives "v1.00.80", "hall" gives
 * an empty string, and a name that no row lists gives the oldest version.
 */
namespace VELKRovav;

/// <summary>The version folder of every package that is downloaded as a file.</summary>
public static class ThemeResourcesVersionManager
{
    /// <summary>
    /// Answers for unlisted packages, so leaving a package out of the table is not the same as
    /// listing it under "".
    /// </summary>
    private const string Oldest = "V1.00.40";

    /// <summary>
    /// Package names must be in lower case, since the lookup lowers only the name it is given. This
    /// field must also stay above Versions: static initializers run in the order of the text.
    /// </summary>
    private static readonly (string Version, string[] Packages)[] Table =
    [
        ("",
        [
            "rovav/themebase", "symbol", "hall", "publicbase", "timingbonus", "dailyloginbonus", "buy", "mailbox",
            "piggybank", "vipsystem",
        ]),
        ("v1.00.80",
        [
            "rudedazovezovure", "rudedazovezovurescene", "zirorivuza", "zirorivuzascene", "vazevurezoviri",
            "vazevurezoviriscene", "zerorizide", "zerorizidescene", "goldfish", "goldfishscene", "rozovavarezedivo",
            "rozovavarezedivoscene",
        ]),
        ("v1.00.78",
        [
            "vorozavada", "dailytask", "bingogame",
        ]),
        ("v1.00.72",
        [
            "dederavere", "dederaverescene", "vuvadidorud", "vuvadidorudscene", "zevi", "zeviscene", "fravowheel",
            "fravolots",
        ]),
        ("v1.00.70",
        [
            "vozaviruscene",
        ]),
        ("v1.00.64",
        [
            "vovafravo", "rarariduv", "rarariduvscene", "vedererud", "vedererudscene", "vozaviru", "zoreravaradaru",
            "vadavideza", "zozavideva", "zozavidevascene", "redevidurozud", "redevidurozudscene", "vodurudidariz",
            "vodurudidarizscene", "puppygrand", "revorareve", "award", "dailytaskspin", "mothcard", "wheeldaily",
            "quest", "collection", "rovav/baseravidududi", "rovav/baseraraderiruzav", "rovav/basethunderstorm",
        ]),
        ("v1.00.56",
        [
            "zovarededuruzeruri", "zevovudadur", "zazodezuviduvoz",
        ]),
        ("v1.00.50",
        [
            "zividazarezez",
        ]),
        ("v1.00.48",
        [
            "vazovevudizur",
        ]),
        ("v1.00.46",
        [
            "duvidazodor",
        ]),
        ("v1.00.44",
        [
            "dizederur",
        ]),
    ];

    /// <summary>
    /// Turns each row into pairs of package and version. A package listed in two rows makes
    /// ToDictionary throw, and the class then fails on first use.
    /// </summary>
    private static readonly Dictionary<string, string> Versions = Table
        .SelectMany(row => row.Packages.Select(package => (package, row.Version)))
        .ToDictionary(row => row.package, row => row.Version);

    /// <summary>Empty for a package without a version folder.</summary>
    public static string GetThemeResourcesVersion(string themeName) =>
        Versions.GetValueOrDefault(themeName.ToLowerInvariant(), Oldest);
}
