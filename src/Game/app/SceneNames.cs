/// <summary>The scenes of the game; case doesn't count.</summary>
public static class SceneNames
{
    /// <summary>The first: shows the logo and loads <see cref="Start"/>.</summary>
    public const string Logo = "logo";
    public const string Start = "Start";
    public const string LoadingGame = "Loading_game";
    public const string Lobby = "lobby";

    /// <summary>Into a machine.</summary>
    public const string LoadingTheme = "Loading_theme";
    public const string LoadingThemeVertical = "Loading_theme_Vertical";

    /// <summary>Machines without a scene of their own.</summary>
    public const string Theme = "Theme";
    public const string ThemeVertical = "Theme_Vertical";

    /// <summary>Out of a machine.</summary>
    public const string LoadingLobby = "Loading_lobby";

    public static string OfMachine(string themeName) => themeName.ToLowerInvariant() + "_scene";
}
