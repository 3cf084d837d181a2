/*
 * Sets up the lobby's top bar and keeps the dots below the machine list in step with scrolling.
 * OnCreate attaches the list manager; OnStart then loads the templates and calls InitLobbyBase,
 * which is empty here and is the place for a subclass to build its list with CreateIcon and
 * InitPoint. OnUpdate reads the list's position and moves the bright dot. ReloadLobby clears icons
 * and dots and calls InitLobbyBase again, so an override must bear being run repeatedly.
 */
using System.Numerics;
using VELKAss;
using VELKRovav;

namespace VELKFunction.Lobby;

/// <summary>
/// A lobby's top bar and its list of machines: big icons first, then pages of small ones in two rows.
/// </summary>
public partial class LobbySceneBase : Component
{
    private const int IconsPerPage = 8;
    private const int Columns = 4;
    private const int ColumnStep = 210;
    private const int PointStep = 25;
    private const string NullTheme = "NullTheme";

    protected const int bigIconWidth = 280;
    protected const int x_offset = 140;

    /// <summary>
    /// Holds the plain dots in page order, without the bright one, so the index is the page number.
    /// </summary>
    private readonly List<GameObject> pageIndicators = [];
    private Template? _smallIcon;
    private Template? _bigIcon;
    private Template? _downloadBadge;
    private Template? _pagePoint;

    /// <summary>The icons are built, and nobody has made them respond yet.</summary>
    public bool isIconReady { get; set; }

    public int icon_list_width { get; protected set; }

    protected GameObject? themeParent { get; set; }

    protected GameObject? pointParent { get; set; }

    /// <summary>The bright dot of the present page.</summary>
    protected GameObject? tran { get; private set; }

    protected virtual int SeparatorWidth => 0;

    /// <summary>
    /// Four columns of 210 units plus their gaps: 840 when SeparatorWidth is 0.
    /// </summary>
    private int PageWidth => Columns * SeparatorWidth + 4 * ColumnStep;

    private static Velk.addressable.ResourcesLoader_Theme? Art => ResourcesLoaderPool.LobbyResourcesLoader;

    protected override void OnCreate() => Init();

    protected override void OnStart()
    {
        GameObject.Find("chips_text")?.GetOrAdd<UserCoinsLabel>();
        AddLights();
        // These must be loaded before InitLobbyBase, because building icons and dots without
        // templates silently makes nothing.
        _smallIcon = Art?.GetGameObject("hall/prefabs/fab_small_icon");
        _bigIcon = Art?.GetGameObject("hall/prefabs/fab_big_icon");
        _downloadBadge = Art?.GetGameObject("hall/prefabs/fab_download_small");
        _pagePoint = Art?.GetGameObject("hall/prefabs/fab_point");
        InitLobbyBase();
        if (GameObject.Find("facebook_btn") is { } account)
        {
            account.Add<FaceBookBtn>();
        }
    }

    protected override void OnUpdate()
    {
        // Both are missing until the list and its dots are built, and may be destroyed by a
        // reload.
        if (tran == null || themeParent == null)
        {
            return;
        }
        float x = themeParent!.Position.X;
        GameManager.theme_list_x = x;
        // The page changes a quarter page late. With a width of 840, an offset of 1,000 gives 790
        // / 840 = 0 and one of 1,050 gives 840 / 840 = 1. Near the start the value is negative,
        // but the division cuts it to 0.
        int page = ((int)MathF.Abs(x) - PageWidth / 4) / PageWidth;
        // The list can be pulled beyond the last page; the dot then stays where it is.
        if (page < pageIndicators.Count)
        {
            tran!.Position = pageIndicators[page].Position;
        }
    }

    public virtual void Init() => ReplaceListManager();

    public virtual void InitLobbyBase()
    {
    }

    /// <summary>Builds the list anew, after purchases that change it.</summary>
    public void ReloadLobby()
    {
        // Taken back first, so nobody treats the icons as ready while they are being replaced.
        isIconReady = false;
        ReplaceListManager();
        // Removed at once, so that old icons and dots don't stand beside the new ones built below.
        themeParent?.DestroyChildrenNow();
        pointParent?.DestroyChildrenNow();
        InitLobbyBase();
    }

    /// <summary>A panel over the lobby brings its own way back in the account's place.</summary>
    public void ShowBackLobbyBtn(Action action)
    {
        if (SwitchBackButton(isShown: true)?.Get<Button>() is { } button)
        {
            // The button is shared by the panels, so the action of an earlier one must not run as
            // well.
            button.ClearListeners();
            button.Clicked += action;
        }
    }

    public void HideBackLobbyBtn() => SwitchBackButton(isShown: false);

    protected void InitPoint(int total)
    {
        // An empty list still gets one dot, which the bright dot needs as its place below.
        total = Math.Max(total, 1);
        pageIndicators.Clear();
        if (_pagePoint is null || pointParent is null)
        {
            return;
        }
        for (int i = 0; i < total; i++)
        {
            var point = _pagePoint.Instantiate(pointParent);
            point.Name = $"{i}";
            // Whole numbers only: for three dots 75 / 2 is cut to 37, which puts them at -12, 13
            // and 38.
            point.Position = new Vector2(PointStep * i + PointStep - PointStep * total / 2, 0);
            pageIndicators.Add(point);
        }
        // A further copy of the same template, made after the plain dots and moved onto the first
        // one.
        tran = _pagePoint.Instantiate(pointParent);
        tran.Name = "point";
        tran.Get<Image>()!.Color = Color.White;
        tran.Position = pageIndicators[0].Position;
    }

    private void AddLights()
    {
        Decorate("coins_bar", "leve_kuang");
        Decorate("level_bar", "leve_kuang");
        if (GameObject.Find("lev_bar") is { } level)
        {
            var holder = BasePrefabs.NewImage(level);
            // An invisible image that only gives the animation an object to sit on.
            holder.Color = Color.Clear;
            SpineAnimation.LobbyCreateSpineItem("lan", holder.GameObject, loop: true);
        }
        Sweep("sg2", "topbar_bar", new Vector2(0, -4.6f));
        Sweep("sg1", "bottom_bar_bg", new Vector2(0, 669));
    }

    private void Decorate(string name, string animation)
    {
        if (GameObject.Find(name) is { } bar)
        {
            SpineAnimation.LobbyCreateSpineItem(animation, bar, loop: true);
        }
    }

    private void Sweep(string effect, string parent, Vector2 place)
    {
        if (GameObject.Find(parent) is { } bar
            && Art?.GetGameObject($"hall__sweepanimation__prefabs__{effect}") is { } template)
        {
            var light = template.Instantiate(bar);
            ParticleManager.AddParticle(light, 0);
            light.Position = place;
            // Put before the bar's other children, so that they are drawn over the light.
            light.SetAsFirstSibling();
        }
    }

    private void ReplaceListManager()
    {
        themeParent = GameObject.Find("ThemeListContant");
        if (themeParent is not null)
        {
            // Replace, because ReloadLobby comes here again and the list must not end up with two
            // managers.
            GameObjectHelper.AddComponent<ThemeListBtnManager>(themeParent, AddComponentType.Replace);
        }
    }

    private GameObject? SwitchBackButton(bool isShown)
    {
        // Account and back button share one place, so both must exist or neither is switched.
        if (GameObject.Find("facebook_frame") is not { } account || GameObject.Find("back_btn") is not { } back)
        {
            return null;
        }
        account.Active = !isShown;
        back.Active = isShown;
        return back;
    }
}
