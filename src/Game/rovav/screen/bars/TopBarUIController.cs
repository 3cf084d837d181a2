using System.Collections;
using System.Numerics;
using VELKModel;

namespace VELKRovav;

/// <summary>Coins, level and the way home.</summary>
public class TopBarUIController : Component
{
    /// <summary>Seconds that the progress is shown in place of the level.</summary>
    private const float DELAY_TIME = 2;

    private const float FADE_TIME = 0.2f;
    private const float CountSeconds = 1.5f;

    private static TopBarUIController? _instance;

    private GameObject? lev_text;
    private GameObject? lev_percent;
    private Routine? refreshLevCoroutine;
    private Button? home;
    private double? _LastPauseTime;

    public static TopBarUIController? Instance => _instance.OrNull();

    public UserCoinsLabel? add_user_coins { get; private set; }

    /// <summary>Seconds that the player spent away from the window while this machine was open.</summary>
    public double _PauseTime { get; private set; }

    protected override void OnCreate()
    {
        if (!DynamicAdaptation.IsVertical() && DynamicAdaptation.IsNarrowerThanStandard())
        {
            GameObject.Scale *= DynamicAdaptation.GetScaleVector3FullScreen(GameObject).X;
        }
        _instance = this;
        home = GameObject.Find("Home")?.Get<Button>();
        if (home is not null)
        {
            home.Clicked += HomeOnClick;
        }
        add_user_coins = GameObject.Find("chips_text")?.GetOrAdd<UserCoinsLabel>();
        AddDecorations();
        lev_text = GameObject.Find("lev_text");
        lev_percent = GameObject.Find("lev_percent");
        RefreshLevelText();
        Fade(lev_text, 0, 0);
        Fade(lev_percent, 0, 0);
    }

    protected override void OnDestroy() => _instance = null;

    private void AddDecorations()
    {
        bool isPortrait = DynamicAdaptation.IsVertical();
        if (GameObject.Find("buy_bar")?.Find("sweep_light_ani") is { } light)
        {
            light.Position = isPortrait ? new Vector2(-11.9f, 47.16f) : new Vector2(2.82f, -3);
            Decorate(light, isPortrait ? "shuban" : "hengban");
        }
        Decorate(GameObject.Find("coins_bar"), isPortrait ? "leve_kuang_shuping" : "leve_kuang2");
        Decorate(GameObject.Find("level_bar"), isPortrait ? "leve_kuang_shuping2" : "leve_kuang");
        if (GameObject.Find("lev_bar") is { } bar)
        {
            var holder = BasePrefabs.NewImage(bar);
            holder.Color = Color.Clear;
            Decorate(holder.GameObject, isPortrait ? "lan_shuoping2" : "lan");
        }
    }

    private static void Decorate(GameObject? parent, string animation)
    {
        if (parent is not null)
        {
            SpineAnimation.CreateSpineItem(animation, parent, loop: true, removeMask: true);
        }
    }

    public virtual void SetHomeStatus(bool status)
    {
        if (home is not null)
        {
            home.IsInteractable = status;
        }
    }

    public virtual void SetButtonStatus(bool status) => SetHomeStatus(status);

    /// <summary>Adds the spin's win to the coins. Free games and series are added when they end.</summary>
    public void OnSpinFinished(SpinResult? result)
    {
        var session = ThemeSession.Instance;
        if (result?.HasFreeSpin() == false && session.ReSpinCount == 0 && !session.IsFreeSpin())
        {
            add_user_coins?.AddCoins(SpinTotalWinLabel.Instance?.TotalWins ?? 0, CountSeconds, 0, false);
        }
    }

    /// <summary>Shows the way to the next level for a moment.</summary>
    public void RefreshLevelText()
    {
        if (refreshLevCoroutine is not null)
        {
            refreshLevCoroutine.Stop();
            Fade(lev_percent, 1, 0);
        }
        refreshLevCoroutine = StartRoutine(Alternate());
    }

    private IEnumerator Alternate()
    {
        if (lev_text is null || lev_percent is null)
        {
            yield break;
        }
        foreach (var (part, opacity, stays) in ((GameObject, float, float)[])
            [(lev_text, 0, 0), (lev_percent, 1, DELAY_TIME), (lev_percent, 0, 0), (lev_text, 1, 0)])
        {
            Fade(part, opacity, FADE_TIME);
            yield return Wait.Seconds(FADE_TIME + stays);
        }
        refreshLevCoroutine = null;
    }

    private static void Fade(GameObject? target, float opacity, float seconds)
    {
        foreach (var graphic in target?.GetInChildren<Graphic>(includeHidden: true) ?? [])
        {
            graphic.CrossFade(opacity, seconds);
        }
    }

    /// <summary>Leaves the machine.</summary>
    public void HomeOnClick()
    {
        BaseSoundPlayer.Instance?.PlayButtonClick();
        MachineVisit.End();
        ThemeManager.GetInstance().questID = 0;
        Scenes.Load(SceneNames.LoadingLobby);
    }

    /// <summary>
    /// For a game that the server refuses to go on with, such as one that was played to its end in another window of the
    /// same account. The machine opens anew with what the server knows.
    /// </summary>
    public void OpenAnew()
    {
        MachineVisit.End();
        var machines = ThemeManager.GetInstance();
        machines.EnterTheme(ThemeManager.current_theme, ThemeManager.EnterThemeType.LobbyButton);
        PlatformHelper.GetPlatformHelper().Toast("This game has gone on elsewhere.");
    }

    public void SetOrder(int order) => GameObject.Raise(order);

    public void DestoryCanvas() => GameObject.Lower();

    /// <summary>The window was left or entered again; the time between doesn't count as play.</summary>
    public void OnApplicationPause(bool isPaused)
    {
        if (isPaused)
        {
            _LastPauseTime = Time.RealNow;
        }
        else if (_LastPauseTime is { } left)
        {
            _PauseTime += Time.RealNow - left;
            _LastPauseTime = null;
        }
    }

    // The game doesn't use what follows; the names are given.

    private const int NewUserLevel = 9;

    public bool IsNewUser() => UserData.user.Level <= NewUserLevel && !DynamicAdaptation.IsVertical();

    public static void ClearResources()
    {
        RovavPrefabs.Clear();
        RovavResourcesLoader.ClearCache();
    }
}
