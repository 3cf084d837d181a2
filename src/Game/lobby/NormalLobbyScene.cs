/*
 * Lays out the main lobby: its bars, the scrolling list of machines, the banners and the page
 * points. Init records the bars and hides the mask, while InitLobbyBase measures and fills the
 * list and then raises isIconReady, the flag on which ThemeListBtnManager connects the buttons.
 * FitBars runs again whenever the window changes.
 */
using System.Numerics;
using VELKAss;
using VELKFunction.Lobby.banner;
using VELKModel;
using VELKRovav;

namespace VELKFunction.Lobby;

/// <summary>The lobby that the player comes to.</summary>
public sealed class NormalLobbyScene : LobbySceneBase
{
    private const int NORMAL_SPERATOR_WIDTH = 16;
    private const int PageStride = 942;
    private const int ListMargin = 101;

    /// <summary>The bars, with the places of their parts in a window of the standard shape.</summary>
    private readonly List<(GameObject Bar, (GameObject Part, float X)[] Parts)> _bars = [];

    private GameObject? mask;

    protected override int SeparatorWidth => NORMAL_SPERATOR_WIDTH;

    public override void Init()
    {
        base.Init();
        foreach (string name in (string[])["topbar_bar", "bottom_bar"])
        {
            if (GameObject.Find(name) is { } bar)
            {
                // These are the places before FitBars has moved anything. Each fit starts from
                // them, so repeated window changes don't add up.
                _bars.Add((bar, [.. bar.Children.Select(part => (part, part.Position.X))]));
            }
        }
        FitBars();
        Screen.Changed += FitBars;
        mask = GameObject.Find("mask");
        if (mask is not null)
        {
            mask.Active = false;
        }
    }

    public override void InitLobbyBase()
    {
        var machines = ThemeManager.GetInstance();
        var list = machines.GetNormalIconThemeList() ?? [];
        // Machines without a picture leave before the pages are counted, so they take up no width.
        list.RemoveAll(theme => !HasIcon(theme));
        themeParent = GameObject.Part("ThemeListContant");
        pointParent = GameObject.Find("PointParent");

        // Eight machines fill a page and a started page counts in full: 8 give one page, 9 give
        // two, and none gives 0. With 9 machines and no big ones the width is 942 * 2 + 101 =
        // 1985.
        int pages = (list.Count + 7) / 8;
        icon_list_width = PageStride * pages + ListMargin + bigIconWidth * (machines.GetBigThemeList()?.Count ?? 0);
        themeParent.Size = themeParent.Size with { X = icon_list_width };
        // A kept place of 0 leaves the list where the scene has put it.
        if (GameManager.theme_list_x != 0)
        {
            themeParent.Position = themeParent.Position with { X = GameManager.theme_list_x };
        }
        if (GameObject.Find("promotion_bar_big") is { } banners)
        {
            GameObjectHelper.AddComponent<BannerScript>(banners).InitBanners();
        }
        CreateIcon(list, NORMAL_SPERATOR_WIDTH, 0);
        InitPoint(icon_list_width / 904);
        // Raised after the icons exist, since ThemeListBtnManager collects the buttons once when
        // it sees this flag, and then clears it.
        isIconReady = true;
        PlatformHelper.GetPlatformHelper().SetUserEvent($"{UserData.user.GetUserID()}", EventParam.LOBBY_ENTER);
    }

    protected override void OnDestroy() => Screen.Changed -= FitBars;

    /// <summary>The bars shrink to a narrow window, and their parts move apart in a wide one.</summary>
    private void FitBars()
    {
        if (DynamicAdaptation.IsVertical())
        {
            return;
        }
        // With a factor of .8 in a narrow window the whole bar shrinks to .8 and its parts keep
        // their recorded places. With 1.2 in a wide one the bar keeps its size, and a part at 300
        // moves to 360.
        bool isNarrow = DynamicAdaptation.IsNarrowerThanStandard();
        float spread = isNarrow ? 1 : DynamicAdaptation.GetScalePercentageX();
        foreach (var (bar, parts) in _bars)
        {
            bar.Scale = new Vector2(isNarrow ? DynamicAdaptation.GetScalePercentageX() : 1);
            // Parts that were destroyed after Init are passed over.
            foreach (var (part, x) in parts.Where(part => part.Part != null))
            {
                part.Position = part.Position with { X = x * spread };
            }
        }
    }

    private static bool HasIcon(Theme theme)
    {
        // A picture in the icon bundle is enough. One among the general assets counts only on a
        // test server.
        string picture = $"symbol__{theme.GetShortThemeNameLower()}_small";
        return ResourcesLoaderPool.IconLoader?.Contains(picture) == true
            || (ServerHelper.IsTest() && Assets.TryGet<Sprite>(picture) is not null);
    }

    // The game doesn't use what follows; the names are given.

    private const int OverMask = 102;

    /// <summary>Dims the lobby but for the first machine of a new player.</summary>
    public void ShowMask()
    {
        if (mask is null || GameObject.GetInChildren<ThemeListBtnManager>().FirstOrDefault() is not { } manager)
        {
            return;
        }
        mask.Active = true;
        ResourcesLoaderPool.NoviceGuide?.GetGameObject("noviceguide/prefabs/guide_4")?.Instantiate(mask);
        // Both lookups read the list that the manager fills when it connects the buttons. Before
        // that they give null, and the lobby is dimmed with no machine lifted out.
        if ((manager.FindThemeButtonWithName(GameManager.firstRegisterDefaultTheme)
            ?? manager.GetFirstButton()) is { } button)
        {
            button.GameObject.SetParent(GameObject, keepWorldPlace: true);
            UGUIOrder.AddUGUIOrder(button.GameObject).SetOrder(OverMask);
        }
    }
}
