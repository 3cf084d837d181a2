/*
 * Describes one lobby entry. The constructors settle its name, series and orientation once, and
 * the names of its art and packages are computed from Name on each call. Those go through
 * GetThemeNameNotVIP, so a VIP entry shares the files of the ordinary machine while Name keeps the
 * mark. Local and download paths both build on GetPackagePath, and IsResourceReady looks for the
 * local ones on disk.
 */
using System.Text.Json.Nodes;
using VELKAssets;
using VELKCom;
using VELKRovav;
using VELKTheme;

namespace VELKModel;

/// <summary>A slot machine of the lobby, with every name and path that follows from its own name.</summary>
public sealed class Theme
{
    /// <summary>
    /// CutVip looks for this with case, then cuts at the last capital V: VoreZaduVIP becomes
    /// VoreZadu.
    /// </summary>
    private const string VipMark = "VIP";

    public Theme(JsonNode jsonData, bool isVip)
    {
        // Must come first: PlayingName falls back to it, and the jackpot, series and orientation
        // lookups below read it.
        Name = JsonUtil.GetString(jsonData, "theme_name", "");
        Tag = JsonUtil.GetString(jsonData, "tag");
        IconType = JsonUtil.GetString(jsonData, "icon", "small");
        PlayingName = JsonUtil.GetString(jsonData, "playing", Name);
        // Takes the name with its VIP mark, as the VIP table's keys have it. Null for a machine
        // that the chosen table doesn't list.
        LobbyJackpotInfo = LobbyJackpotConfig.GetJackpotInfo(Name, isVip);
        Coming = JsonUtil.GetInt(jsonData, "coming", 1);
        UnlockLevel = JsonUtil.GetInt(jsonData, isVip ? "unlock_vip_level" : "unlock_level");
        gameType = JsonUtil.GetString(jsonData, "gametype");
        Series = ThemeAssetsConstants.GetThemeSeries(Name);
        // The mark is cut, so a VIP entry is turned the same way as its ordinary machine.
        orientation = ThemeOrientationHelper.GetThemeOrientation(GetThemeNameNotVIP());
    }

    /// <summary>A machine known by its name only.</summary>
    public Theme(string name)
    {
        // No jackpot is looked up here, so LobbyJackpotInfo stays null even for a listed machine.
        // The icon stays small, Coming 1 and UnlockLevel 0.
        Name = PlayingName = name;
        Tag = "";
        gameType = "default";
        Series = ThemeAssetsConstants.GetThemeSeries(GetThemeNameNotVIP());
        orientation = ThemeOrientationHelper.GetThemeOrientation(GetThemeNameNotVIP());
    }

    public enum Orientation
    {
        Horizontal = 0,
        Vertical = 1,
    }

    /// <summary>The machine being entered.</summary>
    public static string? currentThemeName { get; set; }

    public string Name { get; }

    public string? Tag { get; }

    /// <summary>"small" or "big".</summary>
    public string IconType { get; } = "small";

    /// <summary>The machine whose logic plays this entry.</summary>
    public string PlayingName { get; }

    public int Coming { get; } = 1;

    public int UnlockLevel { get; }

    public string? gameType { get; }

    /// <summary>The package shared by the machine's family.</summary>
    public string? Series { get; }

    public Orientation orientation { get; }

    public LobbyJackpotInfo? LobbyJackpotInfo { get; }

    /// <summary>Under maintenance.</summary>
    public bool IsFixing { get; private set; }

    /// <summary>Whether the machine's art is on this computer.</summary>
    public static bool IsResourceReady(Theme theme)
    {
        // These themes count as ready without a look at the disk. The name is passed in lower case
        // with its VIP mark still on.
        if (ThemeSceneHelper.IsABResTheme(theme.Name.ToLowerInvariant()))
        {
            return true;
        }
        // A scene theme needs two packages, its own and the one ending in "scene"; others need
        // only the first.
        return FileUtils.IsFileExist(theme.GetLocalPath() + ".bytes")
            && (!ThemeSceneHelper.IsSceneTheme(theme.GetShortThemeNameLower())
                || FileUtils.IsFileExist(theme.GetSceneLocalPath() + ".bytes"));
    }

