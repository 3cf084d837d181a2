/*
 * Builds the shelf with one AlbumBook per album and opens the other pages from it. Books and
 * buttons lead to OpenPage, which shows a child of the screen and adds its controller on first
 * use. The totals at the top follow both LivePrices and newly collected cards. Close runs Leave,
 * which sees to the coins or the screen's orientation and destroys the screen; OnDestroy then
 * gives back the hold that Create was given.
 */
using System.Collections;
using System.Numerics;
using VELKCollection.TopMachine;
using VELKFunction.Shop;
using VELKModel;
using VELKPopup.checkcoins;
using VELKPS;

namespace VELKCollection;

/// <summary>The shelf of albums, with the collection's pages as hidden children.</summary>
public sealed class CollectionMainUI : Component
{
    private CollectionAssets _hold = null!;
    private GameObject top = null!;
    private bool _isClosing;

    /// <summary>
    /// The screen's scale. A window that is narrower than the pages would cut their close buttons off.
    /// </summary>
    internal static float Fit => Math.Min(1, Screen.CanvasSize.X / DynamicAdaptation.BASE_1280);

    private static bool IsInLobby => Scenes.CurrentName == SceneNames.Lobby;

    /// <param name="hold">Ends with the screen.</param>
    public static CollectionMainUI Create(CollectionAssets hold)
    {
        var screen = CollectionAssets.Create("collection").Add<CollectionMainUI>();
        // Set only after Add, so OnCreate can't count on it.
        screen._hold = hold;
        return screen;
    }

    public void OpenAlbum(int albumId) => OpenPage<AlbumUIController>("Album").ShowAlbum(albumId);

    public void OpenExchange() => OpenPage<ExchangeController>("Cards_Exchange");

    public void OpenMenu() => OpenPage<CollectionMenu>("Menu");

    public void OpenTopMachine() => OpenPage<TopMachineController>("Top_Machine").Show();

    public void OpenWildCards() => OpenPage<CollectionWildCardController>("Wild_Cards");

    public void RefreshRewardtext()
    {
        var data = CollectionData.Instance;
        top.SetText("total_rewards", CollectionCoins.Price(data.RewardsCoins));
        CollectionCoins.TellWhetherWon(top, data.Albums.Values.All(album => album.IsCollectFinished()));
        top.SetText("cards_count", $"{data.GetCollectedCardTotalCount()}/{data.GetCardTotalCount()}");
    }

    public void Close()
    {
        if (!_isClosing)
        {
            // Leave may wait for the screen to turn, and presses during that time must not start
            // it again.
            _isClosing = true;
            StartRoutine(Leave());
        }
    }

    protected override void OnCreate()
    {
        var main = GameObject.Part("Main");
        top = main.Part("top");
        top.Bind("btn_close", Close);
        top.Bind("btn_menu", OpenMenu);
        main.Bind("btn_exchange", OpenExchange);
        main.Bind("btn_machine", OpenTopMachine);
        var album_container = main.Part("album_container");
        foreach (var album in CollectionData.Instance.Albums.Values)
        {
            var book = CollectionAssets.Create("album", album_container).Add<AlbumBook>();
            book.SetAlbumInfo(album);
            book.Event_OpenAlbum += OpenAlbum;
        }
        // The row springs back from here, so the books slide in.
        album_container.AnchoredPosition = new Vector2(640, 0);
        LivePrices.Show(GameObject, RefreshRewardtext);
        // The event is static and would keep calling a destroyed screen, so OnDestroy takes the
        // handler off.
        CollectionManager.Event_OnCollectedCard += RefreshRewardtext;
        CollectionAssets.PlayMusic("bgm", GameObject);
    }

    /// <summary>
    /// Set at each update, so the scale follows a window that is resized. A canvas three quarters
    /// as wide as BASE_1280 gives .75, and a wider one stays at 1.
    /// </summary>
    protected override void OnUpdate() => GameObject.Scale = new Vector2(Fit);

    protected override void OnDestroy()
    {
        CollectionManager.Event_OnCollectedCard -= RefreshRewardtext;
        _hold.Release();
        Assets.FreeMemory();
    }

    private T OpenPage<T>(string name)
        where T : Component, new()
    {
        var host = GameObject.Part(name);
        host.Active = true;
        // Later openings find the component that the first one added, so a page keeps its fields
        // between showings.
        return host.GetOrAdd<T>();
    }

    private IEnumerator Leave()
    {
        // Only outside the lobby does the screen turn: to portrait for a vertical theme, and
        // otherwise, or with no theme at all, to landscape.
        if (IsInLobby)
        {
            CheckCoinsPop.CheckFrontCoins();
        }
        else
        {
            // A machine may hold a win that it hasn't shown yet; it checks the coins with its next spin.
            yield return ScreenTurn.To(portrait: ThemeManager.current_theme?.IsVertical() == true);
        }
        GameObject.Destroy();
    }
}
