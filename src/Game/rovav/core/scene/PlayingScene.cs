/*
 * Assembles a machine's screen from templates, with the reels and their pictures on one object,
 * Base_Plane. OnCreate registers the instance and the spin logic event and makes room for a notch;
 * OnStart fetches the machine's classes and has DrawplayPlane build viewports, reels and bars. The
 * pictures start out hidden; SetStaticUI fills them, scales the plane and places the jackpot bar,
 * so it needs the plane built first. Parts are found by object name, so a name changed in one
 * method breaks lookups in others. Subclasses replace single steps through the virtual methods.
 */
using System.Numerics;
using VELKRovav;

/// <summary>
/// Builds the screen of a machine without a scene of its own: reels, bars and pictures, from templates.
/// </summary>
public class PlayingScene : Component
{
    /// <summary>
    /// Turns a picture's key into the name of its template, and lets HangParts recognise an earlier
    /// template among the children.
    /// </summary>
    private const string PartsEnding = "_parts";

    private static PlayingScene? _instance;

    private GameObject? _topView;

    public static PlayingScene? Instance => _instance.OrNull();

    /// <summary>
    /// Looked up on first use and then kept; a lookup that finds nothing is repeated at the next
    /// read.
    /// </summary>
    public GameObject? TopView => _topView.OrNull() ?? (_topView = Scenes.Find("TopView"));

    /// <summary>None for a machine of no family.</summary>
    public ThemeUtility? CurThemeUtility { get; protected set; }

    /// <summary>
    /// Null until OnStart has run, whatever its type says, so OnCreate and its overrides can't use
    /// it.
    /// </summary>
    public RovavClasses rovav { get; protected set; } = null!;

    /// <summary>
    /// The share of canvas height left beside a notch: a canvas 1000 high loses 54 + 44 and gives
    /// 0.902. It stays 1 where no room is made.
    /// </summary>
    public float scaleRatio { get; protected set; } = 1;

    /// <summary>A component that every spin logic gets.</summary>
    public virtual Type? ThemeUI => null;

    /// <summary>For a machine with more than reels on its plane: a narrower window makes all of it smaller.</summary>
    protected virtual float PlaneWidth => 0;

    protected override void OnCreate()
    {
        MachineScreen.RecordScene();
        CurThemeUtility = GetThemeUtility();
        _instance = this;
        // Removing a handler that isn't there does nothing, so this pair leaves it registered once
        // even if it was registered before.
        UILogicController.OnUILogicEnableEvent -= OnRaraderirUzavUILogicEnable;
        UILogicController.OnUILogicEnableEvent += OnRaraderirUzavUILogicEnable;
        if (IsNeedAdapterToIphoneX())
        {
            scaleRatio = MachineScreen.MakeRoomForNotch();
        }
    }

    /// <summary>
    /// A subclass that returns true gets a shorter canvas in OnCreate and, on portrait machines,
    /// reels scaled by scaleRatio.
    /// </summary>
    public virtual bool IsNeedAdapterToIphoneX() => false;

    public virtual ThemeUtility? GetThemeUtility() => null;

    protected override void OnStart()
    {
        BaseSoundPlayer.Instance?.PlayThemeEnter();
        // Must come before the steps below: the paytable, the reels, the logic and the bars all
        // take their variant from it.
        rovav = RovavClasses.GetDefault()!;
        var template = MachineScreen.IsVertical ? RovavPrefabs.BackgroundVertical : RovavPrefabs.Background;
        var background = BasePrefabs.New(template, GameObject, "BackGround");
        MachineScreen.AddPayTable(rovav.IsNewMode());
        InitAudio(background);
        DrawGround(background);
        DrawplayPlane(background);
    }

    protected override void OnDestroy()
    {
        _instance = null;
        // The event belongs to the type and outlives the scene; a handler left on it would keep
        // this object in memory and still be called.
        UILogicController.OnUILogicEnableEvent -= OnRaraderirUzavUILogicEnable;
    }

    public void InitAudio(GameObject backGround) => MachineScreen.InitAudio(backGround);

    public void DrawGround(GameObject backGround) => backGround.Name = "BackGround";