    public void SetFix(bool fix) => IsFixing = fix;

    public string GetThemeName() => Name;

    public string GetThemeNameNotVIP() => CutVip(Name);

    /// <summary>
    /// Cuts before lowering, since CutVip wouldn't find the mark in lower case.
    /// </summary>
    public string GetShortThemeNameLower() => GetThemeNameNotVIP().ToLowerInvariant();

    public string GetResourceName() => "rovav/" + GetShortThemeNameLower();

    /// <summary>
    /// PuppyGrand with a small icon gives symbol__puppygrand_small.
    /// </summary>
    public string GetIconName() => $"symbol__{GetShortThemeNameLower()}_{IconType}";

    public string? GetLoadingName() => GetLoadingPicture(".jpg");

    public string? GetProcessBarName1() => GetLoadingPicture("_1.png");

    public string? GetProcessBarName2() => GetLoadingPicture("_2.png");

    public string? GetProcessBarName3() => GetLoadingPicture("_3.png");

    public string GetLocalPath() => GetPackagePath(GetShortThemeNameLower());

    public string GetSceneLocalPath() => GetPackagePath(GetShortThemeNameLower() + "scene");

    /// <summary>
    /// Adds the local path, version folder included, to the resource path without a separator
    /// between them. The backup differs only in its prefix.
    /// </summary>
    public string GetDownLoadPath() => GameConfig.GetResourcePath() + GetLocalPath();

    public string GetBackupDownLoadPath() => GameConfig.GetBackupResourcePath() + GetLocalPath();

    public string GetDownLoadScenePath() => GameConfig.GetResourcePath() + GetSceneLocalPath();

    public string GetBackupDownLoadScenePath() => GameConfig.GetBackupResourcePath() + GetSceneLocalPath();

    public bool IsVertical() => orientation == Orientation.Vertical;

    /// <summary>DuvidazOdorVIP is the VIP room's DuvidazOdor.</summary>
    internal static string CutVip(string name) =>
        name.Contains(VipMark, StringComparison.Ordinal) ? name[..name.LastIndexOf('V')] : name;

    /// <summary>
    /// The version is looked up for each package, so a machine and its scene may have different
    /// ones. With version 3, puppygrand gives rovav/3/puppygrand; with an empty version,
    /// rovav/puppygrand.
    /// </summary>
    private static string GetPackagePath(string package)
    {
        string version = ThemeResourcesVersionManager.GetThemeResourcesVersion(package);
        return version.Length == 0 ? "rovav/" + package : $"rovav/{version}/{package}";
    }

    /// <summary>
    /// The ending carries the extension: "_1.png" gives loading/loading_puppygrand_1.png.
    /// </summary>
    private string? GetLoadingPicture(string ending) =>
        FileUtils.GetWWWFullPath($"loading/loading_{GetShortThemeNameLower()}{ending}", true);

    // The game doesn't use what follows; the names are given.

    public int Id { get; set; }

    /// <summary>
    /// Made from the enum member's name, so renaming Horizontal or Vertical changes the art names
    /// built below.
    /// </summary>
    private string OrientationText => orientation.ToString().ToLowerInvariant();

    public string GetThemeSceneNameNotVIP() => GetThemeNameNotVIP() + "scene";

    public string GetThemeTitleName() => $"icons__{OrientationText}__title__{GetShortThemeNameLower()}";

    public string GetThemeShowName() => $"icons__{OrientationText}__exhibition__{GetShortThemeNameLower()}";

    public string GetThemeExplainName() => $"icons__{OrientationText}__name__{GetShortThemeNameLower()}";

    public string GetThemeExplainIcon() => "lobby__prefabs__fab_explain_icon_" + OrientationText;

    public string GetOrientation() => OrientationText;

    public string? GetSeries() => Series;
}
