namespace VELKRovav;

/// <summary>The frame of the reels of a machine on the newer framework, with a panel for each of its games.</summary>
public class PlayBarUIControllerV2 : Component
{
    /// <summary>Seconds that the music goes on after a win.</summary>
    private const float MusicAfterWin = 5;

    /// <summary>Pictures that nobody asks for leave the GPU after a second.</summary>
    private const int FramesBetweenHurries = 30;

    private static PlayBarUIControllerV2? _instance;

    public static PlayBarUIControllerV2? Instance => _instance.OrNull();

    public GameObject? basePanel { get; protected set; }

    public GameObject normal_panel { get; protected set; } = null!;

    public GameObject free_panel { get; protected set; } = null!;

    /// <summary>Only a machine with respins needs one.</summary>
    public GameObject respin_panel { get; protected set; } = null!;

    /// <summary>The one that is shown.</summary>
    public GameObject cur_panel { get; protected set; } = null!;

    /// <summary>The reels of the present game.</summary>
    public GameObject? view { get; protected set; }

    /// <summary>Symbols lifted above them.</summary>
    public GameObject? view_2 { get; protected set; }

    /// <summary>Of the next spin's game. The present one stays until the player has been told.</summary>
    private GameObject? NextPanel => ThemeSession.Instance switch
    {
        var session when session.HasReSpinLeft() => respin_panel,
        var session when session.FreeSpinLeft() > 0 => free_panel,
        _ => normal_panel,
    };

    protected override void OnCreate()
    {
        _instance = this;
        Init();
    }

    /// <summary>No frame has to wait for a whole game's pictures when its panel takes the place of another one.</summary>
    protected override void OnUpdate()
    {
        if (Time.FrameCount % FramesBetweenHurries == 0 && NextPanel is { } next && next != cur_panel)
        {
            PanelHost.Hurry(next);
        }
    }

    protected override void OnDestroy()
    {
        RemoveEvents();
        _instance = null;
    }

    public virtual void Init()
    {
        InitUIHolder();
        InitEvent();
    }

    /// <summary>
    /// These are the older framework's actions, which no machine of the newer one raises. Such a machine hears of its games
    /// and of the bet by their <see cref="UIController"/>s.
    /// </summary>
    public virtual void InitEvent()
    {
        RemoveEvents();
        UILogicController.AC_OntotalBetChanged += OnTotalBetChanged;
        UILogicController.AC_EnterNormalGame += EnterNormalGame;
        UILogicController.AC_EnterFreeGame += EnterFreeGame;
    }

    private void RemoveEvents()
    {
        UILogicController.AC_OntotalBetChanged -= OnTotalBetChanged;
        UILogicController.AC_EnterNormalGame -= EnterNormalGame;
        UILogicController.AC_EnterFreeGame -= EnterFreeGame;
    }

    public virtual void InitUIHolder()
    {
        basePanel = GameObject.Find("Base_Plane");
        normal_panel = FindPanel("normal_panel");
        free_panel = FindPanel("free_panel");
        if (GameObject.Find("respin_panel") is not null)
        {
            respin_panel = FindPanel("respin_panel");
        }
        cur_panel = normal_panel;
    }

    private GameObject FindPanel(string name)
    {
        var panel = GameObject.Find(name) ?? throw new InvalidOperationException($"The play bar has no {name}.");
        panel.Active = false;
        return panel;
    }

    /// <summary>Shows the panel of a game and hands its controllers back.</summary>
    public virtual void InitScene(
        ThemeState themeState, out UIController? uiController, out RotationControllerV2? rotationController)
    {
        var classes = RovavClasses.GetDefault()!;
        var (panel, screen, reels) = themeState.themeScene switch
        {
            GameType.Free => (free_panel, classes.GetFreeUIController(), classes.GetClassicRotationController()),
            GameType.Respin => (respin_panel, classes.GetRespinUIController(), classes.GetGridRotationController()),
            _ => (normal_panel, classes.GetNormalUIController(), classes.GetClassicRotationController()),
        };
        cur_panel.Active = false;
        cur_panel = panel;
        uiController = InitUIController(screen, isFirst: panel.Get<UIController>() is null);
        panel.Active = true;
        rotationController = InitRotation(panel, reels);
    }

    public virtual UIController? InitUIController(Type type, bool isFirst)
    {
        var controller = GameObjectHelper.AddComponent(cur_panel, type, AddComponentType.Replace) as UIController;
        if (isFirst)
        {
            controller?.InitAdaptation();
        }
        return controller;
    }

    /// <summary>A panel keeps its reels from game to game, but each respin series begins with fresh cells.</summary>
    public virtual RotationControllerV2 InitRotation(GameObject cur_panel, Type type)
    {
        view = cur_panel.Part("View");
        view_2 = cur_panel.Part("View_2");
        TransformHelper.DestroyChild(view_2);
        GameObjectHelper.AddComponent<TopViewPort>(view_2, AddComponentType.Replace);
        GameObjectHelper.AddComponent<ViewportHelper>(view, AddComponentType.Replace);
        if (view.Get<RotationControllerV2>() is { } existing
            && ThemeControllerV2.Instance?._themeState?.themeScene != GameType.Respin)
        {
            return existing;
        }
        var controller = (RotationControllerV2)GameObjectHelper.AddComponent(view, type);
        controller.Initialize();
        return controller;
    }

    public virtual void OnFastStop()
    {
    }

    /// <summary>Draws a symbol above its neighbours.</summary>
    public virtual void SetItemImageOrder(ItemImage itemImage)
    {
        view_2?.Get<TopViewPort>()?.PopIntoFrontEnd(itemImage);
        itemImage.Image.GameObject.SetAsLastSibling();
    }

    public virtual void EnterFreeGame()
    {
    }

    public virtual void EnterNormalGame()
    {
    }

    public virtual void OnTotalBetChanged(int index)
    {
    }

    public virtual void OnRotationStart()
    {
    }

    public virtual void OnRotationStoped(SpinResult? spinResult)
    {
    }

    public virtual void OnFinished(SpinResult? result)
    {
    }

    /// <summary>A win has been celebrated: the music of the base game ends, at once if a feature follows.</summary>
    public virtual void PlayFadeoutBGM(SpinResult? result)
    {
        if (result is not { HitLineWins: >= 1 }
            || ThemeControllerV2.Instance?._themeState?.themeScene != GameType.Normal
            || RovavMusicPlayer.Instance is not { } music)
        {
            return;
        }
        bool isFeatureHit = result.FreeSpinCount > 0 || ThemeSession.Instance.IsHitRespin();
        StartRoutine(music.SetBackgroundMusicPause(isFeatureHit ? 0 : MusicAfterWin));
    }

    // The game doesn't use what follows; the names are given.

    public virtual void FastStop()
    {
    }
}