    /// <summary>Makes the reels and everything that plays with them. Later objects are drawn on top.</summary>
    public virtual void DrawplayPlane(GameObject backGround)
    {
        var config = ThemeConfigPool.GetCurrentConfig()!;
        var plane = GameObject.Part("Base_Plane");
        LumexDebug.LogFormat(
            "------ offset_x:{0}  offset_y:{1}  localPosition:{2}", config.UI.offset_x, config.UI.offset_y,
            plane.Position);
        AddPicture(plane, "item_bg");
        AddPicture(plane, "Item_Line");
        // Grid reels use View_3 and View_4, classic reels View and View_2. ClassicAndGrid builds
        // both sets but starts as classic: the grid pair is hidden and its reels are not
        // initialized here.
        if (config.rotationType is RotationType.Grid or RotationType.ClassicAndGrid)
        {
            var view = CreateViewPort(plane, RovavPrefabs.Viewport, "View_3");
            var overlay = CreateViewPort(plane, RovavPrefabs.Viewport2, "View_4");
            var reels = (RotationController)view.Add(rovav.GetGridRotationController());
            if (config.rotationType == RotationType.Grid)
            {
                reels.Initialize();
            }
            else
            {
                view.Active = overlay.Active = false;
            }
        }
        if (config.rotationType is RotationType.Classic or RotationType.ClassicAndGrid)
        {
            var view = CreateViewPort(plane, RovavPrefabs.Viewport, "View");
            ReSetViewMask(view);
            var reels = (RotationController)view.Add(rovav.GetClassicRotationController());
            CreateViewPort(plane, RovavPrefabs.Viewport2, "View_2");
            reels.Initialize();
        }
        AddPicture(plane, "playPlane");
        // Both overlays are raised after playPlane is added, so that the frame doesn't cover them.
        // Where both exist, View_4 ends on top.
        plane.Find("View_2")?.SetAsLastSibling();
        plane.Find("View_4")?.SetAsLastSibling();
        backGround.Add(rovav.GetThemeController());
        OnDrawplayPlane_SwitchUILogicController(backGround);
        MachineScreen.AddTo(backGround, "Top_Bar", typeof(TopBarUIController));
        MachineScreen.AddSideBar(backGround);
        MachineScreen.AddTo(backGround, "PlayBar", rovav.GetPlayBarUIController());
        MachineScreen.AddTo(backGround, "Bottom_Bar", rovav.GetBottomBarUIController());
    }

    /// <summary>Out of sight until the machine has a picture for it.</summary>
    private static void AddPicture(GameObject plane, string name)
    {
        var image = RovavPrefabs.NewImage(plane);
        (image.GameObject.Name, image.Enabled) = (name, false);
    }

    public GameObject CreateViewPort(GameObject plane, Template? template, string name) =>
        BasePrefabs.New(template, plane, name);

    /// <summary>Gives the window the shape of a picture that the machine names.</summary>
    public void ReSetViewMask(GameObject view)
    {
        string name = ThemeConfigPool.GetCurrentConfig()!.Mask;
        // A name of fewer than two characters counts as no mask, and the window keeps the shape of
        // its template.
        if (name.Length < 2)
        {
            return;
        }
        try
        {
            if (RovavResourcesLoader.GetGameObject(name) is { } template)
            {
                // The copy serves only to read its sprite and is destroyed again. The sprite then
                // cuts the window without being drawn itself, as ShowsPicture is off.
                var shape = template.Instantiate(view);
                view.GetOrAdd<Image>().Sprite = shape.Get<Image>()?.ShownSprite;
                view.GetOrAdd<Mask>().ShowsPicture = false;
                shape.Destroy();
            }
        }
        catch (Exception error)
        {
            // The error is logged and goes no further, so DrawplayPlane still builds the reels and
            // bars.
            LumexDebug.LogError("生成异型View失败，异常: " + error);
        }
    }

    public virtual void ScreenAdaptation(ThemeConfig themeConfig, GameObject playTF)
    {
        // The width has to be set before Adapt, which compares it with the canvas. In landscape, a
        // PlaneWidth of 1600 on a canvas 1280 wide scales the plane to 0.8, provided min_width is
        // no larger.
        if (PlaneWidth > 0)
        {
            playTF.Size = playTF.Size with { X = PlaneWidth };
        }
        MachineScreen.Adapt(themeConfig, playTF, IsNeedAdapterToIphoneX() ? scaleRatio : 1);
    }

