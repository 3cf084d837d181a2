using System.Collections;

namespace VELKRovav.zaradevavivere;

/// <summary>
/// Leads through the mini games. Each has reels of its own on a panel; the panels slide in one after another, and the
/// machine's controller spins the reels in front.
/// </summary>
public class ZaraDeVavivereMiniGameController : Component
{
    /// <summary>The art names the games after what their wilds multiply by.</summary>
    public static readonly string[] PanelNames =
        ["minigame_1", "minigame_2", "minigame_3", "minigame_5", "minigame_10"];

    private const string Configuration = ZaraDeVavivereHelper.Keys + "zaradevavivere_minigame";
    private const float PanelDistance = 546;
    private const float SlideSeconds = 1;
    private const float AsideScale = .8f;

    private static ZaraDeVavivereMiniGameController? _instance;

    private RotationController normalgame_rotation_controller = null!;
    private RotationController[] minigame_rotation_controllers = [];
    private GameObject minigameObject = null!;
    private GameObject[] minigamePanel = [];

    // For each game the spins that it has left, and those that it got.
    private int[] currentCount = [];
    private int[] originalCount = [];

    /// <summary>The game in front, from 0.</summary>
    private int current_mini_game;

    public static ZaraDeVavivereMiniGameController? Instance => _instance.OrNull();

    /// <summary>True from the reply that starts the mini games until they are collected.</summary>
    public static bool IsOn => Instance?.MiniState > ZaraDeVavivereMiniState.Frozen;

    /// <summary>True from the player's entering the mini games until they are collected.</summary>
    public static bool IsRunning => Instance?.MiniState > ZaraDeVavivereMiniState.Hit;

    public ZaraDeVavivereMiniState MiniState { get; private set; } = ZaraDeVavivereMiniState.Frozen;

    public long MiniGameTotalWin { get; private set; }

    /// <summary>False while stars fly, panels slide or the player has to answer one.</summary>
    public bool IsReadyForSpin { get; private set; } = true;

    /// <summary>The player may start the next mini spin, or wait for it.</summary>
    public bool AwaitsPlayer => IsReadyForSpin && currentCount[current_mini_game] > 0 && !Session.IsFreeSpin();

    private static ZaraDeVavivereMiniGameBar Bar => ZaraDeVavivereMiniGameBar.Instance!;

    private static BottomBarUIController? BottomBar => BottomBarUIController.Instance;

    private static ThemeSession Session => ThemeSession.Instance;

    private ZaraDeVavivereStar Star => Bar.stars[current_mini_game];

    /// <summary>The two logic controllers take turns on one object, which keeps this one.</summary>
    public static void InitMiniGameController() =>
        UILogicController.Instance!.GameObject.GetOrAdd<ZaraDeVavivereMiniGameController>();

    protected override void OnCreate()
    {
        _instance = this;
        var miniGameBar = ZaraDeVavivereHelper.Open("minigame_bar");
        miniGameBar.Name = "MiniGameBar";
        miniGameBar.SetAsFirstSibling();
        miniGameBar.Add<ZaraDeVavivereMiniGameBar>();
    }

    /// <summary>A reply has brought mini games.</summary>
    public void OnHit(long totalWin) =>
        (MiniState, MiniGameTotalWin, IsReadyForSpin) = (ZaraDeVavivereMiniState.Hit, totalWin, false);

    /// <summary>Everything about a spin has been shown: its stars are collected, or its game may be over.</summary>
    /// <param name="goOn">Called when the machine may go on.</param>
    public IEnumerator AfterSpin(SpinResult? result, Action goOn)
    {
        if (result is ZaraDeVavivereSpinResult { isHitMiniGame: true } hit)
        {
            yield return CollectStars(hit.starCount);
        }
        else if (IsRunning && currentCount[current_mini_game] < 1)
        {
            StartNextMiniGame();
            yield return Wait.Until(() => IsReadyForSpin);
        }
        goOn();
    }

    /// <param name="mini_game_count">The spins of each game.</param>
    public void EnterMiniGame(int[] mini_game_count)
    {
        (currentCount, originalCount, current_mini_game) = ([.. mini_game_count], mini_game_count, 0);
        RovavMusicPlayer.Instance?.PlaySpecialBGM("kong");
        ZaraDeVavivereJackpotUIController.Instance?.ShowDark(true);

        // What still plays on the main reels or stands above them would be taken for symbols of the mini reels.
        AnimationChain.GetInstance()?.Stop();
        normalgame_rotation_controller = RotationController.Instance!;
        normalgame_rotation_controller.PushAllResultIntoBackend();

        // The reels read the state and the configuration when they are made.
        MiniState = ZaraDeVavivereMiniState.MiniGame1;
        ThemeConfigPool.Instance.LoadThemeConfig(Configuration, Configuration);
        BuildPanels();
        ThemeController.Instance!.SetRotationController(minigame_rotation_controllers[0]);
        StartMiniGame();
    }

