namespace VELKRovav;

/// <summary>How a machine is packed; names are in lower case. A new machine needs no entry here.</summary>
public static class ThemeSceneHelper
{
    /// <summary>These are downloaded as one enciphered file each.</summary>
    private static readonly HashSet<string> FileThemeList = ["zarudarevov", "zazodezuviduvoz", "zedazazovar"];

    /// <summary>What several machines share, packed like a machine.</summary>
    private static readonly HashSet<string> SharedThemeList =
        ["baseraraderiruzav", "baseravidududi", "basethunderstorm"];

    /// <summary>Whether the machine has a scene of its own, as its factory says.</summary>
    public static bool IsSceneTheme(string themeName) =>
        RovavClasses.FindInAnyCase(themeName)?.HasOwnScene() == true;

    /// <summary>Whether its art comes as an asset package. Only a name with a factory can: all others are files.</summary>
    public static bool IsABResTheme(string themeName) => SharedThemeList.Contains(themeName)
        || (!FileThemeList.Contains(themeName) && RovavClasses.FindInAnyCase(themeName) is not null);
}