    public virtual void OnDrawplayPlane_SwitchUILogicController(GameObject backGround) =>
        MachineScreen.AddLogic(backGround, rovav);

    /// <summary>Puts the machine's pictures up, again for each of its games.</summary>
    public virtual void SetStaticUI()
    {
        var config = ThemeConfigPool.GetCurrentConfig()!;
        var layout = config.UI;
        // Goes first because the jackpot bar, placed at the end, may copy the plane's scale.
        ScreenAdaptation(config, GameObject.Part("Base_Plane"));
        // A layout that names no background leaves the one on show, and its parts, untouched.
        if (Scenes.Find("BackGround")?.Get<Image>() is { } background && layout.Background != "")
        {
            ShowBackground(background, layout);
            HangParts(background.GameObject.Find("theme_bg"), layout.Background);
        }
        Show("item_bg", layout.spin_background.Image);
        foreach (string name in (string[])["View_2", "View_4"])
        {
            if (GameObject.Find(name) is { } overlay)
            {
                overlay.Size = new Vector2(layout.view_ports.Width, layout.view_ports.Height);
            }
        }
        // Without a frame picture Show returns null, and the frame is neither moved nor given
        // parts.
        if (Show("playPlane", layout.Play_frame) is { } frame)
        {
            frame.Position = new Vector2(config.FrameOffsetX, config.FrameOffsetY);
            HangParts(frame, layout.Play_frame);
        }
        LumexDebug.Log("themeConfig.UI.Item_line:" + layout.Item_line);
        Show("Item_Line", layout.Item_line);
        string anchor = string.IsNullOrEmpty(layout.jackpot_pos) ? "topJackpotPanel" : layout.jackpot_pos;
        InitJackpotBar(config, Scenes.Find("PlayBar"), Scenes.Find(anchor));
    }

    private static void ShowBackground(Image background, UI layout)
    {
        var picture = RovavResourcesLoader.GetSprite(layout.Background);
        var inner = background.GameObject.Find("theme_bg");
        // With a value of 1 the outer image carries the picture and theme_bg is hidden. Otherwise
        // the outer image turns plain black and theme_bg shows the picture in its own size.
        bool fills = layout.Background_Adaptation == 1;
        if (inner is not null)
        {
            inner.Active = !fills;
        }
        background.Sprite = background.OverrideSprite = fills ? picture : null;
        background.Color = fills ? Color.White : Color.Black;
        if (!fills && inner?.Get<Image>() is { } image)
        {
            image.OverrideSprite = picture;
            image.SetNativeSize();
        }
    }

    /// <summary>
    /// A picture may come with a template of what lies on it, such as a title, counters or drifting clouds. It stays
    /// for as long as the picture does.
    /// </summary>
    private static void HangParts(GameObject? picture, string key)
    {
        string name = key + PartsEnding;
        // For the key "sky" the name is "sky_parts". If it hangs there already the picture hasn't
        // changed, and the parts are kept as they are instead of starting afresh.
        if (picture is null || picture.Find(name) is not null)
        {
            return;
        }
        // Parts of the former picture go even when the new one has no template of its own.
        picture.Children.FirstOrDefault(
            child => child.Name.EndsWith(PartsEnding, StringComparison.Ordinal))?.DestroyNow();
        if (RovavResourcesLoader.ThemeResourcesLoader is { } loader && loader.Contains(name))
        {
            BasePrefabs.New(loader.GetGameObject(name), picture, name);
        }
    }

    private GameObject? Show(string part, string picture)
    {
        // Null means nothing was changed: the layout names no picture, or the scene lacks the
        // part. A part that was never shown then stays hidden.
        if (picture == "" || GameObject.Find(part)?.Get<Image>() is not { } image)
        {
            return null;
        }
        // Both are set, since an override left from an earlier picture would otherwise be drawn in
        // place of the new one.
        image.Sprite = image.OverrideSprite = RovavResourcesLoader.GetSprite(picture);
        image.Enabled = true;
        image.SetNativeSize();
        return image.GameObject;
    }