    /// <summary>A mini spin starts.</summary>
    public void OnRotationStart()
    {
        if (IsRunning)
        {
            Star.PlayPlayingAnimation(originalCount[current_mini_game], --currentCount[current_mini_game]);
        }
    }

    /// <summary>
    /// The chain stays busy: the logic controller frees it once it has counted the spin's win onto the coins.
    /// </summary>
    public void BackToNormalGame()
    {
        AnimationChain.GetInstance()?.Stop();
        (MiniState, MiniGameTotalWin, IsReadyForSpin) = (ZaraDeVavivereMiniState.Frozen, 0, true);
        minigameObject.Destroy();
        ThemeConfigPool.Instance.LoadThemeConfig();
        ThemeController.Instance!.SetRotationController(normalgame_rotation_controller);
        ZaraDeVavivereJackpotUIController.Instance?.ShowDark(false);
        Bar.StopStarAnimation();
        if (Session.IsFreeSpin())
        {
            RovavMusicPlayer.Instance?.PlayFreeBGM();
        }
        else
        {
            RovavMusicPlayer.Instance?.PlayNormalBGM();
            PlaySystemThemeSiderBar.Current?.Show(.2f);
        }
    }

    private static IEnumerator CollectStars(int[] counts)
    {
        BottomBar?.SetAutoSpin(false);
        AnimationChain.GetInstance()?.SetAnimationState(AnimationState.FreeSpinHit);
        foreach (int column in Enumerable.Range(0, counts.Length).Where(column => counts[column] > 0))
        {
            yield return Bar.stars[column].PlayAwardedAnimation(column);
        }
        yield return Wait.RealSeconds(1.5f);
        PlaySystemThemeSiderBar.Current?.Hide();
        ZaraDeVavivereHelper.Open("minigame_start").Add<ZaraDeVavivereMiniGameStart>().SetMiniGameCount(counts);
    }

    private void BuildPanels()
    {
        var plane = PlayBarUIController.Instance!.basePanel!;
        minigameObject = ZaraDeVavivereHelper.Open("minigame");
        // The counters of the star bar hang down over it.
        minigameObject.SetAsFirstSibling();
        var board = minigameObject.Children[0];
        (board.Scale, board.WorldPosition) = (plane.Scale, plane.WorldPosition);
        minigamePanel = Array.ConvertAll(PanelNames, name => board.Part(name));
        minigame_rotation_controllers =
            [.. minigamePanel.Select(panel => panel.Part("View").Add<ClassicRotationController>())];
        Array.ForEach(minigame_rotation_controllers, reels => reels.Initialize());
    }

    /// <summary>A game without stars slides on at once.</summary>
    private void StartMiniGame()
    {
        if (currentCount[current_mini_game] > 0)
        {
            StartRoutine(ReadyForSpin());
        }
        else
        {
            StartNextMiniGame();
        }
    }

    private IEnumerator ReadyForSpin()
    {
        Star.PlayPlayingAnimation(originalCount[current_mini_game], currentCount[current_mini_game]);
        yield return Wait.Until(() => Star.state == ZaraDeVavivereStarState.PLAYING);
        IsReadyForSpin = true;
        BottomBar?.OfferSpin();
    }

    private void StartNextMiniGame()
    {
        IsReadyForSpin = false;
        BottomBar?.CloseSpin();
        Star.PlayCompletedAnimation(originalCount[current_mini_game]);
        AnimationChain.GetInstance()?.Stop();
        if (!Session.HasReSpinLeft())
        {
            MiniState = ZaraDeVavivereMiniState.MiniGameSettlement;
            ZaraDeVavivereHelper.Open("minigame_collect").Add<ZaraDeVavivereMiniGameCollect>().Show();
            return;
        }
        current_mini_game++;
        MiniState = ZaraDeVavivereMiniState.MiniGame1 + current_mini_game;
        ThemeController.Instance!.SetRotationController(minigame_rotation_controllers[current_mini_game]);
        MoveMiniGamePanel();
    }

    private void MoveMiniGamePanel()
    {
        foreach (var (index, panel) in minigamePanel.Index())
        {
            panel.MoveXTo((index - current_mini_game) * PanelDistance, SlideSeconds);
        }
        minigamePanel[current_mini_game - 1].ScaleTo(AsideScale, SlideSeconds);
        minigamePanel[current_mini_game].ScaleTo(1, SlideSeconds).OnDone(StartMiniGame);
        RovavSoundPlayer.Instance?.Play("change_panel_" + current_mini_game, minigameObject);
    }
}
