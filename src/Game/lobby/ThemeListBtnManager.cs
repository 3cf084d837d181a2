/*
 * Connects the machines' buttons and decides what a press leads to. OnUpdate waits for the lobby's
 * isIconReady, collects the buttons into themeList and gives each its handler. OnButttonClick then
 * refuses the press, starts a download through the icon's badge, or calls Enter, which goes on in
 * a routine of GameManager. Until the buttons are collected themeList is empty, and the lookups by
 * name find nothing.
 */
using System.Collections;
using VELKAss.Download;
using VELKFunction.Lobby;
using VELKModel;
using VELKNet;
using VELKPopup.Advertising;

namespace VELKRovav;

/// <summary>What a press on a machine's icon does: refuse, download or enter.</summary>
public sealed class ThemeListBtnManager : Component
{
    private const string ListName = "ThemeListContant";
    private const int DownloadStep = 15;
    private const int SceneDownloadStep = 14;
    private const float RefusalSeconds = 3;

    /// <summary>
    /// On the first visit the machine's loading screen is fetched; the player waits no longer for it.
    /// </summary>
    private const float LongestArtSeconds = 1;

    /// <summary>Where the system doesn't tell it.</summary>
    private const float UsualDpi = 96;

    private static readonly Color DARK_ICON_COLOR = new(50 / 255f, 50 / 255f, 50 / 255f);

    private LobbySceneBase? lobby;
    private Button[] themeList = [];

    /// <summary>
    /// The level is tested before the download, so a locked machine is refused without fetching
    /// anything. Only a machine with no visible badge is entered.
    /// </summary>
    public void OnButttonClick(Button button)
    {
        // A second press would enter twice.
        button.IsInteractable = false;
        if (ThemeManager.GetInstance().GetThemeByName(button.GameObject.Name) is not { IsFixing: false } theme)
        {
            return;
        }
        if (UserData.user.Level < theme.UnlockLevel)
        {
            BaseSoundPlayer.Instance?.PlayButtonClick();
            InvalidThemeButtonClick(button, "FROM\nLEVEL " + theme.UnlockLevel);
        }
        else if (FindBadge(button) is { } badge)
        {
            BaseSoundPlayer.Instance?.PlayButtonClick();
            // The loading screen's art is fetched alongside the machine, and the badge gets hold
            // of that download.
            StartRoutine(badge.StartDownload(DownloadLoadingArt(GameObject, theme)));
            GameManager.SetCurStep(badge is DownLoadSceneTheme ? SceneDownloadStep : DownloadStep);
            MessageSender.Instance.UserEvent("download.start." + theme.GetThemeNameNotVIP());
            AdvertisingWantToWatchPop.OpenDisplay(AdWantToWatchPopType.ThemeDownload);
        }
        else
        {
            Enter(theme, ThemeManager.EnterThemeType.LobbyButton);
        }
    }

    /// <summary>Darkens the icon and explains why, for a moment.</summary>
    public void InvalidThemeButtonClick(Button button, string explain) => StartRoutine(Refuse(button, explain));

    protected override void OnCreate()
    {
        lobby = GameObject.GetInParents<LobbySceneBase>();
        float dpi = Screen.Dpi > 0 ? Screen.Dpi : UsualDpi;
        // A fifth of an inch, rounded up to whole pixels and turned into canvas units, parts a
        // press from a scroll. At 96 dpi that is 19.2, so 20 pixels, or 10 units at 2 pixels each.
        Pointer.DragThreshold = MathF.Ceiling(dpi / 5) / Screen.PixelsPerUnit;
    }