    public virtual void InitJackpotBar(ThemeConfig themeConfig, GameObject? playBar, GameObject? japotPanel)
    {
        var prefab = themeConfig.Game_Prefabs?.Find("jackpotbar");
        // Where the config has a Game_Prefabs list, that list alone decides: without a
        // "jackpotbar" entry there is no bar, even if UI.jackpot_bar names one. Only without the
        // list does UI.jackpot_bar count.
        if (themeConfig.Game_Prefabs is not null ? prefab is null : string.IsNullOrEmpty(themeConfig.UI.jackpot_bar))
        {
            return;
        }
        // SetStaticUI runs again for each game, so the former bar must go first or the bars would
        // pile up.
        Scenes.Find("JackpotBar")?.DestroyNow();
        var bar = prefab is not null
            ? PlaceJackpotBar(prefab)
            : PlaceJackpotBar(themeConfig.UI, playBar, japotPanel);
        bar?.Add(rovav.GetJackpotUIController());
    }

    private GameObject? PlaceJackpotBar(Prefabs prefab)
    {
        var plane = GameObject.Part("Base_Plane");
        var bar = RovavResourcesLoader.GetGameObject(prefab.res_path ?? "")?.Instantiate(plane);
        if (bar is null)
        {
            return null;
        }
        bar.Name = "JackpotBar";
        bar.Position = prefab.transform_data.offset_postion;
        // The offset above is measured on the plane. Only then does the bar move to its parent,
        // keeping its place on the screen, so the parent's own position doesn't shift it.
        if (Scenes.Find(prefab.transform_data.parent) is { } parent)
        {
            bar.SetParent(parent, keepWorldPlace: true);
        }

        // On the plane itself it shrinks with the reels already.
        bar.Scale = bar.Parent == plane ? Vector2.One : plane.Scale;
        return bar;
    }

    /// <summary>
    /// Hangs the bar on the play bar but places it by the anchor's world position plus the layout's
    /// offsets: an anchor at (0, 300) with offsets 10 and -20 gives (10, 280). Without an anchor it
    /// stays where its template puts it.
    /// </summary>
    private static GameObject? PlaceJackpotBar(UI layout, GameObject? playBar, GameObject? anchor)
    {
        var bar = RovavResourcesLoader.ThemeResourcesLoader?.GetGameObject(layout.jackpot_bar!)?.Instantiate(playBar);
        if (bar is null)
        {
            return null;
        }
        bar.Name = "JackpotBar";
        if (anchor is not null)
        {
            bar.WorldPosition = anchor.WorldPosition + new Vector2(layout.Jackpot_offset_x, layout.Jackpot_offset_y);
        }
        return bar;
    }

    /// <summary>
    /// Answers the event of a spin logic being enabled by adding ThemeUI to that logic's object.
    /// Nothing is added as long as ThemeUI is null, as it is in this class.
    /// </summary>
    public virtual void OnRaraderirUzavUILogicEnable(UILogicController? obj)
    {
        if (obj == null)
        {
            LumexDebug.LogError("OnRaraderirUzavUILogicEnable obj == null");
        }
        else if (ThemeUI is { } type)
        {
            GameObjectHelper.AddComponent(obj!.GameObject, type);
        }
    }

    /// <summary>Puts the top bar and the bottom bar above the machine's own panels and transitions.</summary>
    protected static void RaiseBars()
    {
        const int order = 100;
        GameObject?[] bars = [TopBarUIController.Instance?.GameObject, BottomBarUIController.Instance?.GameObject];
        // OfType drops the nulls, so a bar that the screen doesn't have is passed over.
        foreach (var bar in bars.OfType<GameObject>())
        {
            UGUIOrder.AddUGUIOrder(bar).SetOrder(order);
        }
    }

    public void ReSetPos(GameObject obj, float x, float y) => obj.AnchoredPosition = new Vector2(x, y);

    // The game doesn't use what follows; the names are given.

    public virtual Vector2 GetScale(GameObject playTF) => DynamicAdaptation.GetScaleUniform(playTF, fixWidth: false);

    public void OnStartPartial()
    {
    }

    public void ReSetSprite(Image image, Sprite? sprite) => image.OverrideSprite = sprite;

    /// <summary>
    /// Sets a world position, unlike ReSetPos, which sets the position relative to the anchor.
    /// </summary>
    public void ReSetPosition_BasePlane(float x, float y) =>
        GameObject.Part("Base_Plane").WorldPosition = new Vector2(x, y);

    public void ReSetSize(GameObject obj, float w, float h) => obj.Size = new Vector2(w, h);
}
