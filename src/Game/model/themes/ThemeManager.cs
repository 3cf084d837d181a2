using System.Globalization;
using VELKRovav;

namespace VELKModel;

/// <summary>The lobby's machines, and the one that the player is in.</summary>
public sealed class ThemeManager
{
    private static readonly ThemeManager _instance = new();

    private ThemeManager()
    {
    }

    public enum EnterThemeType
    {
        LobbyButton = 0,
        PromotionBar = 1,
        Inobx = 2,
        DefaultTheme = 3,
        ZevurOvoda = 4,
        VipRoomButton = 5,
    }

    /// <summary>A machine is about to be entered.</summary>
    public static event Action<Theme>? Chosen;

    /// <summary>The machine that the player is in, on his way to or just leaving; none in the lobby.</summary>
    public static Theme? current_theme
    {
        get => MachineVisit.Current.Theme;
        set
        {
            MachineVisit.Current.Theme = value;
            if (value is not null)
            {
                Chosen?.Invoke(value);
            }
        }
    }

    public List<Theme>? normalList { get; set; }

    public List<Theme>? vipList { get; set; }

    public List<Theme>? bigList { get; set; }

    /// <summary>How the player came into the machine.</summary>
    public EnterThemeType enterThemeType { get; set; }

    /// <summary>The machine quest that requests tell.</summary>
    public int questID { get; set; }

    private static string DefaultTheme => GameConfig.default_theme ?? "";

    public static ThemeManager GetInstance() => _instance;

    public static void SetCurrentTheme(Theme? theme) => current_theme = theme;

    public List<Theme>? GetBigThemeList() => bigList;

    public List<Theme>? GetNormalIconThemeList() => normalList;

    /// <summary>Big icons first; case doesn't count.</summary>
    public Theme? GetThemeByName(string name) => new[] { bigList, normalList, vipList }
        .SelectMany(list => list ?? [])
        .FirstOrDefault(theme => string.Equals(theme.Name, name, StringComparison.OrdinalIgnoreCase));

    public string GetThemeName() => DefaultTheme.Length > 0 ? DefaultTheme : current_theme?.Name ?? "";

    public string GetThemeNameNotVIP() =>
        DefaultTheme.Length > 0 ? Theme.CutVip(DefaultTheme) : current_theme?.GetShortThemeNameLower() ?? "";

    /// <summary>The prefix of the machine's art.</summary>
    public string GetThemeResourcesName() => "rovav/" + GetThemeNameNotVIP().ToLowerInvariant();

    public void ClearEnterThemeType() => enterThemeType = EnterThemeType.LobbyButton;

    public void EnterTheme(string themeName, EnterThemeType enterThemeType) =>
        EnterTheme(GetThemeByName(themeName), enterThemeType);

    /// <summary>Goes to the machine's loading scene.</summary>
    public void EnterTheme(Theme? theme, EnterThemeType enterThemeType)
    {
        ArgumentNullException.ThrowIfNull(theme);
        this.enterThemeType = enterThemeType;
        LumexDebug.Log("加载主题：" + theme.GetShortThemeNameLower());
        current_theme = theme;
        Theme.currentThemeName = theme.Name.Contains("_vip", StringComparison.Ordinal)
            ? theme.Name.Split('_')[0]
            : theme.Name;
        string userId = UserData.user.GetUserID().ToString(CultureInfo.InvariantCulture);
        PlatformHelper.GetPlatformHelper().SetUserEvent(userId, EventParam.THEME_ENTER, "");
        Scenes.Load(theme.IsVertical() ? SceneNames.LoadingThemeVertical : SceneNames.LoadingTheme);
    }

    // The game doesn't use what follows; the names are given.

    private static readonly string[] singleGame = ["RivoVadoraz"];

    public List<Theme>? GetNormalList() => normalList;

    public List<Theme>? GetVipList() => vipList;

    public List<Theme>? GetVipIconThemeList() => vipList;

    public bool IsSingleGame(string themeName) => singleGame.Contains(themeName);
}