    protected override void OnUpdate()
    {
        // Only the list itself connects buttons; the same component on an object of another name
        // stays idle here.
        if (lobby is not { isIconReady: true } || GameObject.Name != ListName)
        {
            return;
        }
        // Hidden buttons are taken too, because this happens once and they would stay dead if
        // shown later.
        themeList = [.. GameObject.GetInChildren<Button>(includeHidden: true)];
        foreach (var button in themeList)
        {
            button.Clicked += () => OnButttonClick(button);
        }
        // The guide for new players waits for this, so it is set after the handlers are in place.
        LobbySceneManager.IsIconReady = true;
        // Lowering the flag ends the work of OnUpdate. Otherwise each frame would add another
        // handler, and one press would count many times.
        lobby.isIconReady = false;
    }

    /// <summary>
    /// Tests neither level nor download; OnButttonClick has done both before it calls this.
    /// </summary>
    public static void Enter(Theme theme, ThemeManager.EnterThemeType way)
    {
        BaseSoundPlayer.Instance?.PlayThemeClick();
        // Until the lobby is gone nothing else may open.
        GlobalBaffle.Open();
        // On an object that outlives the lobby.
        GameManager.Instance!.StartRoutine(LoadArtAndEnter(theme, way));
    }

    private static IEnumerator LoadArtAndEnter(Theme theme, ThemeManager.EnterThemeType way)
    {
        var download = DownloadLoadingArt(GameManager.Instance!.GameObject, theme);
        double start = Time.RealNow;
        // Goes on once the download component is gone, or after a second without it.
        yield return Wait.While(() => download != null && Time.RealNow - start < LongestArtSeconds);
        yield return ThemeLoadingConfig.Instance!.Load(theme, () => ThemeManager.GetInstance().EnterTheme(theme, way));
    }

    private static DownLoadLoading DownloadLoadingArt(GameObject holder, Theme theme)
    {
        var download = holder.Add<DownLoadLoading>();
        download.SetTheme(theme);
        download.StartDownload();
        return download;
    }

    /// <summary>A badge that has done its work is hidden.</summary>
    private static DownLoadTheme? FindBadge(Button button) =>
        button.GameObject.GetInChildren<DownLoadTheme>().FirstOrDefault();

    private static IEnumerator Refuse(Button button, string explain)
    {
        var icon = button.GameObject.Find("theme_icon")?.Get<Image>();
        var label = button.GameObject.Find("Label_Explain")?.Get<Text>();
        // InvalidThemeButtonClick can be called from elsewhere, so the button is disabled here as
        // well. With two refusals at once, the first to end would clear the text of the second.
        button.IsInteractable = false;
        // Over the lock.
        label?.GameObject.SetAsLastSibling();
        Show(DARK_ICON_COLOR, explain);
        yield return Wait.Seconds(RefusalSeconds);
        button.IsInteractable = true;
        Show(Color.White, "");

        void Show(Color color, string text)
        {
            if (icon is not null)
            {
                icon.Color = color;
            }
            if (label is not null)
            {
                label.Value = text;
            }
        }
    }

    // The game doesn't use what follows; the names are given.

    public Button? GetFirstButton() => themeList.FirstOrDefault();

    /// <summary>
    /// Ignores case, and gives null when no button bears the name.
    /// </summary>
    public Button? FindThemeButtonWithName(string name) => themeList.FirstOrDefault(
        button => string.Equals(button.GameObject.Name, name, StringComparison.OrdinalIgnoreCase));

    /// <summary>Shows on the machine's icons a download that something else has started.</summary>
    public void StartSynchroDownload(string themeName, DownLoadTheme baseDownLoadTheme)
    {
        foreach (var button in themeList.Where(
            button => string.Equals(button.GameObject.Name, themeName, StringComparison.OrdinalIgnoreCase)))
        {
            // A press now would start a second download of the same machine.
            button.IsInteractable = false;
            // Scene badges are left out. The others follow just the first downloader, so the given
            // download must already have one.
            if (FindBadge(button) is { } badge and not DownLoadSceneTheme)
            {
                badge.StartSynchroDownload(baseDownLoadTheme.Downloaders[0]);
            }
        }
    }
}
